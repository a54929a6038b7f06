export { externalAPIResource, internalAPIResource } from './apiResource';
export { handleRequestError } from './failures';
export { fieldErrors, handleClientError, handleError } from './present';
export { problemOf, sendChange, tellProblem, type Problem } from './problem';
export { Request } from './request';
export { handleSessionExpired, revokeGoogleAccess } from './sessionExpiry';
export type { ApiClient, ApiErrorResponse, RequestAnswer, RequestOptions } from './types';
