/*
 * Closes the onboarding with a choice between launching the website now and later. Launching
 * replaces this screen with CUSTOMIZATION, while the other button resets to the main tabs.
 */
import { WebsiteReady } from '@/assets/pictures/WebsiteReady';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { PlainButton } from '../components/PlainButton';

const PICTURE = scaleIfScreenSmall(238);

/** Nothing is left to do but to launch the website. */
export default function StepCompletedSuccess() {
  // Back takes the same way as the button for later, so it does not lead into steps that are done
  // already.
  useBackButton(() => resetToMainTabs());
  return (
    <ResultPage
      picture={<WebsiteReady width={PICTURE} height={PICTURE} />}
      title="Congratulations!"
      body="You’ve completed onboarding and your website is now ready to launch."
    >
      <PrimaryButton title="Launch Website" handlePress={() => replaceRoute('CUSTOMIZATION', { launch_website_task: true })} />
      <PlainButton title="I’ll do this later" handlePress={() => resetToMainTabs()} />
    </ResultPage>
  );
}
