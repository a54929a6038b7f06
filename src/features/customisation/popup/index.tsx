/*
 * Shows an invitation to customise the website, with one button to the themes and one to leave.
 * For a merchant whose introduction is still marked incomplete it stays for half a second and then
 * gives way to the introduction. The status is read from the shared state, but only its value at
 * the first render decides.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomizeFeatures } from '@/assets/pictures/CustomizeFeatures';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import { Text } from '@/components/text/Text';
import { ONBOARDING_STATUS_INCOMPLETE } from '@/constants/values';
import { useOwnersPage } from '@/features/auth/public';
import { goBack, navigateToRoute, replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';

/** Invites to customise the website. A merchant who has never seen the introduction is led to it. */
export default function CustomizationPopup() {
  useOwnersPage();
  const { top, bottom } = useSafeAreaInsets();
  const status = useAppSelector((state) => state.global.customizationOnboardingStatus);
  // Kept from the first render, so a status that changes while the page is open neither starts the
  // timer nor stops it.
  const [isNew] = useState(status === ONBOARDING_STATUS_INCOMPLETE);
  useEffect(() => {
    if (!isNew) return undefined;
    // Replaces this page instead of opening on top of it: going back from the introduction would
    // otherwise land here.
    const timer = setTimeout(() => replaceRoute('CUSTOMIZATION_ONBOARDING'), 500);
    // Whoever dismisses the page within the 500 ms must not be taken to the introduction
    // afterwards.
    return () => clearTimeout(timer);
  }, [isNew]);
  return (
    <View style={[Layout.screen, styles.page, { paddingTop: top + 24, paddingBottom: bottom + 16 }]}>
      <StatusBar style="dark" />
      <View style={styles.picture}>
        <CustomizeFeatures width="100%" height="100%" />
      </View>
      <Text role="heading" style={styles.title}>
        Customize Features Of Your Website
      </Text>
      <Text style={styles.text}>You can now customize features of your website to suit your preference.</Text>
      <PrimaryButton title="Start Customizing" handlePress={() => navigateToRoute('STORE_THEME')} />
      <DialogTextAction text="Dismiss" handlePress={() => goBack(resetToMainTabs)} containerStyle={styles.dismiss} />
    </View>
  );
}

/**
 * The picture takes whatever height the texts and buttons leave, so these stay at the foot of the
 * page.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 24 },
  picture: { flex: 1, marginBottom: 24 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center', marginTop: 8, marginBottom: 28 },
  dismiss: { marginTop: 8 },
});
