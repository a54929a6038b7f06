import { useState } from 'react';
import { useNewer } from '@/services/useNewer';
import { listOf, textOf } from '@/utils/answer';
import { createInvoiceNote, fetchInoiceNotes } from '../api/requests';
import { NoteForm } from './NoteForm';

export default function AddInvoiceNote() {
  const [isCancelled, setCancelled] = useState(false);
  const findNewer = useNewer(true, async (signal) => listOf((await fetchInoiceNotes(signal)()).notes));
  return (
    <NoteForm
      title="Add Invoice Note"
      save={createInvoiceNote}
      // Its text may come back in other markup.
      findMade={({ title }) => findNewer((note) => textOf(note.title).trim() === title.trim())}
      saved="Note saved and activated successfully"
      action={{ title: 'Cancel', handlePress: () => setCancelled(true) }}
      isOver={isCancelled}
    />
  );
}
