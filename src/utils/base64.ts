/** How many bytes a content has that is written as base64. */
export const sizeOfBase64 = (content: string) => Math.floor((content.trimEnd().replace(/=+$/, '').length * 3) / 4);
