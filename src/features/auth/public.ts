export { expiryAfter } from './logic/expiryAfter';
export { onLoginSuccess } from './logic/onLoginSuccess';
export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken } from './state/selectors';
