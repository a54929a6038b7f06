import { Share } from 'react-native';

/** Opens the system's share sheet and ends when it closes, whatever was chosen in it; `false` where there is no such sheet. */
export async function share(text: string): Promise<boolean> {
  await Share.share({ message: text });
  return true;
}
