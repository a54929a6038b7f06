/*
 * Draws the bar above a conversation: back button, picture, name and handle, and on the right one
 * control that depends on the customer link. With a linked customer that control opens their
 * details; without one it is a menu whose items come from `useCustomerLink`. The name and picture
 * are read from the chat context, while the handle and the link are passed in by the parent.
 * Nothing is kept in state here.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { goBack, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { Colors, Typography } from '@/theme';
import { useChat } from './context';
import type { useCustomerLink } from './useCustomerLink';

interface ChatHeaderProps {
  /**
   * Left out, it becomes an empty string, and the line under the name shows the @ alone.
   */
  username?: string;
  /**
   * Handed in rather than obtained by a call here; `QuickActions` takes a prop of the same type
   * and offers the same menu items.
   */
  link: ReturnType<typeof useCustomerLink>;
}

/** Who writes, and the way to what the shop knows of them. */
export function ChatHeader({ username = '', link: { customer, isBusy, linkCustomerActionMenuItems } }: ChatHeaderProps) {
  const { name, picture } = useChat();
  const openCustomer = ({ id }: { id: number }) => {
    // Not awaited, so that opening the page does not wait for the event to be recorded.
    void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_CUSTOMER_DETAILS_OPEN);
    navigateToRoute('CUSTOMER_DETAILS', { id });
  };
  return (
    <View style={styles.row}>
      <IconButton icon="chevron-left" label="Back" size={24} handlePress={() => goBack(resetToMainTabs)} />
      <Avatar uri={picture} size={40} />
      <View style={styles.person}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.username}>
          @{username}
        </Text>
      </View>
      {customer ? (
        <IconButton icon="user" label="Customer details" size={24} handlePress={() => openCustomer(customer)} />
      ) : (
        <ActionMenu
          hasCustomAnchor
          title="Link customer"
          CustomAnchor={isBusy ? <ActivityIndicator color={Colors.primary} /> : <Icon name="link" color={Colors.primary} />}
          containerStyle={styles.link}
          disabled={isBusy}
          doBeforeShowingMenu={() => {
            // Counts the opening of the menu, whichever item is then picked or if none is. While
            // `isBusy` holds, the menu is disabled and a spinner stands in for its icon.
            void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_OPTIONS_OPEN);
          }}
          items={linkCustomerActionMenuItems()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingVertical: 6, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  person: { flex: 1, marginLeft: 10 },
  name: Typography.bodyBigSemiBold,
  username: { ...Typography.bodySmall, lineHeight: 18, color: Colors.textGrey },
  link: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
