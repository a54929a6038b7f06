/*
 * Puts the store's notifications on the screen as one list of headings and rows. The rows and the
 * state of the fetch come from one hook, the opening of a row from another, and both the button
 * above the list and a row marked read use the same refresh. So what is read or unread shows only
 * as the next fetch brings it.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyNotifications } from '@/assets/pictures/EmptyNotifications';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { readNotification } from '../../logic/readNotification';
import type { NotificationRow } from '../../logic/resolveNotifications';
import { getUnreadCount } from '../../state/selectors';
import { MarkAllRead } from './MarkAllRead';
import { NotificationItem } from './NotificationItem';
import { useNotifications } from './useNotifications';
import { useOpenNotification } from './useOpenNotification';

/** What the shop was told, by day. */
export function StoreNotifications() {
  const list = useNotifications();
  // Selects a yes or no rather than the count, so going from three unread to two doesn't redraw
  // the list on its account.
  const hasUnread = useAppSelector((state) => getUnreadCount(state) > 0);
  const { openingId, openNotifications } = useOpenNotification(list.refresh);
  // Made anew when the opening id changes, so that the row concerned can show or drop its spinner.
  // A row with a notification is drawn as an item, one without as the heading of a day.
  const renderNotifications = useCallback(
    (row: NotificationRow) =>
      row.notification ? (
        <NotificationItem
          notification={row.notification}
          isLast={row.isLast}
          isOpening={openingId !== undefined && readNotification(row.notification).id === openingId}
          handlePress={openNotifications}
        />
      ) : (
        <View style={styles.day}>
          <Text role="heading" style={Typography.bodyMediumSemiBold}>
            {row.title}
          </Text>
        </View>
      ),
    [openingId, openNotifications],
  );
  return (
    <PagedList
      name="notifications"
      list={list}
      renderRow={renderNotifications}
      hasDividers={false}
      header={hasUnread ? <MarkAllRead refresh={list.refresh} /> : <View style={styles.top} />}
      empty={
        <EmptyStateView
          Icon={<EmptyNotifications width={72} height={72} />}
          title="There are no notifications at the moment"
          titleStyle={styles.empty}
          hasPrimaryButton={false}
        />
      }
    />
  );
}

/**
 * The heading has the margin of 16 and the padding of 14 that the rows have, and rounds only its
 * upper corners: together they look like one card. The top space stands in when there is no button
 * above the list.
 */
const styles = StyleSheet.create({
  top: { height: 16 },
  day: {
    marginHorizontal: 16,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.greyLighter,
  },
  empty: Typography.bodyBiggerMedium,
});
