import { memo, useEffect } from 'react';
import { isRecord } from '@/utils/answer';
import { useAnalyticsDataset } from '../api/queries';
import { PRODUCTS_TAB, type AnalyticsTab, type DatasetEntry } from '../constants';
import { readSummary } from '../logic/readDataset';
import { Barchart } from './bars/Barchart';
import { AnalyticsSalesChannelCard } from './channels/AnalyticsSalesChannelCard';
import { OverviewCard } from './OverviewCard';
import { PerformanceListCard } from './PerformanceListCard';
import { Placeholder } from './Placeholder';

interface AnalyticsItemProps extends DatasetEntry {
  activeTab: AnalyticsTab;
  from?: string;
  to?: string;
  label: string;
  /** Hears which period the back end has counted: nothing while its answer is still to come. */
  handleCurrentFetchedPeriod: (to: string | undefined, from: string | undefined, label: string) => void;
}

/** One report. What the back end leaves out of it is not drawn, and takes nothing else along. */
export const AnalyticsItem = memo(({ activeTab, from, to, label, dataset, chartType, handleCurrentFetchedPeriod }: AnalyticsItemProps) => {
  const { report, isLoading, name } = useAnalyticsDataset(activeTab, dataset, { from, to, label });
  const range = report?.range;
  useEffect(() => handleCurrentFetchedPeriod(range?.to, range?.from, label), [handleCurrentFetchedPeriod, range, label]);

  if (isLoading) return <Placeholder chartType={chartType} />;
  const data: unknown = report?.data;
  const chart = isRecord(data) ? data.chart : undefined;
  // Another period begins afresh: what was switched on for one is off for the next.
  if (chartType === 'barchart') return <Barchart key={name} sectionTitle={readSummary(data).title} chart={chart} />;
  if (chartType === 'piechart') return <AnalyticsSalesChannelCard key={name} chart={chart} />;
  if (chartType === 'tablelist') return <PerformanceListCard feature={activeTab === PRODUCTS_TAB ? 'product' : 'customer'} data={data} />;
  return <OverviewCard dataset={dataset} data={data} />;
});
