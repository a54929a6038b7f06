import { useState } from 'react';
import { follow } from '@/components/forms/newerVersion';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { ShowFlashMessage } from '@/services/feedback';
import { neededFirst } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { idOf, isRecord, listOf, textOf } from '@/utils/answer';
import { refreshInvoiceNotes } from '../api/kept';
import { deleteInvoiceNote, fetchInoiceNotes, updateInvoiceNote } from '../api/requests';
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
        save={async ({ active, ...typed }) => {
          // What was not changed here goes out as a colleague may have changed it meanwhile.
          const newest = listOf((await neededFirst(fetchInoiceNotes()())).notes).find((one) => idOf(one.id) === id);
          const values = newest ? follow(typed, note, { title: textOf(newest.title), content: textOf(newest.content) }) : typed;
          return updateInvoiceNote(id, { ...values, active });
        }}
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
