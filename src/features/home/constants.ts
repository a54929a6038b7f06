/**
 * Gives a fixed relative path, without a leading slash, for broadcasting authorisation.
 */
export const AUTHORIZE_CHANNEL_URL = () => 'broadcasting/auth';
