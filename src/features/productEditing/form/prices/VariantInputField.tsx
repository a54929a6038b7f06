import { StyleSheet, View } from 'react-native';
import { MoneyInput } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/state/rootState';
import { getCurrencySymbol } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import type { Amount } from '@/utils/money';

interface VariantInputFieldProps {
  title: string;
  /** Whose price it is, for those who can't see the row. */
  variant: string;
  value: Amount;
  error?: string;
  handleValueChange: (text: string) => void;
}

/** A cell for one of the prices of a variation, a third of the phone wide. */
export const VariantInputField = ({ title, variant, value, error, handleValueChange }: VariantInputFieldProps) => (
  <MoneyInput
    aria-label={`${title} of ${variant}`}
    placeholder={title}
    value={value ?? ''}
    handleValueChange={handleValueChange}
    left={
      <View style={styles.end}>
        <Text style={Typography.bodyMedium}>{useAppSelector(getCurrencySymbol)}</Text>
      </View>
    }
    error={error}
    touched={error !== undefined}
    textInputStyle={[styles.text, value ? null : styles.hint]}
    containerStyle={styles.cell}
  />
);

const styles = StyleSheet.create({
  cell: { flex: 1 },
  end: { justifyContent: 'center', paddingHorizontal: 5, borderTopLeftRadius: 3, borderBottomLeftRadius: 3, backgroundColor: Colors.greyLight },
  text: { ...Typography.bodyMedium, paddingLeft: 6, paddingRight: 2 },
  // The longest title just fits.
  hint: { fontSize: 11 },
});
