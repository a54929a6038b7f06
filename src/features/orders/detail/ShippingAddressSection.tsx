import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { formatCustomerAddress } from '@/features/customers/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { copyShippingAddress } from '../documents/downloads';
import type { OrderAddress } from '../types';

interface ShippingAddressSectionProps {
  /** The order's. */
  id: number;
  shipping_details: OrderAddress | undefined;
  canEdit: boolean;
}

/** Where an order goes. */
export function ShippingAddressSection({ id, shipping_details, canEdit }: ShippingAddressSectionProps) {
  const address = formatCustomerAddress(shipping_details).trim();
  const edit = () => navigateToRoute('UPDATE_ORDER_SHIPPING_INFO', { id, shippingDetails: shipping_details });
  if (!address) {
    return (
      <View style={styles.empty}>
        <Text style={styles.none}>Shipping address empty</Text>
        {canEdit ? <CustomButton text="Add Shipping Address" variant="primary" onPress={edit} containerStyle={styles.half} /> : null}
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <Text style={styles.address}>{address}</Text>
      <View style={styles.controls}>
        <ActionButton handlePress={() => copyShippingAddress(address)}>
          <View style={styles.copy}>
            <Icon name="copy" size={14} color={Colors.primary} />
            <Text style={styles.copyText}>Copy</Text>
          </View>
        </ActionButton>
        {canEdit ? <TextLink linkText="Edit Details" handleLinkPress={edit} linkStyle={styles.link} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12 },
  none: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  half: { minWidth: '49%' },
  row: { flexDirection: 'row', gap: 16 },
  address: { ...Typography.bodyMedium, flex: 1 },
  controls: { alignItems: 'flex-end', gap: 24 },
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.primary,
  },
  copyText: { ...Typography.bodySmallMedium, color: Colors.primary },
  link: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
