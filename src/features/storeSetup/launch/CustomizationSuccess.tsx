/*
 * Shows the address of the launched website, with one button to share it and one to open it in the
 * app. The address comes from the state and feeds the text and both buttons, so they agree.
 * WebsitePage adds the title, the close button and the handling of the back button. The launch is
 * reported to analytics when the screen mounts, whatever the merchant presses afterwards.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebsiteLaunched } from '@/assets/pictures/WebsiteLaunched';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { getWebsiteAddress, shareWebsiteLink } from '@/features/home/public';
import { openInApp } from '@/platform/browser';
import { trackEvent } from '@/services/analytics';
import { useAppSelector } from '@/state/rootState';
import { Typography } from '@/theme';
import { WebsitePage } from './WebsitePage';

/**
 * Worked out once, as the module loads, and used for both sides of the picture.
 */
const PICTURE = scaleIfScreenSmall(200);

/** The website is live, in the look that its owner has just given it. */
export default function CustomizationSuccess() {
  const link = useAppSelector(getWebsiteAddress);
  // The empty list of dependencies ties the event to the mount: a changed address or another
  // render sends no second one. Nothing waits for its promise.
  useEffect(() => {
    void trackEvent(AnalyticsConstants.ZAVLO_WEBSITE_LAUNCHED, undefined, ['mixpanel', 'customer_io']);
  }, []);
  return (
    <WebsitePage
      picture={<WebsiteLaunched width={PICTURE} height={PICTURE} />}
      hasConfetti
      link={
        <Text selectable style={styles.link}>
          {link}
        </Text>
      }
      body={'Share your website on your social media pages & get your customers\u00A0 to start shopping.'}
    >
      <View style={styles.buttons}>
        <PrimaryButton
          title="Share Website Link"
          mode="outlined"
          handlePress={() => shareWebsiteLink(link)}
          containerStyle={[styles.button, { elevation: 0 }]}
          titleStyle={styles.buttonText}
        />
        <PrimaryButton title="Preview Website" handlePress={() => openInApp(link)} containerStyle={styles.button} titleStyle={styles.buttonText} />
      </View>
    </WebsitePage>
  );
}

/**
 * Two buttons of 49% leave 2% of the row, which space-between puts in the middle.
 */
const styles = StyleSheet.create({
  link: { ...Typography.bodyMedium, flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  button: { width: '49%' },
  buttonText: { fontSize: 16, marginHorizontal: 8 },
});
