import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { navigateToRoute } from '@/navigation/core/navigate';
import { SCREEN_ADD_ORDER } from '../constants';
import { emptyOrdersTexts } from '../logic/emptyTexts';

export const recordSale = () => navigateToRoute('ORDER', { action: SCREEN_ADD_ORDER });

/** What a list of orders shows while it has none. */
export const EmptyOrderList = (props: Parameters<typeof emptyOrdersTexts>[0]) => (
  <EmptyStateView
    {...emptyOrdersTexts(props)}
    Icon={<EmptyOrders width={60} height={60} />}
    hasPrimaryButton={props.userHasManageAccess === true}
    primaryButtonTitle="Record sale"
    handlePrimaryButtonPress={recordSale}
  />
);
