import { dispatch } from '@/state/dispatch';
import { acceptedAnswer, listOf } from '@/utils/answer';
import { domainNamed } from '../logic/domain';
import { refreshDomains } from '../state/actions';
import type { Domain } from '../types';
import { fetchDomainPage } from './requests';

/** Whether the shop has the domain by now, whatever became of the answer or payment. What was loaded to find out shows everywhere. */
export async function findDomain(storeId: number | undefined, name: string): Promise<Domain | undefined> {
  if (storeId === undefined) throw new Error('The shop is not known yet');
  const { data } = acceptedAnswer(await fetchDomainPage(storeId, 1));
  if (!Array.isArray(data)) throw new Error('The answer holds no domains');
  const newest = listOf(data);
  dispatch(refreshDomains(newest));
  return domainNamed(name, newest);
}
