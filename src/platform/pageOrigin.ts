/** Where the app itself comes from: only a browser has such an address. */
export const pageOrigin = (): string | undefined => undefined;
