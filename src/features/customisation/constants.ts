/**
 * Gives the requests of this feature their relative paths on the back end; each function takes
 * nothing and returns a fixed text.
 */
export const GET_THEME_COLORS_URL = () => 'customize/colors';
export const GET_CUSTOMIZATION_CONFIG_URL = () => 'customize/layout';
export const UPLOAD_STORE_BANNER_URL = () => 'customize/uploadbanner';
export const UPLOAD_FAVICON_URL = () => 'customize/uploadasset';
export const UPDATE_STORE_CONFIG_URL = () => 'customize/save';
export const CHANGE_STORE_THEME_URL = () => 'customize/theme';
