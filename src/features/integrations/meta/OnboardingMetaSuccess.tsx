/*
 * Ends a successful connection on the first steps with two ways on, to the messages or to the main
 * tabs. Neither leads back into the connection.
 */
import { InstagramSales } from '@/assets/pictures/InstagramSales';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { Colors, Typography } from '@/theme';

/**
 * A function, so that the size is worked out when the page renders, not once when the module
 * loads.
 */
const size = () => scaleIfScreenSmall(213);

/** Connected on a merchant's first steps: the way leads on, not back. */
export default function OnboardingMetaSuccess() {
  // The empty handler takes the press of the back button and does nothing with it, so the page
  // stays.
  useBackButton(() => {});
  return (
    <ResultPage
      picture={<InstagramSales width={size()} height={size()} />}
      title="Great Job!"
      details={<Text style={Typography.bodyBigMedium}>You&apos;ve successfully connected to Instagram</Text>}
      body="You can now share order & manage sales on Instagram with Zavlo"
    >
      <PrimaryButton title="Start Closing Sales on Instagram" handlePress={() => navigateToRoute('MESSAGING_TAB')} />
      <TextLink linkText="I'm Done" handleLinkPress={() => navigateToRoute('MAIN_TABS')} linkStyle={{ color: Colors.textGrey }} />
    </ResultPage>
  );
}
