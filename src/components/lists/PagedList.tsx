import type { ReactElement } from 'react';
import { lazy } from '@/navigation/core/lazy';
import type { PagedListProps } from './RowList';

/**
 * A list of any length, in each of its states. What several screens share would load at the start of the app; this loads with the
 * first list that is shown.
 */
export const PagedList = lazy(async () => ({ default: (await import('./longLists')).RowList })) as <Row extends { id: number | string }>(
  props: PagedListProps<Row>,
) => ReactElement;
