/*
 * Tells the merchant that Google is still checking the profile and that an email will follow. The
 * page is fixed: it reads no state and does not watch for the result. `GMBOverview` opens it after
 * setting the pending status, and Done leads to the integrations.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { ResultPage } from '@/components/results/ResultPage';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors } from '@/theme';

export default function GMBPendingVerification() {
  return (
    <ResultPage
      picture={
        <View style={styles.disc}>
          <Icon name="clock" size={72} color={Colors.amberDark} strokeWidth={1.5} />
        </View>
      }
      title="Pending Verification"
      body="Your google my business profile is being verified by Google. An email will be sent to notify you when your profile has been successfully verified."
      hasConfetti={false}
    >
      <PrimaryButton title="Done" handlePress={() => navigateToRoute('INTEGRATIONS')} />
    </ResultPage>
  );
}

/**
 * The radius of 70 is half of 140, which makes the disc round.
 */
const styles = StyleSheet.create({
  disc: { width: 140, height: 140, alignItems: 'center', justifyContent: 'center', borderRadius: 70, backgroundColor: Colors.lightOrange },
});
