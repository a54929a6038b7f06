import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { Text } from '@/components/text/Text';
import { refreshFigures } from '@/state/global/refreshFigures';
import { Colors, Layout, Typography } from '@/theme';
import { useToday } from '@/utils/hooks';
import { customersDataset, productsDataset, salesDataset, type AnalyticsTab, type DatasetEntry } from '../constants';
import { currentPeriodLabels, getPeriodString, periodOf, type Period } from '../logic/periods';
import { PeriodMenu } from '../periods/PeriodMenu';
import { AnalyticsItem } from './AnalyticsItem';

const tabs = [{ title: 'Sales' }, { title: 'Products' }, { title: 'Customers' }];
const datasets = [salesDataset, productsDataset, customersDataset];

/** The shop's figures for a period. */
export default function MainAnalytics() {
  const { bottom } = useSafeAreaInsets();
  const [activeTab, setActiveTab] = useState<AnalyticsTab>(0);
  const [label, setLabel] = useState('This Week');
  // The same label means other days in the morning.
  useToday();
  const requested = periodOf(label);
  const handleCurrentPeriodSelect = (period: Period) => setLabel(period.label);
  /** The one that the back end has counted. */
  const [shown, setShown] = useState<Period>(requested);
  const handleCurrentFetchedPeriod = useCallback(
    (to: string | undefined, from: string | undefined, label: string) =>
      setShown((before) => (before.to === to && before.from === from && before.label === label ? before : { from, to, label })),
    [],
  );

  const entries = datasets[activeTab] ?? [];
  const itemOf = ({ dataset, chartType }: DatasetEntry) => (
    <AnalyticsItem
      key={`${activeTab} ${dataset} ${chartType}`}
      {...requested}
      dataset={dataset}
      chartType={chartType}
      activeTab={activeTab}
      handleCurrentFetchedPeriod={handleCurrentFetchedPeriod}
    />
  );
  return (
    <Screen>
      <Header title="Analytics" left />
      <TabHeader tabEntries={tabs} currentTabIndex={activeTab} handleTabChange={(index) => setActiveTab(index as AnalyticsTab)} containerStyle={styles.tabs} />
      <ScrollView
        style={styles.page}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={refreshFigures} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        <Text role="heading" style={styles.heading}>
          Overview
        </Text>
        <View style={[Layout.rowSpacedNoFlex, styles.period]}>
          <Text style={styles.dates}>{getPeriodString(shown.from, shown.to)}</Text>
          <PeriodMenu labels={currentPeriodLabels} label={shown.label} select={handleCurrentPeriodSelect} />
        </View>
        <View style={styles.cards}>{entries.filter(({ chartType }) => chartType === 'card').map(itemOf)}</View>
        <View style={styles.charts}>{entries.filter(({ chartType }) => chartType !== 'card').map(itemOf)}</View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 0 },
  page: { flex: 1, backgroundColor: Colors.white },
  heading: { ...Typography.header2, paddingHorizontal: 16, paddingTop: 16 },
  period: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  dates: { ...Typography.bodyMedium, color: Colors.textGrey },
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
  charts: { gap: 16, paddingTop: 12 },
});
