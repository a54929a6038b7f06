/*
 * Lists the shop's referrals page by page, under a pinned head with status tabs and a period menu.
 * Both choices are state of this screen and go into the query hook, whose result feeds the list,
 * so changing either one asks for another list. They also decide which sentence the empty list
 * shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { HeadRow, QuickTabs } from '@/components/lists/ListHead';
import { PagedList } from '@/components/lists/PagedList';
import { PeriodMenu } from '@/features/reports/public';
import { Layout, Typography } from '@/theme';
import { useReferrals } from '../api/queries';
import { allTime, currentPeriodLabels } from '../logic/periods';
import type { Referral, ReferralFilters } from '../types';
import { ReferralEmptyList } from './ReferralEmptyList';
import { ReferralHistoryItem } from './ReferralHistoryItem';

/**
 * A tab is known by its index, which also picks its entry in the next array, so the two must keep
 * the same order and length: index 1 is "Pending" here and "pending" there.
 */
const chips = ['All', 'Pending', 'Successful'];
/**
 * The first entry is undefined so that "All" sends no status.
 */
const statuses: ReferralFilters['status'][] = [undefined, 'pending', 'successful'];

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderReferral = (referral: Referral) => <ReferralHistoryItem referral={referral} />;

/** Whom the merchant has brought, the latest first. */
export default function ReferralHistory() {
  const [chip, setChip] = useState(0);
  const [period, setPeriod] = useState(allTime);
  const { from, to, label } = period;
  const status = statuses[chip];
  const referrals = useReferrals({ to, from, status });
  // The empty list speaks of a filter as soon as a status or a day is set. With "All" and "This
  // year" the status is undefined, but `from` holds a day, so the result is true; with "All" and
  // all time it is false.
  return (
    <Screen>
      <Header title="Referral History" left />
      <View style={Layout.screen}>
        <PagedList
          name="referrals"
          list={referrals}
          renderRow={renderReferral}
          loadingMoreText=" Loading more referrals..."
          empty={<ReferralEmptyList isfiltering={Boolean(status ?? from ?? to)} />}
          pinnedHeader={
            <HeadRow
              end={
                <View style={styles.period}>
                  <PeriodMenu
                    hasLeftIcon
                    labels={currentPeriodLabels}
                    label={label}
                    select={setPeriod}
                    disabled={referrals.query.isFetching}
                    labelStyle={styles.label}
                  />
                </View>
              }
            >
              <QuickTabs titles={chips} selected={chip} select={setChip} />
            </HeadRow>
          }
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  period: { paddingLeft: 6, paddingRight: 12 },
  // Beside the tabs a narrow phone has no room for more.
  label: { fontSize: Typography.bodySmall.fontSize },
});
