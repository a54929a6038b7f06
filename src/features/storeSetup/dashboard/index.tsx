/*
 * Shows one onboarding stage at a time on a shared result page. useStages picks the picture, the
 * texts and up to three ways on, and useDemoImport supplies the import that one of them may start.
 * While that import runs, a dimmed indicator lies over the page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { ResultPage } from '@/components/results/ResultPage';
import { TextLink } from '@/components/text/TextLink';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { dispatch } from '@/state/dispatch';
import { setOnboardingStatus } from '@/state/global/actions';
import { Colors, Layout } from '@/theme';
import { useDemoImport } from './useDemoImport';
import { useStages } from './useStages';

/** Leads a new merchant from one first step to the next. Each step takes the place of the one before it. */
export default function OnboardingDashboardScreen() {
  // Runs once, when the screen opens: onboarding counts as complete from then on, whichever stage
  // the merchant reaches.
  useEffect(() => dispatch(setOnboardingStatus(ONBOARDING_STATUS_COMPLETE)), []);
  // Has to come before useStages, which is handed importDemoData.
  const { isImporting, importDemoData } = useDemoImport();
  // Picture is a component and needs its capital letter for JSX. A stage may lack first, second or
  // link; what is missing is not drawn.
  const { Picture, title, text, first, second, link } = useStages(importDemoData);
  return (
    <View style={Layout.screen}>
      <ResultPage picture={<Picture />} title={title} body={text} hasConfetti={false}>
        {first ? <PrimaryButton title={first.title} handlePress={first.go} /> : null}
        {second ? (
          <PrimaryButton title={second.title} handlePress={second.go} color={Colors.borderGrey} titleStyle={styles.secondText} containerStyle={styles.second} />
        ) : null}
        {link ? <TextLink linkText={link.title} handleLinkPress={link.go} containerStyle={styles.link} /> : null}
      </ResultPage>
      <ActivityIndicatorInternal isVisible={isImporting} containerStyle={styles.cover} />
    </View>
  );
}

/**
 * The 66 added to the cover's colour is a hexadecimal opacity, 102 of 255 or 40%, so Colors.black
 * has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  second: { elevation: 0 },
  secondText: { color: Colors.primary },
  // As high as a button.
  link: { height: 45, justifyContent: 'center' },
  cover: { backgroundColor: `${Colors.black}66` },
});
