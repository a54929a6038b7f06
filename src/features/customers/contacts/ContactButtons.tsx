import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { open } from '@/platform/browser';
import { Colors } from '@/theme';
import { callAddressOf, whatsAppAddressOf } from '../logic/contacts';
import type { CustomerRecord } from '../types';

interface ContactButtonProps { icon: IconName; label: string; color: string; address: string; disabled: boolean }

const ContactButton = ({ icon, label, color, address, disabled }: ContactButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={() => open(address)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name={icon} size={20} color={disabled ? Colors.grey : color} />
  </Pressable>
);

/** Call a customer or write to them. `name` is what a screen reader calls the customer. */
export function ContactButtons({ customer, name }: { customer: CustomerRecord; name: string }) {
  const disabled = !customer.phone;
  return (
    <View style={styles.row}>
      <ContactButton icon="phone" label={`Call ${name}`} color={Colors.primary} address={callAddressOf(customer)} disabled={disabled} />
      <ContactButton icon="whatsapp" label={`WhatsApp ${name}`} color={Colors.primary} address={whatsAppAddressOf(customer)} disabled={disabled} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
