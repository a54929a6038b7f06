/** Only pages of a safe origin have a clipboard, and the browser may refuse it. */
export async function copy(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
}
