export { saveIdToken } from './state/actions';
export { getAuth, getAuthToken } from './state/selectors';
