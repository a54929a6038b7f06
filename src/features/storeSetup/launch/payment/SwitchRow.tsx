/*
 * Draws a label beside a switch and leaves the value to its parent: a press calls
 * `handleValueChange`, which gets no new value here.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';

interface SwitchRowProps { label: string; value: boolean; handleValueChange: () => void }

/**
 * A line break in the label, such as 'a\nb', is seen but read aloud as 'a b'; `replace` with a
 * text changes the first one.
 */
export const SwitchRow = ({ label, value, handleValueChange }: SwitchRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <SwitchInputComponent aria-label={label.replace('\n', ' ')} value={value} handleValueChange={handleValueChange} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { ...Typography.bodyMedium, flex: 1 },
});
