import { DOCUMENT_TYPE_INVOICE } from '@/features/orders/constants';
import { loadDocuments } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import type { StoreInfo } from '@/state/settings/types';
import { textOf } from '@/utils/answer';
import { drawingItself } from './pageScript';

const LOGO_LIMIT_MS = 3000;

/** A picture as an address that holds all of it; empty for one that can't be had in time. */
async function wholePicture(address: string): Promise<string> {
  if (!address) return '';
  const late = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('Took too long')), LOGO_LIMIT_MS);
  });
  const load = async () => {
    const response = await fetch(address);
    if (!response.ok) throw new Error('There is no such picture');
    let content = '';
    for (const byte of new Uint8Array(await response.arrayBuffer())) content += String.fromCharCode(byte);
    return `data:${response.headers.get('Content-Type') ?? 'image/png'};base64,${btoa(content)}`;
  };
  return Promise.race([load(), late]).catch(() => '');
}

/** The invoice of an order as a page that makes a picture of itself. */
export async function invoicePage(store: StoreInfo, order: OrderRecord): Promise<string> {
  const [{ generateInvoiceReceiptHtml }, logo] = await Promise.all([loadDocuments(), wholePicture(textOf(store.image_path) + textOf(store.logo))]);
  return drawingItself(generateInvoiceReceiptHtml({ ...store, image_path: '', logo }, order, DOCUMENT_TYPE_INVOICE, true));
}
