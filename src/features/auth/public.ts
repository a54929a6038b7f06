export { GoogleLogo } from './google/GoogleLogo';
export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken, mayManage } from './state/selectors';
export { EntryPage, useTopRoom } from './layout/EntryPage';
export { SignupHeader } from './layout/SignupHeader';
export { ResultPage } from './layout/ResultPage';
