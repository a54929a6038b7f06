import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { TabIcon, type TabIconName } from '@/components/icons/tabs';
import { Text } from '@/components/text/Text';
import { ROUTES } from '@/constants/routes';
import { isMetaConnected } from '@/features/integrations/public';
import { useAppSelector } from '@/state/rootState';
import { Colors, Fonts } from '@/theme';

export const TabBarLabel = ({ label, focused }: { label: string; focused: boolean }) => (
  <Text numberOfLines={1} style={[styles.label, focused && styles.focused]}>
    {label}
  </Text>
);

/** What both bars stand on. */
export const tabBarGround = { backgroundColor: Colors.white, boxShadow: '0 -2px 10px rgba(13, 24, 33, 0.06)' };

const tab = (title: string, icon: TabIconName): BottomTabNavigationOptions => ({
  title,
  tabBarAccessibilityLabel: title,
  tabBarIcon: ({ focused }) => <TabIcon name={icon} focused={focused} />,
  tabBarLabel: ({ focused }) => (
    <View style={styles.wholeTab}>
      <TabBarLabel label={title} focused={focused} />
    </View>
  ),
});

const common = {
  // It works on while another tab is shown.
  [ROUTES.HOME_TAB]: { ...tab('Home', 'home'), freezeOnBlur: false },
  [ROUTES.PRODUCTS_TAB]: tab('Products', 'products'),
  [ROUTES.ORDERS_TAB]: tab('Orders', 'orders'),
  [ROUTES.MORE_TAB]: tab('More', 'more'),
};
const messaging = tab('Messaging', 'messaging');
const customers = tab('Customers', 'customers');

/** Title, label and icon of each tab. The fourth follows the connection to the shop's messages. */
export function useTabOptions() {
  const isConnected = useAppSelector(isMetaConnected);
  return useMemo(() => ({ ...common, [ROUTES.MESSAGING_TAB]: isConnected ? messaging : customers }), [isConnected]);
}

const styles = StyleSheet.create({
  // So "Customers" fits into its tab on narrow phones too.
  label: { fontFamily: Fonts.Calibre, fontSize: 16, lineHeight: 20, letterSpacing: -0.2, marginTop: 4, color: Colors.arrowGrey },
  focused: { color: Colors.primary },
  // The navigator's own bar keeps this much free at both sides of a label.
  wholeTab: { marginHorizontal: -5 },
});
