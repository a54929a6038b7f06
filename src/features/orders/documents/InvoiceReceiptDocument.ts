/*
 * Builds the page of an invoice or receipt as one string. The order goes through `readOrder`
 * first, and the functions for header, addresses, goods, notes and payments each turn their share
 * of it into `Markup`. These pieces nest in the `html` template, which escapes plain strings but
 * takes `Markup` as it is, and draws nothing for a `false`. The amounts are formatted as they
 * come; no total is worked out here.
 */
import type { StoreInfo } from '@/state/settings/types';
import { isRecord, textOf } from '@/utils/answer';
import { html, Markup } from '@/utils/html';
import { formatPrice } from '@/utils/money';
import { DISCOUNT_TYPE_PERCENTAGE, DOCUMENT_TYPE_INVOICE, DOCUMENT_TYPE_INVOICE_RECEIPT, DOCUMENT_TYPE_RECEIPT } from '../constants';
import { readOrder, type ReadOrder } from '../logic/readOrder';
import type { OrderAddress, OrderRecord } from '../types';
import { fontStack, styleSheet } from './styleSheet';

/**
 * A type that isn't listed gives undefined, which `header` turns into an empty title.
 */
const titles: Record<number, string | undefined> = {
  [DOCUMENT_TYPE_INVOICE_RECEIPT]: 'Invoice_Receipt',
  [DOCUMENT_TYPE_INVOICE]: 'Invoice',
  [DOCUMENT_TYPE_RECEIPT]: 'Receipt',
};

/**
 * Lets single parts of an address be null or absent; `joined` treats both like empty text.
 */
type Fields = Partial<Record<keyof OrderAddress, string | null>>;
/** A part that is missing takes the text around it along. */
const joined = (address: Fields | undefined, parts: [before: string, name: keyof OrderAddress, after?: string][]) =>
  parts.map(([before, name, after = '']) => (textOf(address?.[name]) ? before + textOf(address?.[name]) + after : '')).join('');

/**
 * Here the separator belongs to the part after it. Ada, Obi, 2 Broad Street and Nigeria, with no
 * city, state or zip, give "Ada Obi", a new line and "2 Broad Street, Nigeria."
 */
const customerAddress = (address: Fields | undefined) =>
  joined(address, [
    ['', 'first_name'],
    [' ', 'last_name'],
    ['\n', 'street'],
    [', ', 'city'],
    [', ', 'state'],
    [', ', 'zip'],
    [', ', 'country', '.'],
    ['\n', 'phone'],
  ]);
/**
 * Here the punctuation follows its part, unlike in `customerAddress`: the street stands alone,
 * then come "Ikeja,", "Lagos, 100001," and "Nigeria." on lines of their own.
 */
const storeAddress = (address: Fields | undefined) =>
  joined(address, [
    ['', 'street'],
    ['\n', 'city', ','],
    ['\n', 'state', ','],
    [' ', 'zip', ','],
    ['\n', 'country', '.'],
    ['\n', 'phone', '.'],
  ]);

/** In the semibold face, for renderers that know it by its own name too. */
const strong = (text: string) => html`<span style="font-family: ${fontStack("'CalibreSemiBold'")}; font-weight: 600">${text}</span>`;

/**
 * A positive `discount_val` is taken whatever the type: 4.50 stays 4.50 beside a `discount` of 10.
 * The result is an amount of money, and zero means that `goods` leaves the row out.
 */
function discountOf({ discount_type, discount, discount_val }: ReadOrder): number {
  return discount_type === DISCOUNT_TYPE_PERCENTAGE && !(discount_val > 0) ? discount : discount_val;
}

function paymentSign(status: string): Markup {
  // The match is exact, so any other status, REFUNDED for one, reads UNPAID. The name becomes part
  // of two ids, which need their entries in `idsStyles`.
  const [name, text] = status === 'PAID' ? ['paid', 'PAID'] : ['unpaid', 'UNPAID'];
  return html`<div id="payment-status-overlay-${name}"><div id="payment-status-text-${name}">${text}</div></div>`;
}

