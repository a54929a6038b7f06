/*
 * Stacks an optional heading, the caller's fields and a row with Cancel and a confirming button.
 * It holds neither the input nor the visibility: both presses go to the owner, who reads the
 * fields and hides the dialog.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface DialogFormProps {
  /**
   * Undefined or empty, it leaves out the heading and its gap.
   */
  title?: string;
  confirmTitle: string;
  /**
   * Blocks only the confirming button; Cancel stays usable, so an incomplete form can be left.
   */
  isConfirmDisabled?: boolean;
  handleConfirm: () => void;
  handleCancel: () => void;
  /** What is to be filled in. */
  children: ReactNode;
}

/** The content of a dialog that asks for something. */
export const DialogForm = ({ title, confirmTitle, isConfirmDisabled, handleConfirm, handleCancel, children }: DialogFormProps) => (
  <View style={styles.form}>
    {title ? (
      <Text role="heading" style={Typography.header2}>
        {title}
      </Text>
    ) : null}
    {children}
    <View style={styles.buttons}>
      <PrimaryButton title="Cancel" mode="outlined" containerStyle={styles.button} handlePress={handleCancel} />
      <PrimaryButton
        title={confirmTitle}
        disabled={isConfirmDisabled}
        disabledStyle={styles.disabled}
        containerStyle={styles.button}
        handlePress={handleConfirm}
      />
    </View>
  </View>
);

/**
 * Two buttons of 48% leave 4% of the row, which space-between puts in the middle.
 */
const styles = StyleSheet.create({
  form: { padding: 20, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
  disabled: { backgroundColor: Colors.grey2 },
});
