/*
 * Introduces staff accounts in two steps, a modal in the centre and then the hint that
 * OnboardingModal draws. The first step needs both hasNoStaff and a flag in the store; the second
 * hangs on local state alone. Both ways out of the first step clear the flag, and they differ only
 * in whether the hint follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors } from '@/theme';
import { setStaffAccountFirstLaunch } from '../state/actions';
import { OnboardingModal } from './OnboardingModal';

/** Explains once, to a merchant without staff, what they are for and how they are added. */
export function FirstLaunch({ hasNoStaff }: { hasNoStaff: boolean }) {
  const isFirst = useAppSelector(({ staffaccount }) => staffaccount.isStaffAccountFirstLaunch);
  // Separate from the flag, which goOn has already cleared by the time that the hint is drawn.
  const [isPointing, setPointing] = useState(false);
  const skip = () => dispatch(setStaffAccountFirstLaunch(false));
  // Dismissing the modal counts as "Next" and leads to the hint too; only "Skip" ends the
  // introduction at once.
  const goOn = () => {
    skip();
    setPointing(true);
  };
  return (
    <>
      <CenterModal
        isModalVisible={hasNoStaff && isFirst}
        handleModalDismiss={goOn}
        hasDismissButton={false}
        ModalIcon={
          <View style={styles.disc}>
            <Icon name="users" size={32} color={Colors.primary} />
          </View>
        }
        modalTitle="Staff Account"
        modalBody="You can now add staff working for you to your zavlo store and assign them roles to make running business easier."
        modalButtonTitle="Next"
        handleModalButtonPress={goOn}
        hasSecondaryText
        secondaryText="Skip"
        handleSecondaryTextPress={skip}
      />
      <OnboardingModal isModalVisible={isPointing} handleModalDismiss={() => setPointing(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  disc: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
});
