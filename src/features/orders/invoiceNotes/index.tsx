import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useChange } from '@/services/useChange';
import { Colors, Layout } from '@/theme';
import { refreshInvoiceNotes } from '../api/kept';
import { useInvoiceNotes } from '../api/queries';
import { toggleInvoiceNote } from '../api/requests';
import { InvoiceNoteRow } from './InvoiceNoteRow';
import { NoteInfo } from './NoteInfo';

/** The texts that the shop keeps for its invoices, of which it uses one. */
export default function InvoiceNote() {
  const notes = useInvoiceNotes();
  const [toggledId, setToggledId] = useState<number>();
  const { run, isBusy } = useChange({
    send: toggleInvoiceNote,
    // Until then the switches show what was before.
    handleDone: refreshInvoiceNotes,
    reload: refreshInvoiceNotes,
    failed: 'The note could not be switched',
  });
  return (
    <Screen>
      <Header
        title="Invoice Note"
        left
        rightComponent={<Icon name="plus" color={Colors.primary} />}
        rightLabel="Add invoice note"
        handleRightPress={() => navigateToRoute('ADD_INVOICE_NOTE')}
      />
      <View style={Layout.screen}>
        <PagedList
          name="invoice notes"
          list={notes}
          header={
            <View style={styles.info}>
              <NoteInfo />
            </View>
          }
          empty={<></>}
          renderRow={(note) => (
            <InvoiceNoteRow
              note={note}
              isLocked={isBusy}
              isToggling={isBusy && toggledId === note.id}
              toggle={() => {
                setToggledId(note.id);
                void run(note.id);
              }}
            />
          )}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ info: { padding: 16 } });
