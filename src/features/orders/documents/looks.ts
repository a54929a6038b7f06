/*
 * Holds the look of each part of the invoice page as plain objects, one map for ids and one for
 * classes. Small shared pieces such as `text`, `cell` and `sides` are spread into many entries, so
 * a change to one of them moves several parts at once. In an entry the later keys win over what
 * was spread before them. The names must match those in the page's HTML, or a part goes without
 * its look.
 */
import { Colors } from '@/theme/colors';

/** How the invoice looks, by the ids and classes of its page. Sizes are in points; a weight is one of the app's font family. */
export type Weight = 'Light' | 'Regular' | 'Medium' | 'SemiBold' | 'Bold';
/**
 * `weight` is no CSS property, so whoever turns a look into styles has to take it out and put a
 * font in its place.
 */
export type Look = Record<string, string | number> & { weight?: Weight };

/**
 * Bare numbers without `rgba`, so that `band` and `word` can each add their own opacity: 0.09
 * behind the sign and 1 for its letters.
 */
const PAID = '0, 148, 68';
const UNPAID = '168, 34, 34';
/**
 * Repeats the numbers of `PAID` at a lower opacity; a change to one doesn't reach the other.
 */
const TINT = 'rgba(0, 148, 68, 0.05)';

/**
 * Header, addresses, goods, notes and payments share these, which keeps their edges in line.
 */
const sides = { paddingLeft: 40, paddingRight: 40 };
const row = { display: 'flex', flexDirection: 'row' };
const text = { fontSize: 12, lineHeight: 18, color: Colors.black };
/**
 * `as const` keeps the weight as the literal "SemiBold"; as a mere string it would not fit
 * `Weight`.
 */
const heading = { ...text, weight: 'SemiBold', marginTop: 0, marginBottom: 8 } as const;
/**
 * The height is that of one line of text with its padding: 6 + 18 + 6 = 30.
 */
const cell = { ...text, height: 30, paddingTop: 6, paddingBottom: 6, paddingLeft: 8, paddingRight: 8 };
const amount = { ...cell, textAlign: 'right' };
const payment = { ...cell, textAlign: 'left' };

/** The sign of a paid order, and that of any other. */
const band = (color: string): Look => ({ backgroundColor: `rgba(${color}, 0.09)`, width: 100, textAlign: 'center' });
const word = (color: string): Look => ({ color: `rgba(${color}, 1)`, fontSize: 20, lineHeight: 28, weight: 'SemiBold', textAlign: 'center' });

/**
 * `satisfies` checks each entry as a `Look` yet keeps the exact names as keys, which an annotation
 * with `Record<string, Look>` would lose.
 */
export const idsStyles = {
  wrapper: { backgroundColor: Colors.white, width: '100%' },
  header: { ...sides, paddingTop: 32, paddingBottom: 24, minHeight: 203, backgroundColor: TINT },
  'logo-section': { ...row, alignItems: 'center', justifyContent: 'space-between', marginBottom: 24 },
  'logo-title-section': { ...row, alignItems: 'center' },
  'img_store-logo': { width: 40, height: 40, objectFit: 'contain', marginRight: 12 },
  'store-name': { fontSize: 18, lineHeight: 24, weight: 'SemiBold', color: Colors.black },
  'header-wrapper': { ...row, justifyContent: 'space-between' },
  'document-metadata-section': { textAlign: 'right', marginLeft: 24 },
  'document-metadata-title': { fontSize: 18, lineHeight: 24, weight: 'Bold', color: Colors.black, textTransform: 'uppercase', marginBottom: 4 },
  'document-metadata-invoice-number': text,
  'document-metadata-date': text,
  'document-metadata-due-date': text,
  main: { paddingBottom: 32 },
  'addresses-section': { ...row, ...sides, paddingTop: 24, paddingBottom: 24 },
  'order-items-section': sides,
  'order-item-title-header': { ...cell, weight: 'Medium', textAlign: 'left' },
  'notes-section': { ...sides, marginTop: 24 },
  'notes-header': heading,
  'notes-body': { ...text, margin: 0 },
  'payment-transactions-section': { ...sides, marginTop: 24 },
  'payment-transactions-header': heading,
  'payment-status-overlay-paid': { ...band(PAID), height: 25 },
  'payment-status-text-paid': word(PAID),
  'payment-status-overlay-unpaid': { ...band(UNPAID), height: 24 },
  'payment-status-text-unpaid': word(UNPAID),
  thanks: { ...text, weight: 'Medium', textAlign: 'center', marginTop: 24, marginBottom: 16 },
} satisfies Record<string, Look>;

/**
 * An entry may be empty, as that of `order-item-meta-wrapper` is: the page uses the class, and the
 * test wants an entry for each class used. The four payment columns ask for 64.4% together, and
 * the table, being 100% wide, shares out the rest.
 */
export const classesStyles = {
  address: { ...text, margin: 0 },
  'address-section': { maxWidth: 200 },
  'address-section-title': { ...text, weight: 'SemiBold', marginBottom: 4 },
  'store-address': { ...text, maxWidth: 240 },
  'order-table': { width: '100%' },
  'order-table-header': { ...text, height: 30, backgroundColor: Colors.grey8 },
  'order-table-item': { height: 30 },
  'order-item-number': { ...cell, width: 35, textAlign: 'left' },
  'order-item-meta': { ...cell, textAlign: 'left' },
  'order-item-meta-wrapper': {},
  'order-item-title': { ...text, margin: 0 },
  'order-item-variation': { ...text, margin: 0, weight: 'Light' },
  'order-item-price': amount,
  'order-item-quantity': amount,
  'order-item-amount': amount,
  'order-summary-title': { ...amount, whiteSpace: 'nowrap', weight: 'Medium' },
  'order-summary-value': { ...amount, whiteSpace: 'pre' },
  'payment-transaction-id': { ...payment, width: '12.2%' },
  'payment-transaction-mode': { ...payment, width: '20%' },
  'payment-transaction-date': { ...payment, whiteSpace: 'nowrap', width: '12.8%' },
  'payment-transaction-amount': { ...payment, width: '19.4%' },
} satisfies Record<string, Look>;
