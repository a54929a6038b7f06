/** Names and values go as they are: whoever passes what a user typed escapes it first. What is not set is left out. */
export const convertToqueryParams = (record: object) =>
  Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');

/** The query of an address. What is not set is left out; null leaves its name alone, the empty text and 0 are values. */
export const queryText = (parameters: object) =>
  Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => (value === null ? encodeURIComponent(name) : `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`))
    .join('&');

/** The same with the names in order: one question has one address, however it was put together. */
export const orderedQueryText = (parameters: object) =>
  queryText(Object.fromEntries(Object.entries(parameters).sort(([one], [other]) => (one < other ? -1 : 1))));

/**
 * The parameters of an address; `false` when it has none or they can't be read. They are decoded as a whole before they are
 * told apart, so an encoded "&" or "=" ends a value.
 */
export function extractUrlParams(address: string): Record<string, string | undefined> | false {
  const query = address.split('?')[1];
  if (query === undefined) return false;
  try {
    return Object.fromEntries(
      decodeURIComponent(query)
        .split('&')
        .map((piece) => {
          const [name = '', value] = piece.split('=');
          return [name, value];
        }),
    );
  } catch {
    return false;
  }
}
