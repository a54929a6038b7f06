import { useMutation } from '@tanstack/react-query';
import { handleError, internalAPIResource } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { resolveStats, setCurrentLocation } from '@/state/global/actions';
import type { Location } from '@/state/global/types';

export const SWITCH_LOCATION_API_URL = (id: number) => `locations/${id}/switch`;

export const switchLocation = ({ id }: Location): Promise<unknown> => internalAPIResource().patch(SWITCH_LOCATION_API_URL(id));

/**
 * Makes a location the one that the user works in. Quick switches are sent one after the other, so that the app and the back end
 * both end on the last one that was accepted.
 */
export function useSwitchLocation(handleSwitched: () => void) {
  return useMutation({
    mutationKey: ['switch_location_mutation'],
    mutationFn: switchLocation,
    scope: { id: 'switch_location' },
    onSuccess: (_answer, location) => {
      dispatch(setCurrentLocation(location));
      handleSwitched();
      dispatch(resolveStats());
    },
    onError: (error) => {
      handleError(error);
    },
  });
}
