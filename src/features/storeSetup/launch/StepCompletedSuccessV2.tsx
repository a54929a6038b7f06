import { Pressable, StyleSheet, View } from 'react-native';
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
  const view = () => {
    void trackEvent(AnalyticsConstants.ZAVLO_WEBSITE_LAUNCHED, undefined, ['uxcam', 'mixpanel', 'customer_io']);
    return openInApp(link);
  };
  return (
    <WebsitePage picture={<WebsiteReady width={scaleIfScreenSmall(186)} height={170} />}>
      <View style={styles.link}>
        <Icon name="link" size={20} color={Colors.textGrey} />
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.linkText}>{link}</Text>
        <Pressable role="button" aria-label="Copy link" onPress={() => copyWebsiteLink(link)} style={styles.copy}>
          <Icon name="copy" size={20} color={Colors.primary} />
        </Pressable>
      </View>
      <Text style={styles.text}>Share your website link on social media, so your customers can start shopping</Text>
      <PrimaryButton title="View Website" handlePress={view} titleStyle={styles.buttonText} containerStyle={styles.button} />
    </WebsitePage>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '100%', padding: 16, borderRadius: 8, backgroundColor: Colors.greyLight },
  linkText: { ...Typography.bodyMedium, flex: 1 },
  copy: touchArea(20),
  text: { color: Colors.textGrey, textAlign: 'center' },
  button: { marginTop: 8 },
  buttonText: { fontSize: 15 },
});
