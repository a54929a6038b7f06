/** A phone has all of the app's code from the start. */
export const fetchCode = <Code>(fetch: () => Promise<Code>, _tell: () => void): Promise<Code> => fetch();
