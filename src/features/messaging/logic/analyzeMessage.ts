/** One piece of a message. */
export type MessagePart =
  | { type: 'text'; text: string }
  | { type: 'link'; link: string }
  | { type: 'store_link'; exact_type: 'product_store_link' | 'order_store_link'; link: string };

/** What the app knows of the shop. */
interface KnownShop {
  /** Of its website. */
  url?: string;
  hasProduct: (id: string) => boolean;
  hasOrderPage: (address: string) => boolean;
}

/** A link runs on to the next space: what follows it directly belongs to it. */
const LINKS = /https?:\/\/(?:www\.|(?!www))[^\s.]+\.\S{2,}|www\.\S+\.\S{2,}/gi;

export const lastPieceOf = (link: string) => link.split('/').at(-1) ?? '';

function partOf(link: string, { url, hasProduct, hasOrderPage }: KnownShop): MessagePart {
  // Without an address of its own, the shop would own every other one's products.
  if (!url) return { type: 'link', link };
  if (link.includes(`${url}/products`))
    return hasProduct(lastPieceOf(link)) ? { type: 'store_link', exact_type: 'product_store_link', link } : { type: 'link', link };
  if (link.includes(`${url}/p/`) && hasOrderPage(link)) return { type: 'store_link', exact_type: 'order_store_link', link };
  return { type: 'link', link };
}

/** Cuts a message into its texts and links. Those that lead to the shop's own products and orders are told apart. */
export function analyzeMessage(message: string | null | undefined, shop: KnownShop): MessagePart[] {
  const text = message ?? '';
  const parts: MessagePart[] = [];
  let end = 0;
  const addText = (piece: string) => {
    if (piece.trim() !== '') parts.push({ type: 'text', text: piece });
  };
  for (const { 0: link, index } of text.matchAll(LINKS)) {
    addText(text.slice(end, index));
    parts.push(partOf(link, shop));
    end = index + link.length;
  }
  if (end === 0) return [{ type: 'text', text }];
  addText(text.slice(end));
  return parts;
}

/** What is copied of a message: of a long one the texts alone. Each piece has a line of its own. */
export function textToCopy(parts: readonly MessagePart[]): string {
  const pieces = parts.length > 2 ? parts.filter(({ type }) => type === 'text') : parts;
  return pieces.map((part) => `\n${part.type === 'text' ? part.text : part.link}`).join('');
}
