/** A phone has all of the app's code from the start. */
export const fetchCode = <Code>(fetch: () => Promise<Code>, _tell: () => void): Promise<Code> => fetch();

export const whenAtHand = (_code: Promise<void>, go: () => void) => go();
