import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccountDeactivated } from '@/assets/pictures/AccountDeactivated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { goBack } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { logout } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { fetchAccountInfo } from '@/state/settings/actions';
import { getAccountInfo } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { restoreAccount } from '../api/requests';
import { daysLeft } from '../logic/daysLeft';

/** All that the app shows to the owner of a deleted account: it can still be recovered for a while. */
export default function DeleteAccountSuccessScreen() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const { deleted_at: deletedAt } = useAppSelector(getAccountInfo);
  const [isRecovering, setRecovering] = useState(false);
  // A link may name this page while nothing was deleted.
  useEffect(() => { if (!deletedAt) goBack(); }, [deletedAt]);
  if (!deletedAt) return null;

  const performRecoverAccountAction = async () => {
    setRecovering(true);
    try {
      if (await restoreAccount() !== false) {
        dispatch(fetchAccountInfo());
        void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_RECOVER);
      }
    } catch (failure) {
      void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_RECOVER_ERROR);
      if (failure !== NETWORK_ERROR_HANDLED) {
        showAlert({ title: 'Recover Account Failed', desc: 'An error occurred while recovering your account. Please try again' });
      }
    }
    setRecovering(false);
  };

  return (
    <Screen style={styles.screen}>
      <Header containerStyle={styles.header} />
      <View style={styles.upper}>
        <AccountDeactivated />
        <Text role="heading" style={styles.title}>Your account has been deactivated</Text>
        <Text style={styles.text}>
          {`Your store and its data have been removed. Reactivate your account within ${daysLeft(deletedAt)} days to recover your data`}
        </Text>
      </View>
      <View style={[styles.lower, { paddingBottom: bottom + 24 }]}>
        <PrimaryButton title="Recover your Account" handlePress={performRecoverAccountAction} containerStyle={styles.button} />
        <PrimaryButtonLink linkText="Logout" handleLinkPress={() => dispatch(logout())} linkStyle={styles.logout} />
      </View>
      <ActivityIndicatorInternal isVisible={isRecovering} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  header: { backgroundColor: Colors.white },
  upper: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { ...Typography.headerLarge, textAlign: 'center', marginTop: 24 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center', marginTop: 12 },
  lower: { alignItems: 'center', gap: 24 },
  button: { width: '80%' },
  logout: { color: Colors.textGrey },
});
