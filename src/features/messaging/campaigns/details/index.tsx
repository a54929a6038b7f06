/*
 * Loads a campaign by the id of its route and leaves the loading, gone and failed states to
 * RecordScreen. Once there is a record, the page shows its name, time, tags and content. The
 * report is mounted along with them as a sheet and opens through a ref when its link is pressed.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '@/components/display/Divider';
import { TagLabel } from '@/components/display/TagLabel';
import { RecordScreen } from '@/components/headers/RecordScreen';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { useRecordId } from '@/navigation/core/useRecordId';
import { Colors, Typography } from '@/theme';
import { forgetDeletedCampaign } from '../../api/kept';
import { useCampaign } from '../../api/queries';
import { getMessageStatusText, readCampaign } from '../../logic/campaigns';
import type { MessagingCampaign } from '../../types';
import { CampaignContent } from '../CampaignContent';
import { CampaignReport } from './CampaignReport';

/**
 * The first is for the wait; the other two keep a campaign that no longer exists apart from one
 * that could not be fetched, as the merchant is told which it was.
 */
const texts = { loading: 'Fetching campaign...', gone: 'Campaign no longer exists', failed: 'An error occured while fetching campaign' };

/** A campaign that was sent, and on a sheet how it fared. */
export default function CampaignDetails() {
  // The same id serves the query and, when the campaign turns out to be gone, the call to
  // forgetDeletedCampaign.
  const id = useRecordId();
  const query = useCampaign(id);
  return (
    <RecordScreen title="Campaign Details" query={query} record={query.data?.campaign} texts={texts} handleGone={() => forgetDeletedCampaign(id)}>
      {(campaign) => <Sent campaign={campaign} />}
    </RecordScreen>
  );
}

/**
 * Rendered by RecordScreen with a campaign in hand, so nothing here has to deal with a missing
 * record.
 */
function Sent({ campaign }: { campaign: MessagingCampaign }) {
  // Added to the page's padding of 16, so the end of the content clears the system bar: an inset
  // of 34 makes 50.
  const { bottom } = useSafeAreaInsets();
  // Null until the sheet is mounted, which is why the link calls it with a question mark.
  const report = useRef<SheetRef>(null);
  // The content gets these prepared values, while the report is given the campaign itself and
  // reads it on its own.
  const { name, time, status, channel, type, content, banner } = readCampaign(campaign);
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 16 }]}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      <Divider />
      <View style={styles.facts}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          <Text style={styles.time}>{time}</Text>
          <TagLabel dense text={getMessageStatusText(status)} color={Colors.primary} backgroundColor={Colors.lightGreen} containerStyle={styles.tag} />
          <TagLabel dense text={channel} color={Colors.textGrey} backgroundColor={Colors.borderGrey} containerStyle={styles.tag} />
        </ScrollView>
        <TextLink linkText="View Report" handleLinkPress={() => report.current?.open()} linkStyle={styles.link} />
      </View>
      <Divider />
      <CampaignContent type={type} content={content} banner={banner} />
      <CampaignReport ref={report} campaign={campaign} />
    </ScrollView>
  );
}

/**
 * The strip grows to fill the row and scrolls sideways, so long tags do not push the report link
 * off the screen.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  name: { ...Typography.header1, textTransform: 'capitalize' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  strip: { flexGrow: 1, alignItems: 'center', gap: 8 },
  time: { ...Typography.bodyMedium, color: Colors.textGrey },
  tag: { alignSelf: 'center' },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textDecorationLine: 'underline' },
});
