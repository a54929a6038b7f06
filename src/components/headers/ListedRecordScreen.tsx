import type { ReactNode } from 'react';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useRecordId } from '@/navigation/core/useRecordId';
import type { ListState } from '@/services/usePagedQuery';
import { idOf } from '@/utils/answer';
import { RecordScreen, type RecordTexts } from './RecordScreen';

interface ListedRecordScreenProps<Row> {
  /** While it loads. */
  title: string;
  list: Pick<ListState<Row>, 'rows' | 'isLoading' | 'failed'>;
  texts: RecordTexts;
  children: (record: Row) => ReactNode;
}

/**
 * The page of one record of a list that the app holds whole, by the `id` that it was opened with:
 *
 *   <ListedRecordScreen title="Edit Tax" list={useTaxTypes()} texts={texts}>{(taxType) => <TaxTypeForm taxType={taxType} />}</ListedRecordScreen>
 *
 * It closes once the list no longer holds the record; opened without an id, at once and without a word.
 */
export function ListedRecordScreen<Row extends { id: number }>({ list: { rows, isLoading = false, failed }, ...screen }: ListedRecordScreenProps<Row>) {
  const id = useRecordId();
  const isUnnamed = id === undefined;
  useLeaveWhen(isUnnamed);
  const record = rows.find((row) => idOf(row.id) === id);
  const hasFailed = failed === 'load';
  const query = { data: record, isEnabled: record !== undefined || hasFailed, isFetching: isLoading || isUnnamed, isError: hasFailed, error: null };
  return <RecordScreen {...screen} query={query} record={record} hasOwnPage />;
}
