import { pickDocuments } from '@/platform/documents';
import { ShowFlashMessage } from '@/services/feedback';
import { sizeOfBase64 } from '@/utils/base64';
import type { Certificate } from '../types';

interface DocumentPickerOptions {
  multiple?: boolean;
  /** In millions of bytes; it counts with `hasSizeLimit` only. */
  sizeLimitinMB?: number;
  hasSizeLimit?: boolean;
}

const PDF = 'application/pdf';
const [CANCELLED, TOO_LARGE, WRONG_TYPE] = ['CANCELLED', 'INVALID_DOCUMENT_SIZE', 'INVALID_DOCUMENT_TYPE'];

/** Picks PDF documents as the options say. A plain function: it keeps nothing between calls. */
export function UseDocumentPicker({ multiple, sizeLimitinMB = Infinity, hasSizeLimit = false }: DocumentPickerOptions = {}) {
  const check = (files: readonly { size?: number; mime?: string }[]) => {
    if (hasSizeLimit && files.some(({ size = 0 }) => size / 1e6 > sizeLimitinMB)) throw new Error(TOO_LARGE);
    if (files.some(({ mime }) => mime && mime !== PDF)) throw new Error(WRONG_TYPE);
  };

  async function pick(): Promise<Certificate[]> {
    const documents = await pickDocuments(PDF, multiple);
    if (!documents) throw new Error(CANCELLED);
    try {
      // Before anything is read: a file may be larger than the phone's memory.
      check(documents);
      const files = await Promise.all(
        documents.map(async ({ uri, name, mime = PDF, size, read }) => {
          const base64 = await read();
          if (base64 === '') throw new Error('The file is empty');
          // Storage services give 0 for a size that they don't know.
          return { uri, filename: name, mime, base64, size: size || sizeOfBase64(base64) };
        }),
      );
      check(files);
      return files;
    } finally {
      for (const { forget } of documents) forget();
    }
  }

  /** Gives the documents in the order in which they were picked; or nothing, when it has said why. */
  async function launch(): Promise<Certificate[] | undefined> {
    try {
      return await pick();
    } catch (failure) {
      const { code, message } = failure as { code?: string; message?: string };
      const reason = code ?? message ?? '';
      if (reason === CANCELLED) ShowFlashMessage({ message: 'file upload cancelled', type: 'success' });
      else if (reason === 'ERR_PICKING_IN_PROGRESS')
        ShowFlashMessage({ message: 'multiple pickers were opened, only the last will be considered', type: 'warning' });
      else {
        const texts: Record<string, string | undefined> = { [TOO_LARGE]: `file size is more than ${sizeLimitinMB} MB`, [WRONG_TYPE]: 'invalid document type' };
        ShowFlashMessage({ message: texts[reason] ?? 'file upload failed', type: 'danger', icon: 'danger' });
      }
      return undefined;
    }
  }
  return { launch };
}
