import type { Selection } from '@/components/lists/useSelection';
import { showToast } from '@/services/feedback';
import { problemOf } from '@/services/rest';
import { fetchCustomerById } from '../../api/requests';
import { customerTexts } from '../../constants';
import type { CustomerRecord } from '../../types';

/** A customer whom somebody else has deleted has no row left to untick, and with them no group can be made. */
export async function untickDeleted(members: Selection<CustomerRecord>) {
  const isGone = ({ id }: CustomerRecord) =>
    fetchCustomerById(id)().then(
      () => false,
      (failure: unknown) => problemOf(failure).kind === 'gone',
    );
  const ticked = members.rows();
  const gone = await Promise.all(ticked.map(isGone));
  if (!gone.includes(true)) return;
  members.set(ticked.filter((_, index) => !gone[index]));
  showToast(customerTexts.gone);
}
