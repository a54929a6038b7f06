/*
 * Draws one notification as a row of its day's card. The raw notification is read anew at each
 * drawing, and its kind picks the picture, its read state the background and the mark. The row
 * keeps no state: the list says whether it is the last of its day and whether it is being opened,
 * and a press hands the raw notification back to the list.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readDate } from '@/utils/date';
import { readNotification, type NotificationKind } from '../../logic/readNotification';
import type { Notification } from '../../types';

/**
 * Typed by kind, so a kind added to the reader doesn't compile until it has a picture here. Only a
 * transfer sets the colour of its icon.
 */
const pictures: Record<NotificationKind, [icon: IconName, tint: string, color?: string]> = {
  order: ['orders', Colors.wine],
  product: ['box', Colors.lightBlue],
  store: ['store', Colors.lightOrange],
  domain: ['globe', Colors.lightBlue],
  settlement: ['bank', Colors.lightOrange],
  transfer: ['transfer', Colors.lighterGreen, Colors.primary],
  inventory: ['truck', Colors.wine],
  other: ['bell', Colors.grey8],
};

function renderItemIcon(kind: NotificationKind) {
  const [icon, tint, color] = pictures[kind];
  return (
    <View style={[styles.picture, { backgroundColor: tint }]}>
      <Icon name={icon} size={20} color={color} />
    </View>
  );
}

interface NotificationItemProps {
  notification: Notification;
  /** Of its day: it ends the card. */
  isLast: boolean;
  /** While its record is being fetched. */
  isOpening: boolean;
  /**
   * Should stay the same function between drawings, or the memo below redraws the row each time.
   */
  handlePress: (notification: Notification) => void;
}

export const NotificationItem = memo(({ notification, isLast, isOpening, handlePress }: NotificationItemProps) => {
  const { kind, isRead, title, body, time } = readNotification(notification);
  // An empty time is passed on as undefined. If no valid date comes of it, the row shows an empty
  // text in place of the hours and minutes.
  const date = readDate(time || undefined);
  // Later styles win, so the unread background covers the white one. The spinner takes the size of
  // the picture it replaces, 40 by 40, and the texts beside it don't move.
  return (
    <PressableRow handlePress={() => handlePress(notification)} style={[styles.row, !isRead && styles.unread, isLast && styles.last]}>
      {isRead ? null : <View accessible role="img" aria-label="Unread" style={styles.mark} />}
      {isOpening ? <ActivityIndicator size="large" color={Colors.primary} style={styles.picture} /> : renderItemIcon(kind)}
      <View style={styles.texts}>
        <Text style={Typography.bodyMediumSemiBold}>{title}</Text>
        <Text style={styles.body}>{body}</Text>
      </View>
      <Text style={styles.time}>{date.isValid() ? date.format('HH:mm') : ''}</Text>
    </PressableRow>
  );
});

const UNREAD = '#F3F3F3';

/**
 * Rows have no top border, since the heading or the row above already draws that line; the last
 * one rounds the lower corners. The mark is 7 wide and starts at 4, so it ends at 11, within the
 * padding of 14.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    marginHorizontal: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  unread: { backgroundColor: UNREAD },
  last: { marginBottom: 16, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  // In the free space before the picture.
  mark: { position: 'absolute', left: 4, top: 26, width: 7, height: 7, borderRadius: 4, backgroundColor: Colors.primary },
  picture: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  body: { ...Typography.bodyMedium, lineHeight: 20, color: Colors.textGrey },
  time: { ...Typography.bodySmall, color: Colors.textGrey },
});
