/*
 * Shows the success page for a coupon, with one button to the DISCOUNTS route and one to the main
 * tabs.
 */
import { useWindowDimensions } from 'react-native';
import { CelebrationBox } from '@/assets/pictures/CelebrationBox';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { PlainButton } from '../components/PlainButton';

/** How much wider than the picture the screen is. */
const SCREEN_TO_PICTURE = 1.638;

/** After every coupon but the first. */
export default function CouponSuccess() {
  // The picture is a square that follows the window: a width of 360 gives 360 / 1.638, about 220.
  // It is worked out again when the window changes.
  const size = useWindowDimensions().width / SCREEN_TO_PICTURE;
  return (
    <ResultPage
      hasConfetti={false}
      picture={<CelebrationBox width={size} height={size} />}
      title="Wooohooooo!"
      body="Your coupons has been successully created."
    >
      <PrimaryButton title="View Coupon" handlePress={() => navigateToRoute('DISCOUNTS')} />
      <PlainButton title="Go to Dashboard" handlePress={() => resetToMainTabs()} />
    </ResultPage>
  );
}
