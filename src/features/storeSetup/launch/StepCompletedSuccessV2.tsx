/*
 * Shows the address of the finished website, to be copied or opened. One value from the state
 * serves the text, the copy button and the view button. The launch event goes out when the
 * merchant presses the view button, whereas CustomizationSuccess sends it on mounting. The frame
 * around it and the ways out belong to WebsitePage.
 */
import { Pressable, StyleSheet } from 'react-native';
import { WebsiteReady } from '@/assets/pictures/WebsiteReady';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { copyWebsiteLink, getWebsiteAddress } from '@/features/home/public';
import { openInApp } from '@/platform/browser';
import { trackEvent } from '@/services/analytics';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { WebsitePage } from './WebsitePage';

/** All steps of the launch are done. */
export default function StepCompletedSuccessV2() {
  const link = useAppSelector(getWebsiteAddress);
  // Each press counts, so two presses send the event twice to each of the three services. The
  // event is started first but not waited for, and the browser opens without its result.
  const view = () => {
    void trackEvent(AnalyticsConstants.ZAVLO_WEBSITE_LAUNCHED, undefined, ['uxcam', 'mixpanel', 'customer_io']);
    return openInApp(link);
  };
  return (
    <WebsitePage
      picture={<WebsiteReady width={scaleIfScreenSmall(186)} height={170} />}
      hasConfetti={false}
      link={
        <>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.link}>
            {link}
          </Text>
          <Pressable role="button" aria-label="Copy link" onPress={() => copyWebsiteLink(link)} style={touchArea(20)}>
            <Icon name="copy" size={20} color={Colors.primary} />
          </Pressable>
        </>
      }
      body="Share your website link on social media, so your customers can start shopping"
    >
      <PrimaryButton title="View Website" handlePress={view} titleStyle={styles.button} />
    </WebsitePage>
  );
}

/**
 * The address takes the width that the copy icon leaves. A longer one is cut in the middle, which
 * keeps its start and its end readable.
 */
const styles = StyleSheet.create({
  link: { ...Typography.bodyMedium, flex: 1 },
  button: { fontSize: 15 },
});
