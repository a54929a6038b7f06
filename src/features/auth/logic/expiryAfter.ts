/** The instant at which a session ends that lasts this long from now. Without a length it can't be read, and so counts as over. */
export const expiryAfter = (seconds: number | undefined) => new Date(Date.now() + Number(seconds) * 1000);
