/** For a list of orders while it loads. */
export const loadingOrdersText = (searchQuery: string) =>
  searchQuery
    ? { title: `Searching for "${searchQuery}"...`, body: 'Please wait while we search your store for the order' }
    : { title: 'Reloading orders...', body: 'Please wait while your orders are loaded from your store' };

interface Empty {
  searchQuery?: string;
  filterCount?: number;
  /** Whether the user may record a sale here. */
  userHasManageAccess?: boolean;
}

/** For one that is empty: nothing sold yet, or nothing that matches. */
export function emptyOrdersTexts({ searchQuery = '', filterCount = 0, userHasManageAccess = false }: Empty) {
  const isFiltered = filterCount > 0;
  if (searchQuery) {
    return {
      title: `No orders match your search terms${isFiltered ? ' and applied filters' : ''}`,
      subtitle: `Try changing your search terms${isFiltered ? ', choose new filters' : ''}${userHasManageAccess ? ', or click on the + button above to add a new order' : ''}`,
    };
  }
  if (isFiltered) return { title: 'No orders match the applied filters', subtitle: 'Choose new filters, or click on the + button above to add a new order' };
  return {
    title: 'Record online & offline sales',
    subtitle: 'While we wait for online orders, do you know that you can record your sales from IG, WhatsApp, Jumia, Jiji or your physical store on Zavlo?',
    body: 'Click the + sign to record your first sale.',
  };
}
