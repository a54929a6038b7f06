import { useState } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { useDeleteProduct } from '../api/useProductChange';
import { productTexts } from '../constants';

/** Deletes the product that the screen shows, which then closes. */
export function useDeleteAndLeave(id: number) {
  const [isGone, setGone] = useState(false);
  const { run, isBusy } = useDeleteProduct({
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_DELETE);
      setGone(true);
    },
    handleProblem: ({ kind }) => {
      if (kind === 'gone') {
        showToast(productTexts.gone);
        setGone(true);
      } else if (kind !== 'told') showToast('The product could not be deleted. Please try again');
      return true;
    },
  });
  useLeaveWhen(isGone);
  return { run: () => run(id), isBusy: isBusy || isGone };
}
