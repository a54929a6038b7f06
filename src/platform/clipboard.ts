import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the system's clipboard; rejects when that fails. */
export async function copy(text: string): Promise<void> {
  await setStringAsync(text);
}
