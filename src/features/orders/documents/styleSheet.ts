import { Colors } from '@/theme/colors';
import { classesStyles, idsStyles, type Look, type Weight } from './looks';

/** The app's family, then what a page finds elsewhere. */
export const fontStack = (...first: string[]) => [...first, "'Calibre'", 'Roboto', "'San Francisco'", 'Helvetica', 'sans-serif'].join(', ');

const weights: Record<Weight, number> = { Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };

function rule(selector: string, { weight, ...look }: Look): string {
  const properties = Object.entries<string | number>({ ...look, ...(weight && { fontWeight: String(weights[weight]) }) });
  const lines = properties.map(
    ([name, value]) => `${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}: ${typeof value === 'number' ? `${value}px` : value}`,
  );
  return `${selector} { ${lines.join('; ')} }`;
}

/** What differs on a page of its own: it fills the sheet, and the sign of payment lies across its corner. */
const ribbon = {
  position: 'absolute',
  top: 15,
  right: -30,
  width: 180,
  height: 31,
  lineHeight: 31,
  transform: 'rotate(30.87deg)',
  overflow: 'hidden',
};
const ribbonText = { fontSize: 24, lineHeight: 31, weight: 'Bold' } as const;
const pageLooks: Record<string, Look> = {
  wrapper: { position: 'relative', minHeight: '100vh', overflow: 'hidden' },
  main: { paddingBottom: 56 },
  'payment-status-overlay-paid': ribbon,
  'payment-status-overlay-unpaid': ribbon,
  'payment-status-text-paid': ribbonText,
  'payment-status-text-unpaid': ribbonText,
  thanks: { position: 'absolute', bottom: 8, left: 0, right: 0, margin: 0 },
};

const faces = Object.entries(weights).map(
  ([name, weight]) =>
    `@font-face { font-family: 'Calibre'; font-weight: ${weight}; src: local('Calibre${name === 'Regular' ? '' : name}'), local('Source Sans 3 ${name}') }`,
);

export const tagsStyles: Record<string, Look> = {
  html: { boxSizing: 'border-box' },
  '*': { boxSizing: 'inherit', fontFamily: fontStack() },
  body: { margin: 0, padding: 0, backgroundColor: Colors.grey8, WebkitPrintColorAdjust: 'exact', printColorAdjust: 'exact' },
  table: { borderCollapse: 'collapse' },
  th: { weight: 'Medium' },
  // On paper a table's foot would stand below each page.
  tfoot: { display: 'table-row-group' },
  tr: { breakInside: 'avoid' },
};

/** The style sheet of the invoice's own page. */
export const styleSheet = [
  ...faces,
  ...Object.entries(tagsStyles).map(([name, look]) => rule(name, look)),
  '@media print { body { background-color: transparent } }',
  ...Object.entries(idsStyles).map(([name, look]) => rule(`#${name}`, { ...look, ...pageLooks[name] })),
  ...Object.entries(classesStyles).map(([name, look]) => rule(`.${name}`, look)),
].join('\n');
