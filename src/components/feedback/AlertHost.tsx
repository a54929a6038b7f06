/** Stands here until the alerts are drawn. */
export const AlertHost = () => null;
