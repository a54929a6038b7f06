import { getDocumentAsync } from 'expo-document-picker';
import type { PickedDocument } from './documents';
import { contentOf } from './photos.web';

export async function pickDocuments(type: string, multiple = false): Promise<PickedDocument[] | undefined> {
  const { assets } = await getDocumentAsync({ type, multiple, base64: false });
  return assets?.map(({ uri, name, mimeType, size, file }) => ({
    uri,
    name,
    mime: mimeType,
    size,
    read: () => contentOf(file!),
    forget: () => URL.revokeObjectURL(uri),
  }));
}
