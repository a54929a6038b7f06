import type { ReactElement } from 'react';
import { lazy } from '@/navigation/core/lazy';
import type { LatestListProps } from './LatestRows';

/**
 * A list of any length that opens at its end, where the newest stands, and keeps to it as more comes. A merchant who has scrolled up stays there.
 *
 *   <LatestList rows={messages} keyOf={({ id }) => id} renderRow={renderMessage} />
 */
export const LatestList = lazy(async () => ({ default: (await import('./longLists')).LatestRows })) as <Row>(props: LatestListProps<Row>) => ReactElement;
