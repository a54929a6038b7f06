/** Registers what this area does in the background. */
export function* transactionsWorker() {}
