import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { refreshQueries } from '@/services/queryCache';
import { dispatch } from '@/state/dispatch';
import { refreshFigures } from '@/state/global/refreshFigures';
import { removeCustomer, updateCustomer } from '../state/actions';
import type { CustomerGroup, CustomerRecord } from '../types';

const {
  ZAVLO_CUSTOMERS,
  ZAVLO_CUSTOMER_BY_ID,
  ZAVLO_CUSTOMER_GROUPS,
  ZAVLO_CUSTOMER_GROUP_BY_ID,
  ZAVLO_INVALID_CUSTOMER_CONTACTS,
  ZAVLO_ORDERS,
  ZAVLOTRANSACTIONS,
} = QUERY_KEYS;

const customers = keptRecords<CustomerRecord>({
  record: { key: ZAVLO_CUSTOMER_BY_ID, field: 'customer' },
  lists: [ZAVLO_CUSTOMERS, ZAVLO_CUSTOMER_GROUP_BY_ID, ZAVLO_INVALID_CUSTOMER_CONTACTS],
});
const groups = keptRecords<CustomerGroup>({ record: { key: ZAVLO_CUSTOMER_GROUP_BY_ID, field: 'group' }, lists: [ZAVLO_CUSTOMER_GROUPS] });

/** Orders and payments name their customer. */
const refreshNames = () => refreshQueries(ZAVLO_ORDERS, ZAVLOTRANSACTIONS);

/** For a customer that was added or changed, as far as the back end's answer tells of it. */
export function refreshSavedCustomer(id: number | undefined, saved?: CustomerRecord) {
  customers.saved(id, saved);
  if (saved) dispatch(updateCustomer(saved));
  refreshNames();
  refreshFigures();
}

export function forgetDeletedCustomer(id: number | undefined) {
  if (id === undefined) return;
  customers.deleted(id);
  dispatch(removeCustomer(id));
  refreshNames();
  refreshFigures();
}

export const refreshCustomerGroups = (id?: number) => groups.saved(id);
export const forgetDeletedGroup = groups.deleted;
