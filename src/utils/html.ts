/** Markup that may stand in a page as it is. */
export class Markup {
  constructor(readonly text: string) {}
}

type Part = string | number | Markup | readonly Markup[] | false;

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', '\n': '<br/>' };

function markupOf(part: Part): string {
  if (part === false) return '';
  if (part instanceof Markup) return part.text;
  if (typeof part === 'object') return part.map(({ text }) => text).join('');
  return String(part).replace(/[&<>"\n]/g, (sign) => signs[sign]!);
}

/** Makes markup around texts, which may be anybody's: html`<b>${customer.name}</b>`. Their lines stay lines, and nothing in them counts as markup. */
export const html = (around: TemplateStringsArray, ...parts: Part[]): Markup =>
  new Markup(around.map((piece, index) => piece + markupOf(parts[index] ?? false)).join(''));
