/** The parameters of an address by which whoever reads it could act for the user. */
const SECRETS = /([?&#](?:\w*token|code|signature)=)[^&#\s"'<>]*/gi;

/** The text without the secrets of the addresses in it: for reports and statistics, which leave the phone. */
export const hideSecrets = (text: string): string => text.replace(SECRETS, '$1…');
