import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { navigateToRoute } from '@/navigation/core/navigate';
import { SCREEN_ADD_ORDER } from '../constants';

interface EmptyOrderListProps {
  searchQuery?: string;
  filterCount?: number;
  /** Whether the user may record a sale here. */
  userHasManageAccess?: boolean;
}

export const recordSale = () => navigateToRoute('ORDER', { action: SCREEN_ADD_ORDER });

/** For a list of orders while it loads. */
export const loadingOrdersText = (searchQuery: string) => (searchQuery
  ? { title: `Searching for "${searchQuery}"...`, body: 'Please wait while we search your store for the order' }
  : { title: 'Reloading orders...', body: 'Please wait while your orders are loaded from your store' });

function textsOf({ searchQuery = '', filterCount = 0, userHasManageAccess }: EmptyOrderListProps) {
  const isFiltered = filterCount > 0;
  if (searchQuery) {
    return {
      title: `No orders match your search terms${isFiltered ? ' and applied filters' : ''}`,
      body: `Try changing your search terms${isFiltered ? ', choose new filters' : ''}${userHasManageAccess ? ', or click on the + button above to add a new order' : ''}`,
    };
  }
  if (isFiltered) return { title: 'No orders match the applied filters', body: 'Choose new filters, or click on the + button above to add a new order' };
  return {
    title: 'Record online & offline sales',
    subtitle: 'While we wait for online orders, do you know that you can record your sales from IG, WhatsApp, Jumia, Jiji or your physical store on Zavlo?',
    body: 'Click the + sign to record your first sale.',
  };
}

/** What a list of orders says while it has none: nothing sold yet, or nothing that matches. */
export const EmptyOrderList = (props: EmptyOrderListProps) => (
  <EmptyStateView
    {...textsOf(props)}
    Icon={<EmptyOrders width={60} height={60} />}
    hasPrimaryButton={props.userHasManageAccess === true}
    primaryButtonTitle="Record sale"
    handlePrimaryButtonPress={recordSale}
  />
);
