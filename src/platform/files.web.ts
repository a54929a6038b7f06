import type { LocalFile } from './files';
import { NO_FILE } from './fileStart';

export async function download(url: string, name: string, headers?: Record<string, string>): Promise<LocalFile> {
  const response = await fetch(url, { headers });
  const content = await response.blob();
  if (!response.ok) throw Object.assign(new Error('The file could not be had'), { status: response.status });
  if (NO_FILE.test(await content.slice(0, 16).text())) throw new Error('The answer is no file');
  return { uri: URL.createObjectURL(content), name };
}

/** A browser keeps files in its own folder for downloads, whatever they are for. */
async function keep({ uri, name }: LocalFile): Promise<void> {
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}

export { keep as savePicture, keep as shareFile };
