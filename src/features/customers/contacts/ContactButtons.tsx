import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon, type IconName } from '@/components/icons/Icon';
import { open } from '@/platform/browser';
import { Colors } from '@/theme';
import { callAddressOf, whatsAppAddressOf } from '../logic/contacts';
import type { CustomerRecord } from '../types';

interface ContactButtonProps { icon: IconName; label: string; address: string; disabled: boolean }

function ContactButton({ icon, label, address, disabled }: ContactButtonProps) {
  const press = usePressOnce(() => open(address));
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={20} color={disabled ? Colors.grey : Colors.primary} />
    </Pressable>
  );
}

/** Call a customer or write to them. `name` is what a screen reader calls the customer. */
export function ContactButtons({ customer, name }: { customer: CustomerRecord; name: string }) {
  const disabled = !customer.phone;
  return (
    <View style={styles.row}>
      <ContactButton icon="phone" label={`Call ${name}`} address={callAddressOf(customer)} disabled={disabled} />
      <ContactButton icon="whatsapp" label={`WhatsApp ${name}`} address={whatsAppAddressOf(customer)} disabled={disabled} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
