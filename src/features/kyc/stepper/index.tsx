import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityStatus } from '@/components/results/ActivityStatus';
import { LoadedRecord, reloadAccount, reloadStore } from '@/features/settings/public';
import { useParams } from '@/navigation/core/useParams';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { onBackButton } from '@/platform/backButton';
import { useAppSelector } from '@/state/rootState';
import { Colors } from '@/theme';
import { textOf } from '@/utils/answer';
import { useTierChoice } from '../api/useTierChoice';
import { CacVerification } from '../cac/CacVerification';
import { KYC_STAGES } from '../constants';
import { BvnVerification } from '../identity/BvnVerification';
import { NinVerification } from '../identity/NinVerification';
import { stepLabels } from '../logic/stepLabels';
import { reachedTier } from '../logic/verification';
import { getDesiredTier, getVerificationStage } from '../state/selectors';
import { ProgressBar } from './ProgressBar';
import { useVerificationEnd } from './useVerificationEnd';

/** The profile follows the tier that the owner is working on. */
function useTierInProfile(chosenTier: 1 | 2) {
  const { run } = useTierChoice();
  // Only while this page is in front: it would take back the tier that is chosen on a page above it.
  const savedTier = useWhenShown(useAppSelector(getDesiredTier));
  const save = useEffectEvent(run);
  // An answer may bring the old tier back: saved for that again, it would be sent without end.
  const replaced = useRef<number>(undefined);
  useEffect(() => {
    if (savedTier === chosenTier || savedTier === replaced.current) return;
    replaced.current = savedTier;
    void save(chosenTier);
  }, [savedTier, chosenTier]);
}

/** Leads the owner through the checks of a tier, one after the other. Which is next follows from the records alone. */
function KycVerificationScreen() {
  const tier = textOf(useParams('KYC_VERFICATION_SCREEN').verificationTier).toLowerCase();
  const chosenTier = tier === 'tierone' ? 1 : 2;
  useTierInProfile(chosenTier);
  // A check may take its time, and pressing back would lose it.
  useEffect(() => onBackButton(() => true), []);

  const { finish, isEnding } = useVerificationEnd();
  const current = useAppSelector(getVerificationStage);
  const [stage, setStage] = useState(current);
  // A step says that it went well until the owner has read it, also when the new record comes before; the last one until it is known where it leads.
  const [isUnread, setUnread] = useState(false);
  const reached = reachedTier(stage);
  const endingBy = (goOn: () => unknown) => ({
    handleVerified: () => setUnread(true),
    handleDone: () => {
      setUnread(false);
      return goOn();
    },
  });
  if (!isEnding && !isUnread && stage !== current) setStage(current);

  return (
    <Screen style={styles.page}>
      {useIsFocused() ? <StatusBar hidden /> : null}
      <Header left containerStyle={styles.page} />
      <View style={styles.progress}>
        <ProgressBar completed_steps={stage.number_of_steps_completed} labels={stepLabels(stage, tier === 'tiertwo')} />
      </View>
      {stage.kycStage === KYC_STAGES.KYC_BVN_STAGE ? <BvnVerification {...endingBy(reloadAccount)} /> : null}
      {stage.kycStage === KYC_STAGES.KYC_NIN_STAGE ? (
        <NinVerification desired_tier={chosenTier} {...endingBy(chosenTier === 1 ? () => finish(reloadAccount) : reloadAccount)} />
      ) : null}
      {stage.kycStage === KYC_STAGES.KYC_CAC_STAGE && chosenTier === 2 ? <CacVerification {...endingBy(() => finish(reloadStore))} /> : null}
      {/* Nothing else says so when the last check's answer was lost, and an owner who comes back later finds no step left. */}
      {reached >= chosenTier ? (
        <ActivityStatus
          activityTitle="Verification Successful"
          activityInformation={`Your account has been successfully verified and upgraded to tier ${reached}`}
          handlePrimaryButtonPress={() => finish(reloadAccount)}
          primaryLoading={isEnding}
        />
      ) : null}
    </Screen>
  );
}

export default () => (
  <LoadedRecord of="account">
    <KycVerificationScreen />
  </LoadedRecord>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  progress: { marginHorizontal: 16, marginTop: 20 },
});
