/** The parameters of an address by which whoever reads it could act for the user. */
const SECRETS = /([?&#](?:\w*token|code|signature)=)[^&#\s"'<>]*/gi;
const EMAIL_ADDRESSES = /[\w.+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi;

/** The text without e-mail addresses, and without the secrets of the addresses in it: for reports and statistics, which leave the phone. */
export const hideSecrets = (text: string): string => text.replace(SECRETS, '$1…').replace(EMAIL_ADDRESSES, '…');

/** The same for every text in a value. */
export function hideSecretsIn(value: unknown): unknown {
  if (typeof value === 'string') return hideSecrets(value);
  if (Array.isArray(value)) return value.map(hideSecretsIn);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, hideSecretsIn(field)]));
}
