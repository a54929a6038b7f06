import { internalAPIResource } from '@/services/rest';
import { holding } from '@/utils/answer';
import {
  ADD_CUSTOMER_URL,
  CREATE_UPDATE_CUSTOMER_GROUP_URL,
  DELETE_CUSTOMER_GROUP_BY_ID_URL,
  FETCH_CUSTOMER_GROUP_BY_ID_URL,
  FETCH_CUSTOMER_GROUPS_V2_URL,
  FETCH_CUSTOMER_WITH_INVALID_CONTACTS,
  GET_CUSTOMER_BY_ID_URL,
  GET_CUSTOMERS_URL,
  REMOVE_CUSTOMER_URL,
  UPDATE_CUSTOMER_URL,
} from '../constants';
import type { CustomerGroup, CustomerGroupsPage, CustomerRecord, CustomerRequest, CustomersPage, InvalidContactsSummary, NewCustomerGroup } from '../types';

type Id = number | string;
interface SaveAnswer {
  success?: boolean;
  customer?: CustomerRecord;
}

// These give an operation, which serves a query and a prefetch alike.
export const fetchCustomers = (parameters: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<CustomersPage>(GET_CUSTOMERS_URL(parameters), { signal });
export const fetchCustomerById = (id: Id, signal?: AbortSignal) => async () =>
  holding('customer', await internalAPIResource().get<{ customer?: CustomerRecord }>(GET_CUSTOMER_BY_ID_URL(id), { signal }));
export const fetchCustomerGroupsV2 = (parameters: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<CustomerGroupsPage>(FETCH_CUSTOMER_GROUPS_V2_URL(parameters), { signal });
export const fetchCustomerGroupById = (id: Id, parameters: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<{ group: CustomerGroup }>(FETCH_CUSTOMER_GROUP_BY_ID_URL(id, parameters), { signal });

// These are sent at once.
export const deleteCustomerById = (id: Id) => internalAPIResource().delete<{ success?: boolean } | null>(REMOVE_CUSTOMER_URL(id));
/** The group is made only if the answer's `status` says so. */
export const createCustomerGroup = (group: NewCustomerGroup) =>
  internalAPIResource().post<{ status?: unknown } | undefined>(CREATE_UPDATE_CUSTOMER_GROUP_URL(), group);
export const deleteCustomerGroupById = ({ id }: { id: Id }) => internalAPIResource().delete<unknown>(DELETE_CUSTOMER_GROUP_BY_ID_URL(id));
export const fetchCustomerWithInvalidContacts = (parameters: object, signal?: AbortSignal) =>
  internalAPIResource().get<InvalidContactsSummary>(FETCH_CUSTOMER_WITH_INVALID_CONTACTS(parameters), { signal });
export const addCustomer = (customer: CustomerRequest) => internalAPIResource().post<SaveAnswer | null>(ADD_CUSTOMER_URL(), customer);
/** Fields that are left out stay as they are. */
export const changeCustomer = (id: Id, changes: Partial<CustomerRequest>) => internalAPIResource().put<SaveAnswer | null>(UPDATE_CUSTOMER_URL(id), changes);
