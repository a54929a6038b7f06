/** Not every browser has a share sheet. */
export async function share(text: string): Promise<boolean> {
  if (!('share' in navigator)) return false;
  try {
    await navigator.share({ text });
  } catch (error) {
    // Closing the sheet without a choice is a failure only here.
    if ((error as Error).name !== 'AbortError') throw error;
  }
  return true;
}
