/** The four steps, and the page that follows once the account exists. */
export type Place = 1 | 2 | 3 | 4 | 'created';

/**
 * Where going back leads, null being out of the registration. From the password it leads past the code, which is used up: going on
 * from the details sends a new one. An account that exists can't be gone back from.
 */
export const placeBefore: Record<Place, Place | null> = { 1: null, 2: 1, 3: 2, 4: 2, created: 'created' };

const steps: Place[] = [1, 2, 3, 4];

/** The step that a route parameter names, which comes as a text from a link; the first when it names none. */
export const readStep = (given: unknown): Place => steps.find((step) => step === Number(given)) ?? 1;
