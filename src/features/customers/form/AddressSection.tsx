/*
 * Puts a heading, and on request a switch, above the inputs of an address. `name` goes on to
 * `AddressFields`, but the switch writes to `isShippingSame` at the top of the form's values,
 * because the choice concerns both addresses and not this one alone.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchInput } from '@/components/forms/SwitchInput';
import { Text } from '@/components/text/Text';
import { Layout, Typography } from '@/theme';
import { AddressFields } from './AddressFields';

interface AddressSectionProps {
  /**
   * Also names the group for a screen reader, which tells apart two sections whose inputs have the
   * same labels.
   */
  title: string;
  /** Of the address among the form's fields. */
  name: string;
  /** Offers to send to this address too. */
  hasShippingSwitch?: boolean;
}

/** The inputs of one address. */
export function AddressSection({ title, name, hasShippingSwitch = false }: AddressSectionProps) {
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {hasShippingSwitch ? (
          <View style={styles.switch}>
            <Text style={styles.switchText}>Use as shipping address</Text>
            <SwitchInput name="isShippingSame" aria-label="Use as shipping address" />
          </View>
        ) : null}
      </View>
      <AddressFields name={name} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { ...Layout.rowSpacedNoFlex, minHeight: 44 },
  title: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  switchText: { ...Typography.bodySmall, flexShrink: 1, textAlign: 'right' },
});
