/** The two actions that every area answers. */
export const LOGOUT = 'LOGOUT';
/** The home screen sends it when a shop and a location are known: each area then fetches what it keeps. */
export const INIT_STATE = 'INIT_STATE';
