export { GoogleLogo } from './google/GoogleLogo';
export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken, isOwner, mayManage } from './state/selectors';
