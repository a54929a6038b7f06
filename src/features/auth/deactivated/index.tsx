import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { AccountDeactivated } from '@/assets/pictures/AccountDeactivated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { screenWidth } from '@/components/screenSize';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { goBack } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { logout } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { fetchAccountInfo } from '@/state/settings/actions';
import { getAccountInfo } from '@/state/settings/selectors';
import { Colors, Layout } from '@/theme';
import { restoreAccount } from '../api/requests';
import { ResultPage } from '../layout/ResultPage';
import { daysLeft } from '../logic/daysLeft';

/** All that the app shows to the owner of a deleted account: it can still be recovered for a while. */
export default function DeleteAccountSuccessScreen() {
  const dispatch = useDispatch();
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
    <View style={Layout.screen}>
      <ResultPage
        picture={<AccountDeactivated />}
        hasConfetti={false}
        title="Your account has been deactivated"
        body={`Your store and its data have been removed. Reactivate your account within ${daysLeft(deletedAt)} days to recover your data`}
      >
        <PrimaryButton title="Recover your Account" handlePress={performRecoverAccountAction} containerStyle={styles.button} />
        <PrimaryButtonLink linkText="Logout" handleLinkPress={() => dispatch(logout())} linkStyle={styles.logout} containerStyle={styles.link} />
      </ResultPage>
      <ActivityIndicatorInternal isVisible={isRecovering} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: screenWidth * 0.8 },
  // As high as a button.
  link: { height: 45, alignContent: 'center' },
  logout: { color: Colors.textGrey },
});
