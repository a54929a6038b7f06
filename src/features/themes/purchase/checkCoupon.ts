import { showAlert, showToast } from '@/services/feedback';
import { handleError } from '@/services/rest';
import { isRefusal, saysNo, textOf } from '@/utils/answer';
import { applyCoupon } from '../api/requests';

/**
 * Has the back end judge a coupon and tells the merchant. Gives what the theme costs with it, as far as the answer says so. An answer that
 * comes when the code is no longer meant is dropped.
 */
export async function checkCoupon(id: number, coupon_code: string, isMeant = () => true): Promise<{ discounted_amount?: unknown } | undefined> {
  try {
    const answer = await applyCoupon(id, { coupon_code });
    if (!isMeant()) return undefined;
    if (isRefusal(answer) || saysNo(answer)) {
      showAlert({ title: 'Ooops', desc: textOf(answer?.message) || 'An unexpected error occured' });
      return undefined;
    }
    showToast('Coupon Applied');
    return answer?.data;
  } catch (failure) {
    if (isMeant()) handleError(failure);
    return undefined;
  }
}
