import { Pressable, StyleSheet, View } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { Icon, type IconName } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { whatsAppAddressOf } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { openExternally } from '@/platform/browser';
import { Colors, Shadows, Typography } from '@/theme';
import { getInternationalPhoneNumberFormat } from '@/utils/money';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';

interface CustomerSectionProps {
  order: OrderRecord;
  customer: CustomerRecord | undefined;
  isLoading: boolean;
}

interface ContactProps {
  icon: IconName;
  label: string;
  address: string;
}
const Contact = ({ icon, label, address }: ContactProps) => (
  <Pressable role="button" aria-label={label} onPress={() => openExternally(address)} style={({ pressed }) => [touchArea(SIZE), pressed && styles.pressed]}>
    <View style={styles.round}>
      <Icon name={icon} size={20} color={Colors.primary} />
    </View>
  </Pressable>
);

const Loading = () => (
  <View style={[styles.section, styles.loading]}>
    <View style={styles.about}>
      <SkeletonItem width="40%" height={14} />
      <SkeletonItem width="80%" height={14} />
    </View>
    {['call', 'chat', 'mail'].map((name) => (
      <SkeletonItem key={name} variant="circle" width={SIZE} height={SIZE} />
    ))}
  </View>
);

/** Whose order it is and how to reach them; a press opens the customer. */
export function CustomerSection({ order, customer, isLoading }: CustomerSectionProps) {
  const { customer_id, customer_details } = readOrder(order);
  const contact: Pick<CustomerRecord, 'name' | 'first_name' | 'last_name' | 'phone' | 'email' | 'address'> | undefined = customer ?? customer_details;
  if (isLoading) return <Loading />;
  if (!contact || customer_id === undefined) return null;
  const { name, first_name, last_name, phone, email, address } = contact;
  return (
    <View style={styles.section}>
      <PressableRow handlePress={() => navigateToRoute('CUSTOMER_DETAILS', { id: customer_id })} style={styles.person}>
        <View style={styles.about}>
          <Text style={styles.caption}>Contact Customer</Text>
          <Text numberOfLines={1} style={Typography.bodyBigMedium}>
            {name ?? [first_name, last_name].filter(Boolean).join(' ')}
          </Text>
        </View>
      </PressableRow>
      {phone ? <Contact icon="phone" label="Call" address={`tel:${getInternationalPhoneNumberFormat(address?.country, phone)}`} /> : null}
      {phone ? <Contact icon="whatsapp" label="WhatsApp" address={whatsAppAddressOf({ phone, address })} /> : null}
      {email ? <Contact icon="email" label="Email" address={`mailto:${email}`} /> : null}
    </View>
  );
}

const SIZE = 41;
const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingRight: 16,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
  loading: { minHeight: 70, paddingLeft: 16 },
  person: { flex: 1, minHeight: 70, paddingRight: 0 },
  about: { flex: 1 },
  caption: { ...Typography.bodySmall, color: Colors.textGrey },
  round: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: Shadows.low,
  },
  pressed: { opacity: 0.6 },
});
