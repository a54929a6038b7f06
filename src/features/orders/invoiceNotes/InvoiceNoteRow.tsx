import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { plainText } from '@/utils/text';
import type { InvoiceNoteRecord } from '../types';

interface InvoiceNoteRowProps {
  note: InvoiceNoteRecord;
  toggle: () => void;
  isToggling: boolean;
  /** While any note is switched: the back end switches others with it. */
  isLocked: boolean;
}

export const InvoiceNoteRow = ({ note, toggle, isToggling, isLocked }: InvoiceNoteRowProps) => (
  <View style={styles.row}>
    <PressableRow handlePress={() => navigateToRoute('EDIT_INVOICE_NOTE', { note })} style={styles.note}>
      <Text style={Typography.bodyBigMedium}>{textOf(note.title)}</Text>
      <Text style={styles.content}>{plainText(textOf(note.content))}</Text>
    </PressableRow>
    <View style={styles.switch}>
      {isToggling ? (
        <ActivityIndicator size="small" color={Colors.primary} />
      ) : (
        <SwitchInputComponent aria-label={`Use ${textOf(note.title)}`} value={Boolean(note.active)} disabled={isLocked} handleValueChange={toggle} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingRight: 16 },
  note: { flex: 1, flexDirection: 'column', alignItems: 'flex-start', gap: 2 },
  content: { ...Typography.bodyMedium, color: Colors.textGrey },
  switch: { width: 44, height: 44, marginTop: 2, alignItems: 'center', justifyContent: 'center' },
});
