/** The page's own origin: its host name tells the sandbox which world is meant. */
export const pageOrigin = (): string | undefined => window.location.origin;
