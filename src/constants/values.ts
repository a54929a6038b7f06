/** The REST layer rejects with this once it has shown the failure, or decided to keep silent. Callers then show nothing of their own. */
export const NETWORK_ERROR_HANDLED = 'NETWORK_ERROR_HANDLED';
/** The caller itself gave the request up. */
export const REQUEST_ABORT_ERROR_HANDLED = 'REQUEST_ABORT_ERROR_UNHANDLED';

/** A second press this soon after the first, or after what the first one did has ended, is the same one, made twice. */
export const DOUBLE_PRESS_MS = 300;

export const ONBOARDING_STATUS_INCOMPLETE = 0;
export const ONBOARDING_STATUS_COMPLETE = 1;
/** Done on this device; the back end has not confirmed it yet. Only the website customisation uses it. */
export const ONBOARDING_STATUS_COMPLETE_LOCAL = 2;

export const STORE_SETUP_STATUS_INCOMPLETE = 0;
export const STORE_SETUP_STATUS_COMPLETE = 1;

/** The most decimals that an abbreviated amount shows. */
export const LARGE_NUMBER_PRECISION = 8;
export const DATE_FORMAT = 'DD/MM/YYYY';

export const SET_ONBOARDING_STATUS_URL = () => 'set/appflags';
export const SET_APP_FLAGS_URL = () => 'set/appflags';
export const COUNTRIES_URL = () => 'country/all';
/** The back end takes the country's name as it stands, spaces included. */
export const STATE_URL = (country: string) => `country/states/${country}`;
export const LOCATION_URL = () => 'locations/users/info';
