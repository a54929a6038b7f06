/*
 * Congratulates on the first discount and offers its link for sharing, or the end of the
 * onboarding. The link comes with the route's params; nothing is fetched here.
 */
import { FirstDiscount } from '@/assets/pictures/FirstDiscount';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { shareText } from '@/services/sharing';
import { PlainButton } from '../components/PlainButton';
import { useFinishOnboarding } from './useFinishOnboarding';

export default function FirstDiscountSuccess() {
  useBackButton(() => {});
  const finish = useFinishOnboarding();
  const url = useParams('FIRST_DISCOUNT_SUCCESS').discount?.url;
  const share = () => {
    // A discount without a link, or no discount at all, ends here with a toast, so neither the
    // sharing nor the event gets an empty url.
    if (!url) {
      showToast('Cannot share order at the moment. Please try again later');
      return;
    }
    void shareText(url);
    // Sent without waiting for `shareText`, so it records the press and not that anything was
    // really shared.
    void trackEvent(AnalyticsConstants.ZAVLO_DISCOUNT_SHARE, { url }, ['mixpanel', 'customer_io']);
  };
  return (
    <ResultPage
      picture={<FirstDiscount />}
      title="Congratulations"
      body="You've successfully created your first discount and your customers can now buy the discounted product"
    >
      <PrimaryButton title="Share Discount Link" handlePress={share} />
      <PlainButton title="I'm Done" handlePress={finish} />
    </ResultPage>
  );
}