/**
 * A `sign` of false leaves its place in the header empty; the caller then puts the sign further
 * down the page.
 */
function header(store: StoreInfo, order: ReadOrder, id: string, documentType: number, sign: Markup | false): Markup {
  const title = titles[documentType] ?? '';
  // The two are put together with nothing between them, so `image_path` has to bring its own
  // closing slash. With both missing the text is empty and no image is drawn.
  const logo = textOf(store.image_path) + textOf(store.logo);
  // A store address that isn't an object counts as none. The receipt type has no number line, and
  // the due date belongs to the plain invoice alone.
  return html`<div id="header">
    <div id="logo-section">
      <div id="logo-title-section">
        ${logo !== '' && html`<img id="img_store-logo" src="${logo}" alt="store logo" />`}
        <div id="store-name">${textOf(store.name) || 'Zavlo'}</div>
      </div>
      ${sign}
    </div>
    <div id="header-wrapper">
      <div class="store-address">${storeAddress(isRecord(store.address) ? store.address : undefined)}</div>
      <div id="document-metadata-section">
        <div id="document-metadata-title">${title}</div>
        ${documentType !== DOCUMENT_TYPE_RECEIPT && html`<div id="document-metadata-invoice-number">${strong(`${title} No.:`)} ${id}</div>`}
        <div id="document-metadata-date">${strong('Date:')} ${order.formattedOrderDate}</div>
        ${documentType === DOCUMENT_TYPE_INVOICE && html`<div id="document-metadata-due-date">${strong('Due Date:')} ${order.formattedOrderDate}</div>`}
      </div>
    </div>
  </div>`;
}

/**
 * The title is drawn even when the text is empty, so an order without shipping details still shows
 * "Shipped To:".
 */
const address = (title: string, text: string) =>
  html`<div class="address-section">
    <div class="address-section-title">${title}</div>
    <p class="address">${text}</p>
  </div>`;

/**
 * Draws the items and, below them in the same table, the sums. Rows are numbered from 1 by their
 * place in the list, not by the item's id.
 */
function goods({ items, currency_code, ...order }: ReadOrder): Markup {
  // Every amount in this table is in the order's currency; `payments` uses that of each
  // transaction instead.
  const money = (amount: number) => formatPrice(amount, currency_code);
  // The cells must fill the five columns of the head: two spanned, the label under Rate, an empty
  // one under Qty, and the value under Amount.
  const line = (label: string, value: string) =>
    html`<tr>
      <td colspan="2"></td>
      <td class="order-summary-title">${label}</td>
      <td></td>
      <td class="order-summary-value">${value}</td>
    </tr>`;
  // The same five columns as `line`, but in the head's class, which gives the row its background,
  // and with both texts in semibold.
  const sum = (label: string, value: string) =>
    html`<tr class="order-table-header">
      <td colspan="2"></td>
      <td class="order-summary-title">${strong(label)}</td>
      <td></td>
      <td class="order-summary-value">${strong(value)}</td>
    </tr>`;
  // `discountOf` takes a whole order, so the two fields taken out above are put back in.
  const discount = discountOf({ items, currency_code, ...order });
  // The discount row goes when the amount is exactly zero, while the others stay even at zero: an
  // order without shipping costs shows ₦0.00.
  return html`<div id="order-items-section">
    <table class="order-table">
      <thead>
        <tr class="order-table-header">
          <th class="order-item-number">#</th>
          <th id="order-item-title-header">Item</th>
          <th class="order-item-price">Rate</th>
          <th class="order-item-quantity">Qty</th>
          <th class="order-item-amount">Amount</th>
        </tr>
      </thead>
      <tbody>
        ${items.map(
          ({ name, price, quantity, total }, index) =>
            html`<tr class="order-table-item">
              <td class="order-item-number">${index + 1}</td>
              <td class="order-item-meta">
                <div class="order-item-meta-wrapper"><p class="order-item-title">${name}</p></div>
              </td>
              <td class="order-item-price">${money(price)}</td>
              <td class="order-item-quantity">${quantity}</td>
              <td class="order-item-amount">${money(total)}</td>
            </tr>`,
        )}
      </tbody>
      <tfoot>
        ${discount !== 0 && line('Discount', `\u2013 ${money(discount)}`)} ${line('Subtotal', money(order.sub_total))}
        ${line('Shipping', money(order.shipping_price))} ${line('Tax', money(order.tax))} ${sum('Total', money(order.total))}
        ${line('Amount Paid', money(order.amount_paid))} ${sum('Balance', money(order.amount_due))}
      </tfoot>
    </table>
  </div>`;
}

