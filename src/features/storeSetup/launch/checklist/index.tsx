/*
 * Shows the launch checklist: a progress bar, one card for each step, and a button that unlocks
 * when the onboarding is complete. Everything is derived on each render from the shop's record in
 * the state, and nothing is marked as done here. useChecklistOpened asks for the record when the
 * page opens, and pulling down asks again; the new record then arrives through the selectors. A
 * card leads to the screen of its step, and the button replaces the checklist with the success
 * screen.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ProgressBar } from '@/components/display/ProgressBar';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Text } from '@/components/text/Text';
import { replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails, hasSettlementAccount } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { getCurrentStepToActivate } from '../../logic/onboardingSteps';
import type { OnboardingProgress } from '../../types';
import { launchSteps } from './steps';
import { StepsTpActivateWebsiteCard } from './StepsTpActivateWebsiteCard';
import { useChecklistOpened } from './useChecklistOpened';

/**
 * The refresh indicator stays for this fixed time, whether the record arrives sooner or later.
 */
const REFRESH_MS = 1000;
/**
 * Stands in for a record without meta or onBoard, so that the reads below find undefined fields
 * and do not fail.
 */
const nothingDone: OnboardingProgress = {};

/** The way to a website of one's own. What is done, the back end says; this page only follows the shop's record. */
export default function StepsToActivateWebsite() {
  const { firstTimeInApp } = useParams('STEP_TO_ACTIVATE_WEBSITE');
  const progress = useAppSelector(getStoreDetails).meta?.onBoard ?? nothingDone;
  // Only hasCompletedOnboarding unlocks the button, while its title goes by bank, store
  // information and shipping. With all done but the product, the page shows 3/4 and a button that
  // says "Done" but stays disabled.
  const { number_of_steps_completed, hasCompletedOnboarding } = getCurrentStepToActivate(progress);
  // The bank account comes from another part of the state and can be there before the progress
  // knows of it. It affects where the bank card leads, not whether that card is done.
  const steps = launchSteps(progress, useAppSelector(hasSettlementAccount));
  // A missing field becomes false, so that a later change from undefined to false does not run the
  // effect in there again.
  useChecklistOpened(Boolean(progress.completed), Boolean(firstTimeInApp));

  const [isRefreshing, setRefreshing] = useState(false);
  // The timer starts when the indicator appears. The cleanup stops it if the page goes away first,
  // so no state is set afterwards.
  useEffect(() => {
    if (!isRefreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), REFRESH_MS);
    return () => clearTimeout(timer);
  }, [isRefreshing]);
  // The indicator is switched on first, and the load is not waited for: the timer alone switches
  // it off.
  const refresh = () => {
    setRefreshing(true);
    dispatch(fetchStoreInfo());
  };

  return (
    <Screen style={styles.page}>
      <Header left handleLeftPress={() => resetToMainTabs()} containerStyle={styles.header} />
      <ScrollView contentContainerStyle={styles.content} refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}>
        <SignupHeader title="Complete the next steps to launch your website." subTitle="You can complete these anytime" containerStyle={styles.title} />
        <View style={styles.progress}>
          <ProgressBar currentStep={number_of_steps_completed} totalNumberOfSteps={steps.length} stepHeaderStyle={styles.bar} />
          <Text style={styles.count}>{`${number_of_steps_completed}/${steps.length}`}</Text>
        </View>
        <Text style={styles.label}>Remaining Steps</Text>
        {steps.map(({ id, title, subtitle, isDone, open }) => (
          <StepsTpActivateWebsiteCard key={id} title={title} subtitle={subtitle} completed={isDone} disabled={isDone} onPress={open} />
        ))}
      </ScrollView>
      <BottomActions>
        <PrimaryButton
          title={progress.bank && progress.completed_store_info && progress.hasShipping ? 'Done' : 'Save'}
          disabled={!hasCompletedOnboarding}
          disabledStyle={styles.disabled}
          handlePress={() => replaceRoute('STEP_COMPLETED_SUCCESS_V2')}
        />
      </BottomActions>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  header: { backgroundColor: Colors.white, paddingBottom: 0 },
  content: { padding: 16, paddingBottom: 24, gap: 12 },
  title: { marginBottom: 12 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flex: 1, width: 'auto' },
  count: Typography.bodyMediumMedium,
  label: { ...Typography.bodyBigSemiBold, marginTop: 8 },
  disabled: { backgroundColor: Colors.greyMedium },
});
