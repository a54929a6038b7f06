/** A computer can't buzz. */
export function mediumImpact(): void {}