/**
 * Called for a note that isn't empty, so the heading never stands without a text.
 */
const notes = (note: string) =>
  html`<div id="notes-section">
    <div id="notes-header">Notes</div>
    <p id="notes-body">${note}</p>
  </div>`;

/**
 * Each amount is shown in the currency it was paid in: 20 in USD reads $20.00 even in an order
 * priced in naira. The caller leaves the section out when there are no transactions.
 */
const payments = ({ transactions }: ReadOrder) =>
  html`<div id="payment-transactions-section">
    <div id="payment-transactions-header">Payment Transactions</div>
    <table class="order-table">
      <thead>
        <tr class="order-table-header">
          <th class="payment-transaction-id">Payment #</th>
          <th class="payment-transaction-mode">Payment Mode</th>
          <th class="payment-transaction-date">Date</th>
          <th class="payment-transaction-amount">Amount</th>
        </tr>
      </thead>
      <tbody>
        ${transactions.map(
          ({ id, method, transaction_date, amount, currency }) =>
            html`<tr class="order-table-item">
              <td class="payment-transaction-id">${id}</td>
              <td class="payment-transaction-mode">${method}</td>
              <td class="payment-transaction-date">${transaction_date}</td>
              <td class="payment-transaction-amount">${formatPrice(amount, currency)}</td>
            </tr>`,
        )}
      </tbody>
    </table>
  </div>`;

/**
 * The invoice or receipt of an order, as a page of HTML. `hasHeaderMark` moves the sign of payment from the page's corner into its header,
 * as for the picture of it that a conversation sends.
 */
export function generateInvoiceReceiptHtml(
  store: StoreInfo | null | undefined,
  record: OrderRecord,
  documentType = DOCUMENT_TYPE_INVOICE_RECEIPT,
  hasHeaderMark = false,
): string {
  // Everything below except the id reads this result, not the record, whose lists may be null and
  // whose amounts may be strings.
  const order = readOrder(record);
  // Made once and placed by two opposite conditions below, so the page holds exactly one sign.
  const sign = paymentSign(order.payment_status);
  // The style sheet is wrapped in `Markup` because escaping would spoil the quotes in its CSS. All
  // the other text goes in as plain strings and gets escaped. `.text` takes the finished string
  // out of the outermost piece.
  return html`<!DOCTYPE html>
    <html>
      <head>
        <title>INVOICE/RECEIPT</title>
        <meta charset="UTF-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <style>${new Markup(styleSheet)}</style>
      </head>
      <body>
        <div id="wrapper">
          <div id="main">
            ${header(store ?? {}, order, textOf(record.id), documentType, hasHeaderMark && sign)}
            <div id="addresses-section">
              ${address('Billed To: ', customerAddress(order.customer_details))}
              <div style="width: 100px"></div>
              ${address('Shipped To: ', customerAddress(order.shipping_details))}
            </div>
            ${goods(order)} ${order.note !== '' && notes(order.note)} ${order.transactions.length > 0 && payments(order)}
          </div>
          ${!hasHeaderMark && sign}
          <div id="thanks">Thank you for shopping with us</div>
        </div>
      </body>
    </html>`.text;
}
