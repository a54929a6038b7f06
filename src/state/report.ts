/** A fault that the app survives: told to its developers, never to its user. */
export const reportFault = (error: unknown): void => { console.error(error); };
