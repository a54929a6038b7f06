import { useNewer } from '@/services/useNewer';
import { acceptedAnswer, listOf } from '@/utils/answer';
import { isCustomerOf, type CustomerFormValues } from '../logic/customerForm';
import { readGroup } from '../logic/readCustomer';
import type { NewCustomerGroup } from '../types';
import { fetchCustomerGroupById, fetchCustomerGroupsV2, fetchCustomers } from './requests';

// What was made though its answer was lost. Sent again, it would be there twice.

/** Looks among the newest, as two people may have one name, and nothing else be known of either. */
export function useLostCustomer(isNew: boolean) {
  const find = useNewer(isNew, async (signal) => listOf(acceptedAnswer(await fetchCustomers({}, signal)).customers.data));
  return async (values: CustomerFormValues) => {
    const customer = await find((made) => isCustomerOf(made, values));
    return customer && { success: true, customer };
  };
}

/** It has the same name and the same members. */
export async function findMadeGroup({ name, customers }: NewCustomerGroup) {
  const { groups } = acceptedAnswer(await fetchCustomerGroupsV2({ search: name }));
  const alike = listOf(groups.data).find((made) => readGroup(made).name === name.trim() && readGroup(made).count === customers.length);
  if (!alike) return undefined;
  const { group } = await fetchCustomerGroupById(alike.id, { limit: customers.length });
  return listOf(group.customers?.data).every(({ id }) => customers.includes(id)) ? { status: true } : undefined;
}
