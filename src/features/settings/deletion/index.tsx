import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { FormInputComponent } from '@/components/forms/FormInput';
import { RadioMark } from '@/components/forms/RadioMark';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { QuestionDialog, useQuestion } from '@/components/overlays/QuestionDialog';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useOwnersPage } from '@/features/auth/public';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { besideKeyboard } from '@/platform/keyboard';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { withReason } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { Colors, Layout, StyleConstants, Typography } from '@/theme';
import { reloadAccount } from '../api/kept';
import { deleteAccount } from '../api/requests';

const OTHER = 'Other';
const reasons = [
  'I am closing my business.',
  'I no longer need zavlo for my business.',
  'I’m migrating to another platform.',
  'I am not satisfied with what zavlo offers.',
  OTHER,
];

const certainty = {
  title: 'Delete your account',
  body: 'Your store and it’s data will be erased. Are you sure you want to continue?',
  button: 'Delete Account',
};

/** Deletes the account with its shop, which only the owner may do. The account's new record then takes the app to where it can be recovered. */
export default function DeleteAccount() {
  useOwnersPage();
  const [reason, setReason] = useState('');
  const [feedback, setFeedback] = useState('');
  const question = useQuestion();
  const { run, isBusy } = useChange({
    send: deleteAccount,
    handleDone: () => {
      const reloaded = reloadAccount();
      void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_DELETE);
      return reloaded;
    },
    handleFailed: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_DELETE_ERROR);
    },
    handleProblem: (problem) => {
      if (problem.kind === 'told' || problem.kind === 'aborted') return false;
      showAlert({ title: 'Delete Account Failed', desc: withReason('An error occurred while deleting your account. Please try again', problem) });
      return true;
    },
    reload: reloadAccount,
  });
  const text = reason === OTHER ? feedback : reason;
  return (
    <Screen style={styles.page}>
      <Header left containerStyle={styles.page} />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView {...besideKeyboard} contentContainerStyle={styles.content}>
          <Text role="heading" style={Typography.header}>
            Delete your account
          </Text>
          <Text style={styles.text}>We’re sad to see you go. Please let us know how we can do better by telling us why you want to delete your account.</Text>
          <View role="radiogroup" aria-label="Reason">
            {reasons.map((one) => (
              <Reason key={one} text={one} isChosen={one === reason} handlePress={() => setReason(one)} />
            ))}
          </View>
          {reason === OTHER ? (
            <FormInputComponent
              aria-label="Feedback"
              placeholder="Please give us your feedback..."
              multiline
              height={120}
              value={feedback}
              handleValueChange={setFeedback}
              textInputStyle={!feedback && styles.placeholder}
            />
          ) : null}
        </ScrollView>
        <BottomActions mainContainerStyle={styles.footer}>
          <PrimaryButton
            title="Delete Account"
            config={reason !== '' && StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
            disabled={text === ''}
            disabledStyle={styles.disabled}
            handlePress={() => question.ask(certainty)}
          />
          <PrimaryButtonLink linkText="Cancel" handleLinkPress={() => goBack(resetToMainTabs)} />
        </BottomActions>
      </KeyboardAvoidingView>
      <ActivityIndicatorInternal isVisible={isBusy} />
      <QuestionDialog question={question} confirm={() => run(text)} />
    </Screen>
  );
}

const Reason = ({ text, isChosen, handlePress }: { text: string; isChosen: boolean; handlePress: () => void }) => (
  <Pressable role="radio" aria-checked={isChosen} onPress={handlePress} style={({ pressed }) => [styles.reason, pressed && styles.pressed]}>
    <RadioMark isChosen={isChosen} />
    <Text style={styles.reasonText}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { padding: 16, gap: 12 },
  text: { color: Colors.textGrey },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  reasonText: { flex: 1 },
  placeholder: { ...Typography.bodySmallItalic, fontSize: Typography.bodyBig.fontSize },
  disabled: { backgroundColor: Colors.greyMedium },
  footer: { flexDirection: 'column', gap: 16 },
});
