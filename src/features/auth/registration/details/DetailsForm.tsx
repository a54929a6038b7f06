/*
 * Lays out the fields of the second step and decides when they can be sent. The values live in the
 * Formik form that the parent hands in, and FormInput and SelectInput reach them by name through
 * FormikProvider. Typing in the e-mail and phone fields also starts the checks of useFieldChecks.
 * Their results come back by two ways, as flags for the address and as a field error for the
 * phone, and both hold back the button.
 */
import { FormikProvider } from 'formik';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CustomCheckbox } from '@/components/forms/CustomCheckbox';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import type { RecordForm } from '@/components/forms/useRecordForm';
import { SelectInput } from '@/components/forms/SelectInput';
import { AgreementComponent } from '@/components/text/AgreementComponent';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Colors, Typography } from '@/theme';
import { howMerchantFoundUsOutOptions } from '../../constants';
import { StepPage } from '../StepPage';
import type { Details } from './schema';
import { useFieldChecks } from './useFieldChecks';

interface DetailsFormProps {
  /**
   * The fields get a copy that is never locked, while the button and the checks work with this
   * one.
   */
  form: RecordForm<Details>;
  /**
   * Disables the e-mail field, since the parent registers a Google account without sending a code
   * to its address.
   */
  isGoogleSignIn: boolean;
  /**
   * Not one of the form's values: the parent keeps it in a state of its own and adds it to the
   * details when they are sent.
   */
  checkMarketingComms: boolean;
  handleCheckboxToggle: () => void;
}

export function DetailsForm({ form, isGoogleSignIn, checkMarketingComms, handleCheckboxToggle }: DetailsFormProps) {
  // Picks the follow-up field: 'referral' shows the referral code, 'others' a free text.
  // detailsSchema requires them under the same two values, so both places must change together;
  // otherwise a required field could stay hidden and the form invalid.
  const { hear_about_zavlo } = form.values;
  // isEmailAvailable starts as true and keeps its last value during a new check. After a taken
  // address the message therefore has to be hidden by isCheckingEmail, while the button stays
  // disabled through isBusy.
  const { isEmailAvailable, isCheckingEmail, onEmailChange, onPhoneNumberChange } = useFieldChecks(form);
  // Covers the sending of the form and the check of the address. The check of the phone has no
  // flag, so the button can be pressed while that one is still running.
  const isBusy = form.isLocked || isCheckingEmail;
  // Of another address that is being checked nothing is known yet.
  const isTaken = !isEmailAvailable && !isCheckingEmail;
  // Only the button waits for an answer: a locked field would lose the keyboard.
  const unlocked = { ...form, isLocked: false };
  return (
    <StepPage>
      <SignupHeader title="Create a Zavlo Account" subTitle="Start your stress free business management journey here." />
      <FormikProvider value={unlocked}>
        <FormWrapper style={styles.fields}>
          <View style={styles.names}>
            <FormInput name="first_name" inputType="textName" textInputProps={{ label: 'First Name*' }} containerStyle={styles.name} />
            <FormInput name="surname" inputType="textName" textInputProps={{ label: 'Surname*' }} containerStyle={styles.name} />
          </View>
          <FormInput
            name="email"
            inputType="email"
            textInputProps={{ label: 'Email Address*', disabled: isGoogleSignIn, handleTextChange: onEmailChange }}
            hasCustomError={isTaken}
            error={isTaken ? 'Email address has been taken' : undefined}
          />
          <FormInput
            name="phone"
            inputType="phone"
            leftTextAffix="+234"
            textInputProps={{ label: 'Phone Number*', maxLength: 15, handleTextChange: onPhoneNumberChange }}
          />
          <SelectInput
            name="hear_about_zavlo"
            label="How did you hear about Zavlo?*"
            options={howMerchantFoundUsOutOptions}
            hasPlaceholder={false}
            errorStyle={styles.error}
          />
          {hear_about_zavlo === 'referral' ? (
            <FormInput name="referral_code" inputType="textCapCharacters" textInputProps={{ label: 'Referral Code' }} />
          ) : null}
          {hear_about_zavlo === 'others' ? (
            <FormInput name="others" inputType="textCapCharacters" textInputProps={{ label: 'Please specify how you heard about us*' }} />
          ) : null}
        </FormWrapper>
      </FormikProvider>
      <CustomCheckbox
        label="I’ll like to receive marketing communication and tips from Zavlo"
        isChecked={checkMarketingComms}
        onToggle={handleCheckboxToggle}
        style={styles.consent}
      />
      <PrimaryButton
        title={isCheckingEmail ? 'Validating Info...' : 'Continue'}
        handlePress={form.submit}
        loading={isBusy}
        disabled={isBusy || !isEmailAvailable || !form.isValid}
      />
      <View style={styles.terms}>
        <AgreementComponent />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  names: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  consent: { marginVertical: 12 },
  // At the bottom of the screen, or below the form where that is longer.
  terms: { marginTop: 'auto', paddingHorizontal: 8, paddingTop: 24 },
  error: { ...Typography.bodyMedium, color: Colors.red },
});
