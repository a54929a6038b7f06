/*
 * Draws one conversation of the inbox as a row that can be pressed. It is memoized on the
 * conversation object, so a change shows only when it arrives as a new object, not when the old
 * one is altered in place. The unread count decides both the stronger text styles and the badge,
 * and a press hands on nothing but the id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { RowAvatar } from '@/components/account/RowAvatar';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { getFriendlyDate } from '@/utils/date';
import type { Conversation } from '../types';

/** Who wrote last, and what. A press opens the conversation. */
export const ConversationRow = memo(({ conversation }: { conversation: Conversation }) => {
  // A count of 0 and a missing one look the same: plain text and no badge. The explicit null
  // matters, as React Native fails on a bare 0 outside a Text.
  const { id, name, username, profile_pic, lastMessage, unreadMessagesCount: unread, updated_time } = conversation;
  // An empty name falls back as well as a missing one: with name '' and username 'chidi' the row
  // shows 'chidi'.
  return (
    <PressableRow handlePress={() => navigateToRoute('MESSAGE_CHAT', { id })} style={styles.row}>
      <View>
        <RowAvatar id={id} getUri={() => profile_pic} size={48} />
        <View style={styles.source}>
          <SalesChannelLogo origin="instagram" size={16} />
        </View>
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.name, unread ? styles.new : null]}>
            {name || username}
          </Text>
          {unread ? (
            <View role="img" aria-label={`${unread} unread`} style={styles.badge}>
              <Text style={styles.count}>{unread}</Text>
            </View>
          ) : null}
        </View>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.last, unread ? styles.unread : null]}>
            {lastMessage}
          </Text>
          <Text style={styles.date}>{getFriendlyDate(updated_time)}</Text>
        </View>
      </View>
    </PressableRow>
  );
});

/**
 * `flex: 1` on the name and the last message lets long text be cut so that the badge and the date
 * keep their room. The badge is a circle for one digit (20 by 20, radius 10) and widens for more.
 * The logo of 16 with a padding of 2 makes a white disc of 20 over the avatar's corner.
 */
const styles = StyleSheet.create({
  row: { minHeight: 72 },
  source: { position: 'absolute', right: -4, bottom: -2, padding: 2, borderRadius: 12, backgroundColor: Colors.white },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...Typography.bodyBigMedium, flex: 1 },
  new: Typography.bodyBigSemiBold,
  last: { ...Typography.bodyMedium, flex: 1, color: Colors.textGrey },
  unread: { ...Typography.bodyMediumMedium, color: Colors.black },
  badge: { minWidth: 20, height: 20, paddingHorizontal: 5, alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: Colors.red },
  count: { ...Typography.bodySmallSemiBold, lineHeight: 18, color: Colors.white },
  date: { ...Typography.bodySmall, lineHeight: 18, color: Colors.textGrey },
});
