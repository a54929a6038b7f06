/** Pages count from 1. The offset after `page`, in a row of `count` pages that is `contentWidth` wide; from the last one back to the start. */
export const nextOffset = (page: number, count: number, contentWidth: number) => (page >= count ? 0 : (contentWidth / count) * page);

/** The page that a row scrolled by `offset` shows: the next one counts once it stands in its place. */
export function pageAt(offset: number, count: number, contentWidth: number): number {
  const width = contentWidth / count;
  for (let page = 1; page < count; page += 1) if (offset + 1 < page * width) return page;
  return Math.max(count, 1);
}
