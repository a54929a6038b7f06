import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInputComponent } from '@/components/forms/FormInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { besideKeyboard } from '@/platform/keyboard';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { Colors, Layout, Typography } from '@/theme';
import { plainText } from '@/utils/text';
import { refreshInvoiceNotes } from '../api/kept';
import type { InvoiceNoteValues } from '../types';
import { InvoiceNoteEditor } from './InvoiceNoteEditor';
import { NoteInfo } from './NoteInfo';

interface NoteFormProps {
  title: string;
  /** What the form starts with. */
  note?: Pick<InvoiceNoteValues, 'title' | 'content'>;
  save: (values: InvoiceNoteValues) => Promise<unknown>;
  /** For a new note, as `useChange` has it. */
  findMade?: (values: InvoiceNoteValues) => Promise<unknown>;
  /** Told after a save. */
  saved: string;
  /** In red at the header's end. */
  action: { title: string; handlePress: () => void };
  /** Closes the form, without a question about what it holds. */
  isOver: boolean;
}

const nothing = { title: '', content: '' };

/** Writes a note. No `useRecordForm`: it asks before it is left as long as anything stands in it, and is saved in two ways. */
export function NoteForm({ title, note = nothing, save, findMade, saved, action, isOver }: NoteFormProps) {
  const [name, setName] = useState(note.title);
  const [content, setContent] = useState(note.content);
  const [isSaved, setSaved] = useState(false);
  const hasName = name.trim() !== '';
  // An emptied editor may leave markup behind.
  const hasContent = plainText(content) !== '';
  const isClosing = isSaved || isOver;

  const { run, isBusy } = useChange({
    send: save,
    findMade,
    handleDone: () => {
      void refreshInvoiceNotes();
      ShowFlashMessage({ message: 'Success!', description: saved, type: 'success', icon: 'success' });
      setSaved(true);
    },
    reload: refreshInvoiceNotes,
    failed: 'The note could not be saved',
  });
  useLeaveGuard(() => !isClosing && (hasName || hasContent), false, isBusy);
  useLeaveWhen(isClosing);
  const isComplete = hasName && hasContent;
  const isLocked = isBusy || isClosing;
  const submit = (active: 0 | 1) => (isComplete ? run({ title: name, content, active }) : undefined);
  return (
    <Screen>
      <Header title={title} left rightComponent={<Text style={styles.action}>{action.title}</Text>} handleRightPress={action.handlePress} />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView {...besideKeyboard} contentContainerStyle={styles.fields}>
          <NoteInfo />
          <FormInputComponent label="Enter Title" inputType="textCapWords" maxLength={255} value={name} handleValueChange={setName} disabled={isLocked} />
          <InvoiceNoteEditor start={note.content} handleChange={setContent} disabled={isLocked} />
        </ScrollView>
        <BottomActions>
          <PrimaryButton title="Save" mode="outlined" handlePress={() => submit(0)} loading={isLocked} containerStyle={styles.half} titleStyle={styles.title} />
          <PrimaryButton
            title="Save and Activate"
            handlePress={() => submit(1)}
            loading={isLocked}
            disabled={!isComplete}
            containerStyle={styles.half}
            titleStyle={styles.title}
          />
        </BottomActions>
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  action: { ...Typography.bodyBigMedium, color: Colors.red },
  fields: { padding: 16, gap: 16 },
  half: { width: '49%' },
  // The longer one fits into a line on a narrow phone.
  title: { fontSize: 17 },
});
