/*
 * Shows a form with a single e-mail field and checks what is typed against a yup schema.
 * `useRecordForm` holds the values and the submit step, `AuthForm` wraps the fields, and the
 * button calls `form.submit`. The name "email" ties the parts together: it is the key in the start
 * values, in the schema and on the input.
 */
import { useNavigation } from '@react-navigation/native';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { object } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Colors, Layout, Typography } from '@/theme';
import { AuthForm, noRecord } from '../layout/AuthForm';
import { emailRule } from '../logic/rules';

/**
 * Kept outside the component, so `valuesOf` hands out the same object on each render.
 */
const noValues = { email: '' };
const schema = object({ email: emailRule() });

/** Checks a new address. The back end has no request yet that would take it. */
export default function ChangeEmailAddress() {
  const navigation = useNavigation();
  // `noRecord` is spread first, so the entries after it win over any of the same name.
  const form = useRecordForm({ ...noRecord, valuesOf: () => noValues, schema, send: async () => {} });
  return (
    <Screen style={styles.screen}>
      <Header left handleLeftPress={() => navigation.goBack()} containerStyle={styles.header} />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <SignupHeader title="Change Email Address" subTitle="Enter a new email address" />
          <AuthForm form={form}>
            <FormInput name="email" inputType="email" label="Email Address" />
            <PrimaryButton title="Change Email Address" handlePress={form.submit} containerStyle={styles.submit} titleStyle={styles.submitTitle} />
          </AuthForm>
        </ScrollView>
      </KeyboardAvoidingView>
    </Screen>
  );
}

/**
 * In `submitTitle` the colour comes after the spread, so white holds whatever colour the
 * typography style may bring.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  header: { backgroundColor: Colors.white, paddingBottom: 0 },
  content: { padding: 16 },
  submit: { marginTop: 8 },
  submitTitle: { ...Typography.bodyBigMedium, color: Colors.white },
});
