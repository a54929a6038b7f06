import { showToast } from '@/services/feedback';
import { problemOf } from '@/services/rest';
import type { Selection } from '@/components/lists/useSelection';
import { acceptedAnswer, listOf } from '@/utils/answer';
import { fetchCustomerById, fetchCustomerGroupById, fetchCustomerGroupsV2 } from '../../api/requests';
import { customerTexts } from '../../constants';
import { readGroup } from '../../logic/readCustomer';
import type { CustomerRecord } from '../../types';

export interface NewGroup {
  name: string;
  /** The ids of its members. */
  customers: number[];
}

/** Finds a group that was made though the answer was lost: it has the same name and the same members. */
export async function findLostGroup({ name, customers }: NewGroup) {
  const { groups } = acceptedAnswer(await fetchCustomerGroupsV2({ search: name }));
  const alike = listOf(groups.data).find((made) => readGroup(made).name === name.trim() && readGroup(made).count === customers.length);
  if (!alike) return undefined;
  const { group } = await fetchCustomerGroupById(alike.id, { limit: customers.length });
  return listOf(group.customers?.data).every(({ id }) => customers.includes(id)) ? { status: true } : undefined;
}

/** A customer whom somebody else has deleted has no row left to untick, and with them no group can be made. */
export async function untickDeleted(members: Selection<CustomerRecord>) {
  const isGone = ({ id }: CustomerRecord) =>
    fetchCustomerById(id).then(
      () => false,
      (failure: unknown) => problemOf(failure).kind === 'gone',
    );
  const ticked = members.rows();
  const gone = await Promise.all(ticked.map(isGone));
  if (!gone.includes(true)) return;
  members.set(ticked.filter((_, index) => !gone[index]));
  showToast(customerTexts.gone);
}
