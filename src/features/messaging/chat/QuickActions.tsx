/*
 * Draws the row of chips with which a merchant sends a product, starts an order, asks for payment
 * or shares an invoice. Two helpers build them: `renderChip` makes a plain button, and
 * `renderCustomerChip` uses it once a customer is linked, but until then puts a menu for linking
 * one under the same title. The work itself lies elsewhere: chips navigate, call `createOrderFor`
 * or ask the parent through `chooseOrder` to open its choice of orders.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ActionButton } from '@/components/headers/ActionButton';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { besideKeyboard } from '@/platform/keyboard';
import { trackEvent } from '@/services/analytics';
import { Colors, Typography } from '@/theme';
import type { OrderPurpose } from './orders/OrderSheets';
import { createOrderFor, type useCustomerLink } from './useCustomerLink';

interface QuickActionsProps {
  link: ReturnType<typeof useCustomerLink>;
  chooseOrder: (purpose: OrderPurpose) => void;
}

/** What can be sent besides texts. All but products are for a customer of the shop: before, it has to be said who that is. */
export function QuickActions({ link: { customer, isBusy, linkCustomerActionMenuItems }, chooseOrder }: QuickActionsProps) {
  // The title serves as the React key as well, so no two chips may share one.
  const renderChip = (title: string, event: string, action: () => void) => (
    <ActionButton
      key={title}
      handlePress={() => {
        // Recorded before the action and not awaited, so a slow or failing record does not hold
        // the merchant up.
        void trackEvent(event);
        action();
      }}
      style={styles.chip}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </ActionButton>
  );
  // Takes two events because a tap means two things. With a customer it records `event` and runs
  // `action` with their id; without one it records `linkEvent` when the menu opens, and `action`
  // is not run from here. `isForCreateOrder` goes into the menu's items, so that linking a
  // customer can lead on to the order that was wanted.
  const renderCustomerChip = (title: string, event: string, action: (customerId: number) => void, linkEvent: string, isForCreateOrder = false) =>
    customer ? (
      renderChip(title, event, () => action(customer.id))
    ) : (
      <ActionMenu
        key={title}
        hasCustomAnchor
        title={title}
        CustomAnchor={
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        }
        containerStyle={[styles.chip, isBusy && styles.busy]}
        disabled={isBusy}
        doBeforeShowingMenu={() => {
          void trackEvent(linkEvent);
        }}
        items={linkCustomerActionMenuItems(isForCreateOrder)}
      />
    );
  // Spreads `besideKeyboard` before the props written out here, so these win where both set the
  // same one.
  return (
    <ScrollView horizontal {...besideKeyboard} showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.chips}>
      {renderChip('Send Product', events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_INITIATION, () =>
        navigateToRoute('SELECT_ITEM', { items: {}, callerRoute: 'MESSAGE_CHAT' }),
      )}
      {renderCustomerChip(
        'Create Order',
        events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_INITIATION,
        createOrderFor,
        events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_LINK_CUSTOMER_OPTIONS_OPEN,
        true,
      )}
      {renderCustomerChip(
        'Request Payment',
        events.ZAVLO_INTEGRATIONS_META_IG_PAYMENT_REQUEST_INITIATION,
        () => chooseOrder('payment'),
        events.ZAVLO_INTEGRATIONS_META_IG_PAYMENT_REQUEST_LINK_CUSTOMER_OPTIONS_OPEN,
      )}
      {renderCustomerChip(
        'Share Invoice',
        events.ZAVLO_INTEGRATIONS_META_IG_SHARE_INVOICE_INITIATION,
        () => chooseOrder('invoice'),
        events.ZAVLO_INTEGRATIONS_META_IG_SHARE_INVOICE_LINK_CUSTOMER_OPTIONS_OPEN,
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  // So narrow that most phones show where the fourth begins, or cut the third.
  chips: { gap: 6, paddingHorizontal: 16, paddingTop: 8 },
  chip: {
    minHeight: 44,
    margin: 0,
    paddingVertical: 0,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.greyLight,
  },
  busy: { opacity: 0.4 },
  title: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
