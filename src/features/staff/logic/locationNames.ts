import type { Location } from '@/state/global/types';

/** The locations in the order in which they were chosen, each name with a comma after it. One that the store doesn't have any more is left out. */
export const getSelectedLocationValue = (locations: readonly Location[], ids: Iterable<number>): string =>
  [...ids]
    .map((id) => locations.find((location) => location.id === id))
    .map((location) => (location ? `${location.name}, ` : ''))
    .join('');
