import { useState } from 'react';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { idOf, isRecord, textOf } from '@/utils/answer';
import { refreshInvoiceNotes } from '../api/kept';
import { deleteInvoiceNote, updateInvoiceNote } from '../api/requests';
import { NoteForm } from './NoteForm';

/** Changes or deletes a note. A link names none: there is nothing to edit then. */
export default function EditInvoiceNote() {
  const { note } = useParams('EDIT_INVOICE_NOTE');
  const id = isRecord(note) ? idOf(note.id) : undefined;
  useLeaveWhen(id === undefined);
  return id === undefined ? null : <EditNote id={id} note={{ title: textOf(note?.title), content: textOf(note?.content) }} />;
}

function EditNote({ id, note }: { id: number; note: { title: string; content: string } }) {
  const [isAsking, setAsking] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const { run, isBusy } = useChange({
    send: () => deleteInvoiceNote(id),
    isDeletion: true,
    handleDone: () => {
      void refreshInvoiceNotes();
      setAsking(false);
      setDeleted(true);
      ShowFlashMessage({ message: 'Success!', description: 'Note Deleted successfully', type: 'success', icon: 'success' });
    },
    reload: refreshInvoiceNotes,
    failed: 'The note could not be deleted',
  });
  return (
    <>
      <NoteForm
        title="Edit Invoice Note"
        note={note}
        save={(values) => updateInvoiceNote(id, values)}
        saved="Note Updated successfully"
        action={{ title: 'Delete', handlePress: () => setAsking(true) }}
        isOver={isDeleted}
      />
      <DeleteDialog
        isVisible={isAsking}
        title="Delete Invoice Note"
        body="Are you sure you want to this invoice note?"
        buttonTitle="Yes, delete"
        handleDelete={run}
        handleDismiss={() => setAsking(false)}
        isBusy={isBusy}
      />
    </>
  );
}
