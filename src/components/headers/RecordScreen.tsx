import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { useLeaveWithoutRecord } from '@/navigation/core/useLeaveWithoutRecord';
import type { LoadState } from '@/services/usePagedQuery';
import { Layout } from '@/theme';
import { Header, type HeaderProps } from './Header';
import { Screen } from './Screen';

export interface RecordTexts {
  /** As in "Fetching customer...". */
  loading: string;
  /** As in "Customer no longer exists". */
  gone: string;
  /** For every other failure, a missing connection among them. */
  failed: string;
}

interface RecordScreenProps<Record> extends Omit<HeaderProps, 'left'> {
  /** The query that loads the record. Switched off, for want of an id, it counts as a record that is gone. */
  query: LoadState;
  record: Record | undefined;
  texts: RecordTexts;
  /** Takes a record that somebody else deleted from the lists that still show it. */
  handleGone?: () => void;
  /** Where to go without a record; back, unless the screen ends a flow. */
  leave?: () => void;
  /** What follows the loading is a page of its own, as a form is with its header. */
  hasOwnPage?: boolean;
  children: (record: Record) => ReactNode;
}

/**
 * The page of one record: its header with the way back, a spinner while it loads, and the end of the screen, with a word, when there is
 * nothing to show. A record that is shown stays when its refresh fails.
 *
 *   const query = useTax(id);
 *   <RecordScreen title="Tax" query={query} record={query.data?.tax} texts={texts} handleGone={() => forgetDeletedTax(id)}>
 *     {(tax) => <TaxDetails tax={tax} />}
 *   </RecordScreen>
 */
export function RecordScreen<Record extends object>({
  query,
  record,
  texts,
  handleGone,
  leave,
  hasOwnPage = false,
  children,
  ...header
}: RecordScreenProps<Record>) {
  useLeaveWithoutRecord(query, texts, handleGone, leave);
  if (record && hasOwnPage) return children(record);
  return (
    <Screen>
      <Header {...header} left right />
      <View style={Layout.screen}>{record ? children(record) : <ActivityIndicatorInternal isVisible loadingText={texts.loading} />}</View>
    </Screen>
  );
}
