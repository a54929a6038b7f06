/*
 * Draws one row of the campaign list. readCampaign turns the campaign into the values that are
 * shown, and getMessageStatusText words its status. A press hands the whole campaign to the
 * details screen together with its id. The row is memoised, so it is drawn again when its item is
 * another object, and not whenever the list is.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TagLabel } from '@/components/display/TagLabel';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { getMessageStatusText, readCampaign } from '../../logic/campaigns';
import type { MessagingCampaign } from '../../types';

/** One campaign; a press tells what became of it. */
export const CampaignListItem = memo(({ item }: { item: MessagingCampaign }) => {
  // The count picks the wording: 1 gives "1 Customer", while 0 and 2 give "0 Customers" and "2
  // Customers". The comparison below is strict, so the count has to be a number: "1" as a text
  // would read "1 Customers".
  const { name, recipients_count: count, status, channel, date } = readCampaign(item);
  return (
    <PressableRow handlePress={() => navigateToRoute('CAMPAIGN_DETAILS', { campaign: item, id: item.id })} style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.about}>
          {count} {count === 1 ? 'Customer' : 'Customers'} | {getMessageStatusText(status)}
        </Text>
      </View>
      <View style={styles.end}>
        <TagLabel dense text={channel} color={Colors.textGrey} backgroundColor={Colors.borderGrey} containerStyle={styles.tag} />
        <Text style={styles.date}>{date}</Text>
      </View>
    </PressableRow>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 68 },
  texts: { flex: 1, gap: 2 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  end: { alignItems: 'flex-end', gap: 4 },
  tag: { alignSelf: 'flex-end' },
  date: { ...Typography.bodySmall, color: Colors.textGrey },
});
