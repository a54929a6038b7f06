/** A computer can't knock. */
export function mediumImpact(): void {}
