/*
 * Congratulates on the first recorded order and offers ways to get it paid. The route brings only
 * an id, and the order is looked up in the store, so the page follows later changes to the record.
 * What the order holds decides what can be done: sharing needs its `order_page`, and a request for
 * payment needs a customer.
 */
import { StyleSheet, View } from 'react-native';
import { FirstOrder } from '@/assets/pictures/FirstOrder';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { getFormattedOrders, getOrderMessage } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useNoWayBack } from '@/navigation/core/useNoWayBack';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { shareText } from '@/services/sharing';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { PlainButton } from '../components/PlainButton';
import { useRequestPayment } from './useRequestPayment';

/**
 * Worked out once, when the module loads, so it doesn't follow a later change of the window.
 */
const PICTURE = scaleIfScreenSmall(213);

export default function FirstOrderSuccess() {
  useNoWayBack();
  useBackButton(() => {});
  const id = useParams('FIRST_ORDER_SUCCESS').order;
  // The ids are compared strictly, so their types must agree too. If no order matches, the page
  // still shows, but sharing ends in the toast and there is no 'Request Payment'.
  const order = useAppSelector(getFormattedOrders).find((one) => one.id === id);

  const share = () => {
    if (!order?.order_page) {
      showToast('Cannot share order at the moment. Please try again later');
      return;
    }
    void shareText(getOrderMessage(order));
    void trackEvent(AnalyticsConstants.ZAVLO_ORDER_SHARE_ONBOARDING, { order }, ['customer_io', 'mixpanel']);
  };

  return (
    <ResultPage picture={<FirstOrder width={PICTURE} height={PICTURE} />} title="Great Job!" body="You've successfully recorded your first order.">
      <View style={styles.card}>
        <Text style={styles.text}>Use this link to collect your customer details, shipping information and payment</Text>
        <PrimaryButton title="Share Order" handlePress={share} />
        {order?.customer ? <RequestPayment order={order} /> : null}
      </View>
      <PlainButton title="I'm Done" handlePress={() => resetToMainTabs()} />
    </ResultPage>
  );
}

/**
 * A component of its own because its hook needs an order, and a hook can't be called
 * conditionally. The page mounts it only once there is an order with a customer.
 */
function RequestPayment({ order }: { order: OrderRecord }) {
  const { requestPayment, isRequesting } = useRequestPayment(order);
  return <PrimaryButton title="Request Payment" mode="outlined" handlePress={requestPayment} loading={isRequesting} containerStyle={{ elevation: 0 }} />;
}

const styles = StyleSheet.create({
  card: { width: '100%', gap: 12, padding: 16, borderRadius: 12, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
});
