import { acceptedAnswer, listOf } from '@/utils/answer';
import { domainNamed } from '../logic/domain';
import type { Domain } from '../types';
import { fetchDomainPage } from './requests';

/** Whether the shop has the domain by now, though the answer to its claim or connection was lost. The newest domains stand on the first page. */
export async function findDomain(storeId: number, name: string): Promise<Domain | undefined> {
  const { data } = acceptedAnswer(await fetchDomainPage(storeId, 1));
  return domainNamed(name, listOf(data));
}
