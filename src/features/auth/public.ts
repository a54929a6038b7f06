export { GoogleLogo } from './google/GoogleLogo';
export { useIsOwner, useOwnersPage } from './owner';
export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken, isOwner, mayManage } from './state/selectors';
