/*
 * Shows on a sheet the recipients of a campaign, narrowed in two steps: first by the chosen
 * status, then by the search text. The title counts the whole campaign, and the status line counts
 * what the first step left. A campaign without entries has no statuses to choose from, so its
 * status line and select field are left out.
 */
import { useMemo, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { Divider } from '@/components/display/Divider';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { TagLabel } from '@/components/display/TagLabel';
import { SelectInputComponent } from '@/components/forms/SelectInput';
import { SearchField } from '@/components/headers/SearchField';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { buckets, campaignData, getStatusColor, searchReport, type ReportRow } from '../../logic/campaignReport';
import { readCampaign } from '../../logic/campaigns';
import type { MessagingCampaign } from '../../types';

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
function renderRow({ text, status }: ReportRow) {
  // A recipient may have no status; the empty string just keeps the lookup going, as no tag is
  // drawn then.
  const [background, color] = getStatusColor(status ?? '');
  return (
    <View style={styles.row}>
      <View style={styles.disc}>
        <Icon name="user" size={16} color={Colors.primary} />
      </View>
      <Text numberOfLines={1} style={styles.who}>
        {text}
      </Text>
      {status ? <TagLabel dense text={status} color={color} backgroundColor={background} containerStyle={styles.chip} textStyle={styles.status} /> : null}
    </View>
  );
}

/**
 * Built once, as nothing in it depends on the campaign or the search.
 */
const empty = <EmptyStateView Icon={<EmptySearch width={72} height={72} />} title="No records found" hasPrimaryButton={false} />;

/** Whom a campaign went to, and what became of it at each of them. */
export function CampaignReport({ ref, campaign }: { ref: Ref<SheetRef>; campaign: MessagingCampaign }) {
  // Follows rotation and resizing. The sheet takes the window's height divided by 1.1, so 880
  // gives 800 and leaves a strip of the page visible above.
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  // Holds the value of a bucket, which is what the select field hands back, and not the bucket
  // itself.
  const [bucket, setBucket] = useState<string>('all');
  const { entries, recipients } = readCampaign(campaign);
  // An unknown value falls back to the first bucket. The result is an element of the shared list
  // and no copy, so it does not upset the memo below.
  const chosen = buckets.find(({ value }) => value === bucket) ?? buckets[0];
  // Worked out anew when the status or one of the two arrays changes, but not on each letter
  // typed.
  const all = useMemo(() => campaignData({ entries, recipients }, chosen), [entries, recipients, chosen]);
  // Searches within the chosen status. With Failed chosen, a recipient who was reached is not
  // found, and the status line keeps its count whatever is typed.
  const rows = useMemo(() => searchReport(search, all), [search, all]);
  // A campaign to groups names no recipients of its own.
  const count = entries.length || recipients.length;
  // Unaffected by status and search. One gives Recipient(1); none gives Recipients(0).
  const title = `${count === 1 ? 'Recipient' : 'Recipients'}(${count})`;
  return (
    <Sheet ref={ref} label={title} height={height / 1.1} withHandle={false} header={(close) => <SheetHeader title={title} handleClose={close} />}>
      <View style={styles.head}>
        <View style={styles.search}>
          <SearchField value={search} handleChange={setSearch} placeholder="Search recipients/customers" isSearching={false} />
        </View>
        {entries.length > 0 ? (
          <>
            <Text style={Typography.bodyMediumMedium}>
              Campaign Status: {chosen.label} ({all.length})
            </Text>
            <SelectInputComponent label="Select Campaign Status" options={buckets} hasPlaceholder={false} value={bucket} handleValueChange={setBucket} />
          </>
        ) : null}
      </View>
      <Divider />
      <PagedList
        name="recipients"
        list={{ rows }}
        search={search}
        renderRow={renderRow}
        hasDividers={false}
        empty={empty}
        footer={<View style={styles.end} />}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  search: { flexDirection: 'row' },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8, paddingHorizontal: 16 },
  disc: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16, backgroundColor: Colors.lighterGreen },
  who: { ...Typography.bodyBig, flex: 1 },
  chip: { alignSelf: 'center' },
  status: { textTransform: 'capitalize' },
  end: { height: 24 },
});
