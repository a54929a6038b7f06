/*
 * Lays a label beside a switch and hands the remaining props on, so that a `name` among them binds
 * the switch to its form.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import { SwitchInput } from './SwitchInput';

/**
 * Callers can't pass `aria-label`: the visible label supplies it, set after the spread props.
 */
type SwitchFieldProps = Omit<ComponentProps<typeof SwitchInput>, 'aria-label'> & { label: string };

/** A switch with what it is for: `<SwitchField name="compound_tax" label="Compound Tax" />`. */
export const SwitchField = ({ label, ...props }: SwitchFieldProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <SwitchInput {...props} aria-label={label.replace('\n', ' ')} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { ...Typography.bodyMedium, flex: 1 },
});
