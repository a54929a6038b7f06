/** A document as the phone's own picker hands it over. */
export interface PickedDocument {
  uri: string;
  name: string;
  mime?: string;
  /** In bytes, where the phone knows it. */
  size?: number;
  /** The content, as base64 text. */
  read: () => Promise<string>;
  /** Removes the copy that was made for the app. */
  forget: () => void;
}

/** Lets the user pick documents of one type; gives nothing when they back out. */
export async function pickDocuments(type: string, multiple = false): Promise<PickedDocument[] | undefined> {
  // Only a build with their native parts can load them.
  const [{ getDocumentAsync }, { File }] = await Promise.all([import('expo-document-picker'), import('expo-file-system')]);
  const { assets } = await getDocumentAsync({ type, multiple });
  return assets?.map(({ uri, name, mimeType, size }) => {
    const file = new File(uri);
    return { uri, name, mime: mimeType, size, read: () => file.base64(), forget: () => file.delete() };
  });
}
