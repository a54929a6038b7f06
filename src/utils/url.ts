/** Names and values go as they are: whoever passes what a user typed escapes it first. */
export const convertToqueryParams = (record: object) => Object.entries(record).map(([name, value]) => `${name}=${value}`).join('&');

/**
 * The parameters of an address; `false` when it has none or they can't be read. They are decoded as a whole before they are
 * told apart, so an encoded "&" or "=" ends a value.
 */
export function extractUrlParams(address: string): Record<string, string | undefined> | false {
  const query = address.split('?')[1];
  if (query === undefined) return false;
  try {
    return Object.fromEntries(decodeURIComponent(query).split('&').map((piece) => {
      const [name = '', value] = piece.split('=');
      return [name, value];
    }));
  } catch {
    return false;
  }
}
