import { StyleSheet } from 'react-native';
import { Typography } from '@/theme';
import type { Amount } from '@/utils/money';
import { PriceInput } from '../../PriceInput';

interface VariantInputFieldProps {
  title: string;
  /** Whose price it is, for who can't see the row. */
  variant: string;
  value: Amount;
  error?: string;
  handleValueChange: (text: string) => void;
}

/** A cell for one of the prices of a variation. */
export const VariantInputField = ({ title, variant, value, error, handleValueChange }: VariantInputFieldProps) => (
  <PriceInput
    aria-label={`${title} of ${variant}`}
    placeholder={title}
    value={value ?? ''}
    handleValueChange={handleValueChange}
    error={error}
    touched={error !== undefined}
    textInputStyle={[styles.text, value ? null : styles.hint]}
    containerStyle={styles.cell}
  />
);

const styles = StyleSheet.create({
  cell: { flex: 1 },
  text: { ...Typography.bodyMedium, paddingRight: 4 },
  // The longest title just fits into a third of a narrow phone.
  hint: { fontSize: 11 },
});
