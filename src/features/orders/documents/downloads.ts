import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { download, shareFile, type LocalFile } from '@/platform/files';
import { trackEvent } from '@/services/analytics';
import { session } from '@/services/session';
import { copyToClipboard } from '@/services/sharing';
import { DOCUMENT_TYPE_INVOICE } from '../constants';

/** Attempts after the first one. */
const RETRIES = 4;

/** The back end's own PDF, which only the session's token opens. After a sign-out nothing more comes of it. */
async function fetchPdf(url: string, kind: string): Promise<LocalFile> {
  const { idToken } = session().read();
  const file = await download(url, `${Date.now()}-${kind}.pdf`, { Authorization: `Bearer ${idToken ?? ''}` });
  return session().read().idToken === idToken ? file : new Promise<never>(() => {});
}

export const downloadInvoiceAPI = (url: string, documentType: number) => fetchPdf(url, documentType === DOCUMENT_TYPE_INVOICE ? 'invoice' : 'receipt');
export const downloadShippingSlipAPI = (url: string) => fetchPdf(url, 'order-shipping-slip');

/** An error may hold the whole request, its token too. */
const plainly = (error: unknown) => {
  const { message, code, status } = (error ?? {}) as Record<string, unknown>;
  return JSON.stringify({ message, code, status });
};

interface SharedDocument {
  fetch: () => Promise<LocalFile>;
  /** Of the share sheet. */
  title: string;
  event: string;
}

/** Fetches a document and offers it to other apps, several times if need be. Those that fail at the same time share one count of retries. */
function documentSharer(failedEvent: string) {
  let retries = 0;
  return async function share(document: SharedDocument): Promise<LocalFile> {
    try {
      const file = await document.fetch();
      await shareFile(file, document.title, 'application/pdf');
      void trackEvent(document.event, undefined, ['mixpanel', 'customer_io', 'appsflyer', 'uxcam']);
      retries = 0;
      return file;
    } catch (error) {
      void trackEvent(failedEvent, { error: plainly(error) }, ['mixpanel', 'customer_io', 'appsflyer']);
      if (retries < RETRIES) {
        retries += 1;
        return share(document);
      }
      retries = 0;
      throw error;
    }
  };
}

const shareInvoice = documentSharer(AnalyticsConstants.ZAVLO_INVOICE_RECEIPT_SHARE_ERROR);
const shareSlip = documentSharer(AnalyticsConstants.ZAVLO_SHIPPING_SLIP_SHARE_ERROR);

/** Without its address a document can't be had, however often it is asked for. */
const missing = () => Promise.reject(new Error('The order has no such document'));

/** Ends when the share sheet has closed; rejects when the document could not be had. */
export function downloadInvoiceAsync(url: string | null | undefined, documentType: number): Promise<LocalFile> {
  const isInvoice = documentType === DOCUMENT_TYPE_INVOICE;
  return url
    ? shareInvoice({
        fetch: () => downloadInvoiceAPI(url, documentType),
        title: `Order ${isInvoice ? 'Invoice' : 'Receipt'}`,
        event: isInvoice ? AnalyticsConstants.ZAVLO_INVOICE_SHARE : AnalyticsConstants.ZAVLO_RECEIPT_SHARE,
      })
    : missing();
}

/** As `downloadInvoiceAsync`. */
export const downloadShippingSlipAsync = (url: string | null | undefined): Promise<LocalFile> =>
  url
    ? shareSlip({
        fetch: () => downloadShippingSlipAPI(url),
        title: 'Order Shipping Slip',
        event: AnalyticsConstants.ZAVLO_SHIPPING_SLIP,
      })
    : missing();

export const copyShippingAddress = (address: string) => {
  void copyToClipboard(address, 'Address copied successfully');
};
