export { GoogleLogo } from './google/GoogleLogo';
export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken, mayManage } from './state/selectors';
