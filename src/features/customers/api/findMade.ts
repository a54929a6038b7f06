import { acceptedAnswer, listOf } from '@/utils/answer';
import { isCustomerOf, type CustomerFormValues } from '../logic/customerForm';
import { readGroup } from '../logic/readCustomer';
import type { NewCustomerGroup } from '../types';
import { fetchCustomerGroupById, fetchCustomerGroupsV2, fetchCustomers } from './requests';

// What was made though its answer was lost. Sent again, it would be there twice.

/** The newest customers stand on the first page. */
export async function findMadeCustomer(values: CustomerFormValues) {
  const { customers } = acceptedAnswer(await fetchCustomers({}));
  const customer = listOf(customers.data).find((newest) => isCustomerOf(newest, values));
  return customer && { success: true, customer };
}

/** It has the same name and the same members. */
export async function findMadeGroup({ name, customers }: NewCustomerGroup) {
  const { groups } = acceptedAnswer(await fetchCustomerGroupsV2({ search: name }));
  const alike = listOf(groups.data).find((made) => readGroup(made).name === name.trim() && readGroup(made).count === customers.length);
  if (!alike) return undefined;
  const { group } = await fetchCustomerGroupById(alike.id, { limit: customers.length });
  return listOf(group.customers?.data).every(({ id }) => customers.includes(id)) ? { status: true } : undefined;
}
