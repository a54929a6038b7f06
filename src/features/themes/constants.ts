/**
 * Builds the paths for the requests about themes. Each is a function, even without an id, so
 * callers use them alike: SINGLE_THEME_URL(12) gives "/themes/marketplace/12", the theme on offer,
 * and MY_SINGLE_THEME_URL(12) gives "/themes/12/view", the shop's own.
 */
type Id = number | string;

export const THEMES_URL = () => '/themes/marketplace';
export const SINGLE_THEME_URL = (id: Id) => `/themes/marketplace/${id}`;
export const PURCHASE_THEME_URL = (id: Id) => `themes/marketplace/${id}/purchase`;
export const PURCHASE_THEME_WITH_COUPON_URL = (id: Id) => `themes/marketplace/${id}/coupon`;

export const MY_THEMES_URL = () => '/themes';
export const MY_SINGLE_THEME_URL = (id: Id) => `/themes/${id}/view`;
export const ACTIVATE_THEME_URL = (id: Id) => `/themes/${id}/activate`;
export const INSTALL_THEME_URL = (id: Id) => `/themes/${id}/install`;

export const OPT_IN_URL = () => '/themes/opt-in';
export const OPT_OUT_URL = () => '/themes/opt-out';
export const MIGRATE_THEME_URL = () => 'themes/setup-store';
