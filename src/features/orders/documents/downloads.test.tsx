/*
 * Runs the real download functions against a mocked `@/platform/files` and watches three things:
 * what is fetched, what is offered to the share sheet, and which events are tracked. By default
 * each download succeeds at once; single tests make it fail or hold it back.
 */
import { download, shareFile } from '@/platform/files';
import { dispatch, events, outside, signOut } from '@/testing';
import { saveIdToken } from '@/features/auth/public';
import { DOCUMENT_TYPE_INVOICE, DOCUMENT_TYPE_RECEIPT } from '../constants';
import { downloadInvoiceAsync, downloadShippingSlipAsync } from './downloads';

jest.mock('@/platform/files');
const fetchFile = jest.mocked(download);
const offer = jest.mocked(shareFile);

const address = 'https://api.example/orders/7/invoice';
/**
 * Carries the token deep inside, as a failed request may, so a report that wrote out the whole
 * error would show it.
 */
const refused = Object.assign(new Error('The file could not be had'), { status: 500, request: { headers: { Authorization: 'Bearer TOKEN' } } });
/**
 * One event goes to several services; counting a single service gives one name for each event.
 */
const names = () =>
  events()
    .filter(([service]) => service === 'mixpanel')
    .map(([, event]) => event);

beforeEach(() => {
  // The reset also drops what an earlier test made the mock do, so the default has to be set again
  // each time.
  fetchFile.mockReset().mockImplementation(async (_, name) => ({ uri: `file:///${name}`, name }));
  offer.mockReset().mockResolvedValue();
});

test.each([
  ['an invoice', () => downloadInvoiceAsync(address, DOCUMENT_TYPE_INVOICE), /^\d+-invoice\.pdf$/, 'Order Invoice', 'zavlo_invoice_share'],
  ['a receipt', () => downloadInvoiceAsync(address, DOCUMENT_TYPE_RECEIPT), /^\d+-receipt\.pdf$/, 'Order Receipt', 'zavlo_receipt_share'],
  ['a shipping slip', () => downloadShippingSlipAsync(address), /^\d+-order-shipping-slip\.pdf$/, 'Order Shipping Slip', 'ZAVLO_SHIPPING_SLIP'],
])('%s is fetched with the token alone and offered under its name', async (_, share, name, title, event) => {
  await share();
  expect(fetchFile).toHaveBeenCalledWith(address, expect.stringMatching(name), { Authorization: 'Bearer TOKEN' });
  expect(offer).toHaveBeenCalledWith(expect.objectContaining({ name: expect.stringMatching(name) }), title, 'application/pdf');
  expect(names()).toEqual([event]);
});

test('five attempts, and the next call starts afresh; no report holds the token', async () => {
  fetchFile.mockRejectedValue(refused);
  await expect(downloadInvoiceAsync(address, DOCUMENT_TYPE_INVOICE)).rejects.toBe(refused);
  await expect(downloadInvoiceAsync(address, DOCUMENT_TYPE_INVOICE)).rejects.toBe(refused);
  // Each call makes one attempt and four retries, and two calls make ten. Had the count not gone
  // back to zero, the second call would stop after one attempt, giving six.
  expect(names()).toEqual(Array(10).fill('zavlo_invoice_receipt_share_error'));
  expect(JSON.stringify(outside.calls)).toContain('500');
  expect(JSON.stringify(outside.calls)).not.toContain('TOKEN');
  expect(offer).not.toHaveBeenCalled();
});

test('a document without an address fails at once', async () => {
  await expect(downloadShippingSlipAsync(null)).rejects.toThrow();
  expect(fetchFile).not.toHaveBeenCalled();
});

test('what comes after a sign-out is offered to nobody', async () => {
  let come = () => {};
  // Keeps the download open until `come` is called, so that the session can change in between.
  fetchFile.mockReturnValue(
    new Promise((resolve) => {
      come = () => resolve({ uri: 'file:///1.pdf', name: '1.pdf' });
    }),
  );
  // Not awaited, since this promise never settles once the token has changed.
  void downloadInvoiceAsync(address, DOCUMENT_TYPE_INVOICE);
  signOut();
  // Somebody else is signed in by now: a token is there, but not the one the download began with.
  dispatch(saveIdToken('OTHER', new Date('2099-01-01')));
  come();
  // Lets the waiting promise steps run first; without it the check below would pass before
  // anything could be offered.
  await new Promise(setImmediate);
  expect(offer).not.toHaveBeenCalled();
});
