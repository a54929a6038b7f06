/*
 * Shows the page of a deactivated account, with a button to recover it and a link to sign out.
 * Everything hangs on `deleted_at` in the store. A successful recovery loads the account's record
 * into that store, so once the date is gone this component renders again, shows nothing and goes
 * back by itself.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AccountDeactivated } from '@/assets/pictures/AccountDeactivated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { ResultPage } from '@/components/results/ResultPage';
import { screenWidth } from '@/components/screenSize';
import { goBack } from '@/navigation/core/navigate';
import { signOut } from '@/services/rest';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { daysLeft } from '../logic/daysLeft';
import { useRecovery } from './useRecovery';

/** All that the app shows to the owner of a deleted account: it can still be recovered for a while. */
export default function DeleteAccountSuccessScreen() {
  const { deleted_at: deletedAt } = useAppSelector(getAccountDetails);
  // The hooks stand above the early return because React needs the same ones in the same order on
  // each render.
  const { run: performRecoverAccountAction, isBusy: isRecovering } = useRecovery();
  // A link may name this page while nothing was deleted.
  useEffect(() => {
    if (!deletedAt) goBack();
  }, [deletedAt]);
  // The effect runs only after a render, so this keeps the page blank until then and spares
  // `daysLeft` a missing date.
  if (!deletedAt) return null;

  return (
    <ResultPage
      picture={<AccountDeactivated />}
      hasConfetti={false}
      title="Your account has been deactivated"
      body={`Your store and its data have been removed. Reactivate your account within ${daysLeft(deletedAt)} days to recover your data`}
    >
      <PrimaryButton title="Recover your Account" handlePress={() => performRecoverAccountAction()} loading={isRecovering} containerStyle={styles.button} />
      <PrimaryButtonLink linkText="Logout" handleLinkPress={signOut} linkStyle={styles.logout} containerStyle={styles.link} />
    </ResultPage>
  );
}

/**
 * Worked out once, when the module loads: a screen 400 wide gives a button of 320.
 */
const styles = StyleSheet.create({
  button: { width: screenWidth * 0.8 },
  // As high as a button.
  link: { height: 45, alignContent: 'center' },
  logout: { color: Colors.textGrey },
});
