/*
 * Lists what a connection is good for and leads on to META_ONBOARDING_STEP2. useFirstSignIn reads
 * the route's params for both ways out: Continue hands its start to the next page, and the close
 * button uses its dismiss. The page keeps no state, so MetaError can send a merchant here again
 * after a failure.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { InstagramSales } from '@/assets/pictures/InstagramSales';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { Colors, Layout, Typography } from '@/theme';
import { flowing } from '../logic/flowing';
import { useFirstSignIn } from './useFirstSignIn';

/**
 * Line breaks and runs of spaces are part of these texts, so they go through flowing before they
 * are shown. The raw text is the key in the list, which means that no two reasons may be equal.
 */
const reasons = [
  'Sell Products faster on Instagram when you power   \nyour  DM with Zavlo tools.',
  'Automatically record all IG sales & get business       \nanalytics  from Instagram.',
  'Establish yourself as a Pro IG vendor with receipts \n & invoices you can easily share on Instagram.',
  'Easily pick up any IG conversation from where they  \nstop  with a simple search on Zavlo ',
  'Secure your Instagram contacts & conversations on \n Zavlo, even if you lose your IG account.',
];

/** Why a merchant would connect the shop with Instagram. */
export default function MetaOnboardingStep1() {
  const { start, dismiss } = useFirstSignIn();
  const leave = () => {
    // No services are named here, unlike on META_ONBOARDING, and the test of giving up expects
    // that none of mixpanel, customerIo and uxCam hears of it.
    void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_STAGE_2_DISMISS);
    dismiss();
  };
  // Continue passes start because the next page reads its own params only: without it a merchant
  // on the first steps would end on META_CONNECTED instead of META_ONBOARDING_SUCCESS.
  return (
    <Screen style={styles.plain}>
      <View style={styles.top}>
        <CloseButton color={Colors.arrowGrey} handlePress={leave} />
      </View>
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <InstagramSales width={150} height={150} />
        <Text role="heading" style={styles.title}>
          Instagram Connection
        </Text>
        <Text style={styles.text}>Take all your Zavlo tools to your Instagram DM{'\n'}and transform how you sell on IG.</Text>
        <View style={styles.reasons}>
          {reasons.map((reason) => (
            <View key={reason} style={styles.reason}>
              <Icon name="check-circle" size={20} color={Colors.primary} />
              <Text style={styles.reasonText}>{flowing(reason)}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Continue" handlePress={() => navigateToRoute('META_ONBOARDING_STEP2', start)} />
      </BottomActions>
    </Screen>
  );
}

/**
 * The page centres its children, which would shrink the list to its content; alignSelf stretch
 * gives it the full width, and flex 1 lets a long reason wrap beside its icon.
 */
const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  top: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 16, paddingTop: 16 },
  page: { alignItems: 'center', padding: 16 },
  title: { ...Typography.header, textAlign: 'center', marginTop: 12, marginBottom: 4 },
  text: { color: Colors.textGrey, textAlign: 'center' },
  reasons: { alignSelf: 'stretch', gap: 16, marginTop: 24 },
  reason: { flexDirection: 'row', gap: 12 },
  reasonText: { ...Typography.bodyMedium, flex: 1 },
});
