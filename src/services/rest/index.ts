export { externalAPIResource, internalAPIResource } from './apiResource';
export { sendChange, watchChanges, whenAnswerLost } from './change';
export { handleRequestError } from './failures';
export { alertProblem, handleClientError, handleError, reasonOf, tellProblem, withReason } from './present';
export { fieldErrors, neededFirst, NotSent, problemOf, type Problem } from './problem';
export { Request } from './request';
export { handleSessionExpired, signOut, watchSession } from './sessionExpiry';
export type { ApiErrorResponse, RequestAnswer, RequestOptions } from './types';
