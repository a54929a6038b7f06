/*
 * Congratulates on the first coupon, shows its code within the sentence, and leads on either to a
 * campaign or to the end of the onboarding.
 */
import { FirstCoupon } from '@/assets/pictures/FirstCoupon';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { replaceRoute } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { Colors, Typography } from '@/theme';
import { PlainButton } from '../components/PlainButton';
import { useFinishOnboarding } from './useFinishOnboarding';

export default function FirstCouponSuccess() {
  // The empty handler takes the back button and does nothing with it, which leaves the two buttons
  // as the ways on.
  useBackButton(() => {});
  const finish = useFinishOnboarding();
  const { coupon } = useParams('FIRST_COUPON_SUCCESS');
  const createCampaign = () => {
    // The event isn't awaited, so a slow analytics call can't hold up the move to the campaign.
    void trackEvent(AnalyticsConstants.ZAVLO_CREATE_CAMPAIGN_CLICKED_ONBOARDING, {}, 'customer_io');
    // Replaces this page, so going back from the campaign doesn't show the congratulations again.
    replaceRoute('CAMPAIGN', { isFirstSignIn: true });
  };
  return (
    <ResultPage
      picture={<FirstCoupon />}
      title="Congratulations"
      body={
        <>
          You&apos;ve successfully created your first coupon code <Text style={{ ...Typography.bodyBigMedium, color: Colors.primary }}>{coupon?.code}</Text>.
          Share this code with your customers via email/sms campaign.
        </>
      }
    >
      <PrimaryButton title="Create a Campaign" handlePress={createCampaign} />
      <PlainButton title="I'm Done" handlePress={finish} />
    </ResultPage>
  );
}
