import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { SCREEN_ADD_ORDER } from '@/features/orders/constants';
import { SCREEN_ADD_PRODUCT } from '@/features/products/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { openSupportChat } from '@/services/supportChat';
import { Colors, Typography } from '@/theme';

interface QuickAction {
  title: string;
  tint: string;
  icon: IconName;
  act: () => void;
}

const actions: QuickAction[] = [
  {
    title: 'Create Order',
    tint: Colors.wine,
    icon: 'orders',
    act: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_ORDER_QUICK_ACTION, {}, 'customer_io');
      // Whoever leaves the form then finds the orders.
      navigateToRoute('ORDERS_TAB');
      navigateToRoute('ORDER', { action: SCREEN_ADD_ORDER });
    },
  },
  {
    title: 'New Product',
    tint: Colors.lightBlue,
    icon: 'box',
    act: () => {
      navigateToRoute('PRODUCTS_TAB');
      navigateToRoute('PRODUCT', { action: SCREEN_ADD_PRODUCT });
    },
  },
  { title: 'Run Sales', tint: Colors.lightOrange, icon: 'ticket', act: () => navigateToRoute('DISCOUNTS') },
  { title: 'Get Support', tint: Colors.lightGreen, icon: 'help', act: () => openSupportChat('faqs') },
];

function Shortcut({ title, tint, icon, act }: QuickAction) {
  const press = usePressOnce(act);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.action, pressed && styles.pressed]}>
      <View style={[styles.disc, { backgroundColor: tint }]}>
        <Icon name={icon} size={24} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

/** The owner's shortcuts. */
export const HomeScreenQuickActions = memo(() => (
  <View>
    <Text role="heading" style={styles.heading}>
      Quick Actions
    </Text>
    <View style={styles.row}>
      {actions.map((action) => (
        <Shortcut key={action.title} {...action} />
      ))}
    </View>
  </View>
));

const styles = StyleSheet.create({
  heading: { ...Typography.bodyBigSemiBold, marginBottom: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  action: { alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  disc: { width: 58, height: 58, borderRadius: 29, alignItems: 'center', justifyContent: 'center' },
  title: { ...Typography.bodySmallMedium, textAlign: 'center' },
});
