import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { NO_FILE } from './fileStart';

/** A file that the app has fetched. */
export interface LocalFile {
  uri: string;
  name: string;
}

/** Fetches a file into the app's document folder, under this name. Rejects for an error or a page in its place. */
export async function download(url: string, name: string, headers?: Record<string, string>): Promise<LocalFile> {
  const file = await File.downloadFileAsync(url, new File(Paths.document, name), { headers, idempotent: true });
  const handle = file.open();
  const start = String.fromCharCode(...handle.readBytes(16));
  handle.close();
  if (NO_FILE.test(start)) {
    file.delete();
    throw new Error('The answer is no file');
  }
  return { uri: file.uri, name };
}

/** Offers a file to the phone's other apps and ends when the share sheet closes, whatever was chosen in it. */
export const shareFile = ({ uri }: LocalFile, title: string, mimeType: string): Promise<void> => shareAsync(uri, { dialogTitle: title, mimeType });

/** Puts a picture among the phone's own, into the album with this name. Asks for leave first; without it, this rejects. */
export async function savePicture({ uri }: LocalFile, album: string): Promise<void> {
  // Only a build with the library's native part can load it.
  const { Album, Asset, requestPermissionsAsync } = await import('expo-media-library');
  await requestPermissionsAsync(true);
  const known = await Album.get(album);
  if (known) await Asset.create(uri, known);
  else await Album.create(album, [uri]);
}
