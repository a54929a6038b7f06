import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { TextLink } from '@/components/text/TextLink';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { setOnboardingStatus } from '@/state/global/actions';
import { Colors, Layout } from '@/theme';
import { SuccessPage } from '../components/SuccessPage';
import { useDemoImport } from './useDemoImport';
import { useStages } from './useStages';

/** Leads a new merchant from one first step to the next. Each step takes the place of the one before it. */
export default function OnboardingDashboardScreen() {
  const dispatch = useDispatch();
  useEffect(() => { dispatch(setOnboardingStatus(ONBOARDING_STATUS_COMPLETE)); }, [dispatch]);
  const { isImporting, importDemoData } = useDemoImport();
  const { Picture, title, text, first, second, link } = useStages(importDemoData);
  return (
    <View style={Layout.screen}>
      <SuccessPage picture={<Picture />} title={title} body={text} hasConfetti={false}>
        {first ? <PrimaryButton title={first.title} handlePress={first.go} /> : null}
        {second ? (
          <PrimaryButton title={second.title} handlePress={second.go} color={Colors.borderGrey} titleStyle={styles.secondText} containerStyle={styles.second} />
        ) : null}
        {link ? <TextLink linkText={link.title} handleLinkPress={link.go} containerStyle={styles.link} /> : null}
      </SuccessPage>
      <ActivityIndicatorInternal isVisible={isImporting} containerStyle={styles.cover} />
    </View>
  );
}

const styles = StyleSheet.create({
  second: { elevation: 0 },
  secondText: { color: Colors.primary },
  link: { marginTop: 12 },
  cover: { backgroundColor: `${Colors.black}66` },
});
