/*
 * Sets up the Formik form for the business details and places its button below the fields.
 * `DetailsForm` reads the form from context, while `useBasicSetup` supplies the submit handler.
 */
import { useNavigation } from '@react-navigation/native';
import { Formik } from 'formik';
import { KeyboardAvoidingView } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { EntryPage } from '@/components/headers/EntryPage';
import { goBack } from '@/navigation/core/navigate';
import { Layout } from '@/theme';
import { detailsSchema, emptyDetails } from '../../logic/basicSetup';
import { DetailsForm } from './DetailsForm';
import { useBasicSetup } from './useBasicSetup';

/** The second page of the set-up: the business itself. */
export default function SetupStep1V2() {
  // Without a page to return to, no handler is passed to the page's frame.
  const canGoBack = useNavigation().canGoBack();
  // The handler returns a promise, and Formik keeps `isSubmitting` true until it resolves.
  const submit = useBasicSetup();
  // Leaving a field checks nothing; changes and submits do. An untouched form has no errors yet,
  // so the button is enabled and its first press reveals what is missing.
  return (
    <Formik initialValues={emptyDetails} validationSchema={detailsSchema} validateOnBlur={false} onSubmit={submit}>
      {({ submitForm, isSubmitting, isValid }) => (
        <EntryPage goBack={canGoBack ? () => goBack() : undefined}>
          <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
            <DetailsForm />
            <BottomActions>
              <PrimaryButton title="Continue" handlePress={submitForm} loading={isSubmitting} disabled={!isValid} />
            </BottomActions>
          </KeyboardAvoidingView>
        </EntryPage>
      )}
    </Formik>
  );
}
