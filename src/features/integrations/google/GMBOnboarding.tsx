/*
 * Introduces the Google business profile and lets the merchant go on or leave. The rows are drawn
 * from a fixed list, and the screen reads nothing from the store. Continue records the onboarding
 * status before it opens the overview; Dismiss goes to the integrations and leaves that status as
 * it was.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { GoogleLogo } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { Colors, Layout, Typography } from '@/theme';
import { setGMBOnboardingStatus } from '../state/actions';

/**
 * Drawn in this order. The title is also the key of its row, so no two entries may share one.
 */
const features: { icon: IconName; title: string; text: string; hasMore?: boolean }[] = [
  { icon: 'store', title: 'Store Information', text: 'Show your address, phone number and website to people who search on Google.' },
  { icon: 'box', title: 'Store Products', text: 'Let them see some of your products before they visit you.', hasMore: true },
];

/** What a business profile on Google brings. */
export default function GMBOnboarding() {
  // A screen may stay mounted under the ones opened from it. Hiding the status bar only while this
  // one is in front gives the bar back to the others.
  const isFocused = useIsFocused();
  const goOn = () => {
    // The 1 is the value of `INTEGRATIONS_ONBOARDING_STATUS_COMPLETE`. It is set before leaving,
    // so the next screen already finds it in the store.
    dispatch(setGMBOnboardingStatus(1));
    navigateToRoute('GMB_OVERVIEW');
  };
  // Only the texts and the card scroll; the two buttons stay in `BottomActions` below them.
  // Dismiss is an outlined button with its shadow and border taken off, so that it reads as plain
  // text beneath the main one.
  return (
    <Screen style={styles.plain}>
      {isFocused ? <StatusBar hidden /> : null}
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <View style={styles.disc}>
          <GoogleLogo size={36} />
        </View>
        <Text role="heading" style={styles.title}>
          Google My Business
        </Text>
        <Text style={styles.text}>Here’s what you can do</Text>
        <View style={styles.card}>
          {features.map(({ icon, title, text, hasMore }) => (
            <View key={title} style={styles.feature}>
              <Icon name={icon} color={Colors.primary} />
              <View style={styles.texts}>
                <Text style={Typography.bodyBigSemiBold}>{title}</Text>
                <Text style={styles.small}>{text}</Text>
                {hasMore ? (
                  <View style={styles.more}>
                    <Text style={styles.moreText}>Learn More</Text>
                    <Icon name="arrow-right" size={14} color={Colors.primary} />
                  </View>
                ) : null}
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomActions mainContainerStyle={styles.actions}>
        <PrimaryButton title="Continue" handlePress={goOn} />
        <PrimaryButton
          mode="outlined"
          title="Dismiss"
          ButtonIcon={<Icon name="arrow-right" size={16} color={Colors.textGrey} />}
          handlePress={() => navigateToRoute('INTEGRATIONS')}
          containerStyle={styles.flat}
          buttonStyle={styles.dismiss}
          titleStyle={styles.dismissText}
        />
      </BottomActions>
    </Screen>
  );
}

/**
 * The disc is a circle because its radius of 36 is half its side of 72; change them together.
 * `flat` and `dismiss` belong to the same button: one goes to its container, the other to the
 * button itself.
 */
const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  page: { alignItems: 'center', padding: 16, paddingTop: 32 },
  disc: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 36, backgroundColor: Colors.whitishGrey },
  title: { ...Typography.header, marginTop: 12 },
  text: { color: Colors.textGrey, marginTop: 4 },
  card: { alignSelf: 'stretch', gap: 20, marginTop: 24, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey },
  feature: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  small: { ...Typography.bodyMedium, color: Colors.textGrey },
  more: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
  moreText: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  actions: { flexDirection: 'column', gap: 4 },
  flat: { boxShadow: 'none' },
  dismiss: { borderWidth: 0 },
  dismissText: { ...Typography.bodyBigMedium, color: Colors.textGrey },
});
