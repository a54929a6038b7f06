/*
 * Puts a step's fields into a Formik form between a header with "Save" and a bar with "Next".
 * "Save" submits the form, which ends in `save` and its message; "Next" only navigates, without
 * submitting or validating. Both are held back while a submission runs. The children find the form
 * through Formik's context, and its values last as long as the page is mounted.
 */
import type { ReactNode } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { Formik } from 'formik';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ProgressBar } from '@/components/display/ProgressBar';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { besideKeyboard } from '@/platform/keyboard';
import { showToast } from '@/services/feedback';
import { Colors, Layout, Typography } from '@/theme';

interface GMBStepProps {
  /**
   * Feeds only the progress bar. The order of the steps comes from `next`, so moving a step means
   * changing both.
   */
  number: number;
  icon: IconName;
  title: string;
  text: string;
  /**
   * Should have a key for each field the children use; one without starts as undefined.
   */
  initialValues: Record<string, unknown>;
  next: 'GMB_STORE_LOCATION' | 'GMB_CONTACT_INFORMATION' | 'GMB_STORE_IMAGES' | 'GMB_OVERVIEW';
  children: ReactNode;
}

/**
 * What the bar counts up to: the store images, as step 4, stand at 4 of 5.
 */
const STEPS = 5;
/** Google can't be given anything yet. */
const save = async () => {
  // The function has to stay async: Formik ends a submission by itself only when it gets a
  // promise. After a plain function `isSubmitting` would stay true, and "Save" would remain
  // disabled.
  showToast('This feature is not available yet. Stay tuned...');
};

/**
 * Only dims the word; it is `isRightDisabled` on the header that holds back a second press.
 */
const SaveButton = ({ loading }: { loading: boolean }) => <Text style={[styles.save, loading && styles.busy]}>Save</Text>;

/** The frame of each step of a business profile. What is typed stays on its own page. */
export function GMBStep({ number, icon, title, text, initialValues, next, children }: GMBStepProps) {
  // Earlier steps stay mounted below the current one. Without this check their `StatusBar` would
  // go on hiding the bar on pages that want it shown.
  const isFocused = useIsFocused();
  return (
    <Formik initialValues={initialValues} onSubmit={save}>
      {({ isSubmitting, submitForm }) => (
        <Screen>
          {isFocused ? <StatusBar hidden /> : null}
          <Header
            title="Google My Business"
            left
            rightComponent={<SaveButton loading={isSubmitting} />}
            handleRightPress={submitForm}
            isRightDisabled={isSubmitting}
          />
          <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
            <ScrollView {...besideKeyboard} style={Layout.screen} contentContainerStyle={styles.page}>
              <ProgressBar currentStep={number} totalNumberOfSteps={STEPS} />
              <View style={styles.head}>
                <Icon name={icon} color={Colors.primary} />
                <Text role="heading" style={Typography.header1}>
                  {title}
                </Text>
              </View>
              <Text style={styles.text}>{text}</Text>
              <FormWrapper style={styles.fields}>{children}</FormWrapper>
            </ScrollView>
          </KeyboardAvoidingView>
          <BottomActions>
            <PrimaryButton title="Next" loading={isSubmitting} handlePress={() => navigateToRoute(next)} />
          </BottomActions>
        </Screen>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({
  save: { ...Typography.bodyBigSemiBold, color: Colors.primary },
  busy: { opacity: 0.3 },
  page: { gap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  text: { color: Colors.textGrey },
  fields: { gap: 12, marginTop: 8 },
});
