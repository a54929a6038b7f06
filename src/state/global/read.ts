import { idOf, isRecord, reader, recordsOf, textOf, textsOf } from '@/utils/answer';
import { amountOf, hasAmount } from '@/utils/money';
import type { HomeStats, Location } from './types';

const read = reader((location) => ({ ...location, id: idOf(location.id), name: textOf(location.name), ...textsOf(location, ['address']) }));

/** One without an id doesn't count: every request that depends on the location names it. */
export function readLocation(record: unknown): Location | null {
  const location = read(record);
  return location.id === undefined ? null : (location as Location);
}
export const readLocations = (list: unknown) =>
  recordsOf(list)
    .map(readLocation)
    .filter((location) => location !== null);

/** The figures of each period; what is not a group of figures is left out. */
export const readStats = reader((stats): HomeStats =>
  Object.fromEntries(
    Object.entries(stats).flatMap(([name, figures]) =>
      isRecord(figures)
        ? [[name, Object.fromEntries(Object.entries(figures).map(([period, figure]) => [period, hasAmount(figure) ? amountOf(figure) : undefined]))]]
        : [],
    ),
  ),
);
