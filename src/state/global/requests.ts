/*
 * Names the back end's paths for the global area and what they answer. The workers call these
 * through `ask`, which supplies the signal that gives a request up when its run ends.
 */
import { COUNTRIES_URL, LOCATION_URL, STATE_URL } from '@/constants/values';
import { internalAPIResource } from '@/services/rest';
import type { Location } from './types';

/**
 * Either field may be absent; the worker reads both with care before it stores or uses them.
 */
interface LocationsAnswer {
  data: { assigned_locations?: Location[]; logged_in_location?: Location };
}

/**
 * Takes no signal, since it is a change: sign-out ends the waiting, not the request.
 */
export const savePushToken = (token: string) => internalAPIResource().post<{ user?: unknown }>('setpushtoken', { push_token: token });
/**
 * `stats` is unknown on purpose: the worker stores it only if it holds at least one group of
 * figures.
 */
export const fetchStats = (locationId: Location['id'], signal: AbortSignal) =>
  internalAPIResource().get<{ stats?: unknown }>(`stats/home?location_id=${locationId}`, { signal });
export const fetchLocations = (signal: AbortSignal) => internalAPIResource().get<LocationsAnswer>(LOCATION_URL(), { signal });
export const fetchCountries = (signal: AbortSignal) => internalAPIResource().get<{ name: string }[]>(COUNTRIES_URL(), { signal });
export const fetchStates = (country: string, signal: AbortSignal) => internalAPIResource().get<string[]>(STATE_URL(country), { signal });
