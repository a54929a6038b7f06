import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Layout, Typography } from '@/theme';
import { StepIndicator } from '../components/StepIndicator';

const labels = ['Domain Provider', 'Connect Domain', 'DNS Records'];

interface StepPageProps {
  step: 1 | 2 | 3;
  /** This step is done: its way to the next one fills up. */
  isDone: boolean;
  title: string;
  buttonTitle?: string;
  isButtonDisabled?: boolean;
  isBusy?: boolean;
  handlePress: () => unknown;
  children: ReactNode;
}

/** One of the three steps to connect a domain that was bought elsewhere. */
export function StepPage({ step, isDone, title, buttonTitle = 'Continue', isButtonDisabled, isBusy, handlePress, children }: StepPageProps) {
  const ways = {
    1: [{ from: 0, fill: isDone ? 1 : 0.3 }, { fill: 0 }],
    2: [{ from: 0.3, fill: 1 }, { fill: isDone ? 1 : 0 }],
    3: [
      { from: 1, fill: 1 },
      { from: 0.3, fill: 1 },
    ],
  }[step];
  // The last step is green only once it is done; the others are from the start.
  const reached = step === 3 && !isDone ? 2 : step;
  return (
    <Screen style={styles.page}>
      <Header left containerStyle={styles.page} />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView {...besideKeyboard} contentContainerStyle={styles.content}>
          <StepIndicator labels={labels} reached={reached} ways={ways} />
          <View style={styles.step}>
            <Text style={styles.number}>Step {step}</Text>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            {children}
            <PrimaryButton title={buttonTitle} handlePress={handlePress} disabled={isButtonDisabled} loading={isBusy} containerStyle={styles.button} />
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingBottom: 32 },
  step: { padding: 16 },
  number: { ...Typography.bodyMediumSemiBold, color: Colors.green },
  title: { ...Typography.header2, marginTop: 4, marginBottom: 20 },
  button: { marginTop: 28 },
});
