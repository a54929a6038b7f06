import { useEffect, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useTopRoom } from '@/components/headers/EntryPage';
import { STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { TextLink } from '@/components/text/TextLink';
import { askToSignOut } from '@/navigation/core/askToSignOut';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { setStoreSetupStatus } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout } from '@/theme';
import { setReasonForStarting } from '../../state/actions';
import { SetupHeader } from '../SetupHeader';
import { GoalRow } from './GoalRow';
import { goals, GOALS_TO_CHOOSE, type StoreSetupGoal } from './goals';

/** The first page of a new merchant: what the app is to do for the business. */
export default function GetStartedV2() {
  const isFocused = useIsFocused();
  const top = useTopRoom();
  const [chosen, setChosen] = useState<readonly StoreSetupGoal[]>([]);

  // Saving the next page's details makes this true as well. The page of congratulations, which lies above then, ends the set-up itself.
  // The shop may have been set up elsewhere, or by a save whose answer never came.
  useEffect(() => dispatch(fetchStoreInfo()), []);
  const isSetUp = useWhenShown(Boolean(useAppSelector(getStoreDetails).meta?.onBoard?.basic_setup));
  useEffect(() => {
    if (isSetUp) dispatch(setStoreSetupStatus(STORE_SETUP_STATUS_COMPLETE));
  }, [isSetUp]);

  const toggle = (goal: StoreSetupGoal) => {
    if (chosen.includes(goal)) setChosen(chosen.filter((other) => other !== goal));
    else if (chosen.length < GOALS_TO_CHOOSE) setChosen([...chosen, goal]);
    else ShowFlashMessage({ message: 'You have selected up to 3 options', backgroundColor: Colors.primary });
  };
  const handleContinue = () => {
    for (const goal of goals) void trackEvent(goal.event, { [goal.event]: chosen.includes(goal) }, 'customer_io');
    dispatch(setReasonForStarting(chosen.map(({ text }) => text)));
    navigateToRoute('STORE_SETUP_STEP1V2');
  };

  return (
    <View style={[Layout.screen, { paddingTop: top }]}>
      {isFocused ? <StatusBar hidden /> : null}
      <SetupHeader title={'What are the 3 most important things\nyou want to use Zavlo for?'} containerStyle={styles.header} titleStyle={styles.title} />
      <ScrollView contentContainerStyle={styles.list}>
        {goals.map((goal) => (
          <GoalRow key={goal.id} goal={goal} isChosen={chosen.includes(goal)} handlePress={() => toggle(goal)} />
        ))}
        {/* Whoever came here by the wrong account must not have to set up a shop for it. */}
        <TextLink linkText="Sign Out" handleLinkPress={askToSignOut} linkStyle={styles.signOut} containerStyle={styles.way} />
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Continue" handlePress={handleContinue} disabled={chosen.length !== GOALS_TO_CHOOSE} />
      </BottomActions>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 8, marginBottom: 16 },
  // Each of the two lines fits a screen 360 wide.
  title: { fontSize: 21, lineHeight: 29 },
  signOut: { color: Colors.textGrey },
  // As high as a button.
  way: { height: 45, alignSelf: 'center', justifyContent: 'center' },
  list: { paddingHorizontal: 16, paddingBottom: 16, gap: 10 },
});
