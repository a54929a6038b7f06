import { useNavigation } from '@react-navigation/native';
import { Formik } from 'formik';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { goBack } from '@/navigation/core/navigate';
import { Colors, Layout } from '@/theme';
import { detailsSchema, emptyDetails } from '../../logic/basicSetup';
import { DetailsForm } from './DetailsForm';
import { useBasicSetup } from './useBasicSetup';

/** The second page of the set-up: the business itself. */
export default function SetupStep1V2() {
  const canGoBack = useNavigation().canGoBack();
  const { submit, isSaving } = useBasicSetup();
  return (
    <Formik initialValues={emptyDetails} validationSchema={detailsSchema} validateOnBlur={false} onSubmit={submit}>
      {({ submitForm, isSubmitting, isValid }) => (
        <Screen style={styles.page}>
          <Header left={canGoBack} handleLeftPress={() => goBack()} containerStyle={styles.header} />
          <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
            <DetailsForm isLocked={isSaving} />
            <BottomActions><PrimaryButton title="Continue" handlePress={submitForm} loading={isSubmitting} disabled={!isValid} /></BottomActions>
          </KeyboardAvoidingView>
        </Screen>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  header: { backgroundColor: Colors.white },
});
