/** What was typed as the target of a link: pages, mail and phone numbers. "example.com" means the page there. */
export function linkAddress(typed: string): string | undefined {
  const text = typed.trim();
  if (/^(https?:\/\/|mailto:|tel:)\S+$/i.test(text)) return text;
  if (/^[^\s@:/]+@[^\s@:/]+\.\w+$/.test(text)) return `mailto:${text}`;
  return /^[^\s:/?#]+\.[^\s:]+(:\d+)?(\/\S*)?$/.test(text) ? `https://${text}` : undefined;
}
