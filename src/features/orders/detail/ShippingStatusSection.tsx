import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { OrderStatus } from '@/components/display/OrderStatus';
import type { CustomerRecord } from '@/features/customers/types';
import { Colors } from '@/theme';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { ActionButtons, type SectionAction } from './ActionButtons';
import { Panel } from './Panel';
import { ShippingAddressSection } from './ShippingAddressSection';

interface ShippingStatusSectionProps {
  order: OrderRecord;
  /** As far as it is loaded. */
  customer: CustomerRecord | undefined;
  canEditAddress: boolean;
  isUpdatingShippingStatus: boolean;
  /** None for those who may not change orders. */
  shippingActions: readonly SectionAction[];
}

/** How far an order has come on its way, where it goes and what follows. */
export function ShippingStatusSection({ order, customer, canEditAddress, isUpdatingShippingStatus, shippingActions }: ShippingStatusSectionProps) {
  const { id, shipping_status, shipping_details, customer: buyer } = readOrder(order);
  const isReturned = shipping_status === 'RETURNED';
  return (
    <Panel
      title="Shipping"
      hasDivider={!isReturned}
      end={
        <View style={styles.end}>
          {isUpdatingShippingStatus ? <ActivityIndicator size="small" color={Colors.primary} /> : null}
          <OrderStatus dense status={shipping_status} />
        </View>
      }
    >
      <ShippingAddressSection id={id} shipping_details={shipping_details ?? buyer?.shipping_address ?? customer} canEdit={canEditAddress} />
      {!isReturned && shippingActions.length > 0 ? (
        <>
          <Divider style={styles.divider} />
          <ActionButtons actions={shippingActions} />
        </>
      ) : null}
    </Panel>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  divider: { height: 1, backgroundColor: Colors.borderGrey },
});
