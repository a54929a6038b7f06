import { returnAddress } from './authSession';
import { env } from './env';

/** The sandbox knows everybody. */
export const googleClient = () => ({ id: env.WEB_CLIENT_ID || 'sandbox', comesBackTo: returnAddress() });
