/*
 * Leads the owner through three phases in one sheet: prompt shows what the account holds, edit
 * corrects it, and confirm asks once more before saving. The phase is the state kept here, while
 * the values live in the form of useIdentityReview and so survive the way between edit and
 * confirm. The current phase supplies title, content and buttons, and ReviewSheet draws them.
 * Skipping and a finished save both end in goOn.
 */
import { useState, type RefObject } from 'react';
import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { IdentityPaper } from '@/assets/pictures/IdentityPaper';
import { Divider } from '@/components/display/Divider';
import { FormWrapper } from '@/components/forms/FormWrapper';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { IdentityFields, shownDate } from '@/features/settings/public';
import { replaceRoute } from '@/navigation/core/navigate';
import type { RouteParams } from '@/navigation/core/params';
import { tellProblem } from '@/services/rest';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { ReviewSheet, ReviewText, type PhaseView, type ReviewPhase } from '../review/ReviewSheet';
import { useIdentityReview } from './useIdentityReview';

interface ReviewProfileModalProps {
  sheet: RefObject<SheetRef | null>;
  /** The owner has chosen a tier already. */
  skipTierSelectionScreen: boolean;
  /**
   * Used when skipTierSelectionScreen is true; otherwise the owner goes to KYC_INFORMATION and
   * this value is not passed on.
   */
  verificationTier: RouteParams['KYC_VERFICATION_SCREEN']['verificationTier'];
}

/** The owner's name and birthday as the account has them: to compare, to correct and to confirm. */
export function ReviewProfileModal({ sheet, skipTierSelectionScreen, verificationTier }: ReviewProfileModalProps) {
  const [phase, setPhase] = useState<ReviewPhase>('prompt');
  const { name } = useAppSelector(getAccountDetails);
  const goOn = () => {
    if (skipTierSelectionScreen) replaceRoute('KYC_VERFICATION_SCREEN', { verificationTier });
    else replaceRoute('KYC_INFORMATION');
  };
  // No handleSaved is given, so staysOpen answers false and the form leaves through goOn once the
  // save is done. PreviewndUpdateProfile passes one to show its own sheet first.
  const { form, dateError, askDate } = useIdentityReview({
    leave: goOn,
    tell: (problem) => tellProblem(problem, 'Action Failed', 'Updating profile failed. Please try again'),
  });
  // Read from the form and not from the account, because the confirm phase must name what is about
  // to be saved.
  const { first_name, middle_name, last_name, date_of_birth } = form.values;
  // A stored '1990-05-05 00:00:00' is shown as 05/05/1990; without a date the prompt falls back to
  // N/A.
  const date = shownDate(date_of_birth);
  const picture = <IdentityPaper width={70} height={70} />;

  const skip = () => {
    form.letGo();
    goOn();
  };
  // The form resolves to an object of errors by field, empty when there are none. The date is
  // asked for separately, and before the errors are counted, so that its message appears even when
  // a name is wrong too. The confirm phase is reached with both in order.
  const handleEditPhasePrimaryBtnPress = async () => {
    const wrong = await form.validateForm();
    if (askDate() && Object.keys(wrong).length === 0) setPhase('confirm');
  };
  // Functions rather than finished views, so that just the current phase is built on a render.
  const views: Record<ReviewPhase, () => PhaseView> = {
    prompt: () => ({
      next: { title: 'Continue', press: () => setPhase('edit') },
      back: { title: 'Skip', press: skip },
      content: (
        <>
          <ReviewText picture={picture} title="Review Your Name & DoB">
            Please note that in order to complete your verification, the name on your Zavlo account must match the name on your BVN & NIN records.
          </ReviewText>
          <Divider style={styles.divider} />
          <Text style={styles.label}>Below is the Name and DoB on your Zavlo Account</Text>
          <Text style={styles.line}>
            Name: <Text style={Typography.bodyBigSemiBold}>{name || 'N/A'}</Text>
          </Text>
          <Text style={styles.line}>
            DoB: <Text style={Typography.bodyBigSemiBold}>{date || 'N/A'}</Text>
          </Text>
        </>
      ),
    }),
    // IdentityFields is handed nothing but the date error here, so the form has to reach it
    // through the Formik context.
    edit: () => ({
      title: 'Update Profile',
      next: { title: 'Save', press: handleEditPhasePrimaryBtnPress, disabled: !form.isValid },
      content: (
        <FormikProvider value={form}>
          <Text style={styles.hint}>Update your full name to match the name on your BVN and NIN record.</Text>
          <FormWrapper style={styles.fields}>
            <IdentityFields dateError={dateError} />
          </FormWrapper>
        </FormikProvider>
      ),
    }),
    // Cancel returns to the fields with the edits kept. Absent name parts are filtered out, so
    // last name Obi and first name Adaeze with no middle name read 'Obi Adaeze', without a double
    // space.
    confirm: () => ({
      next: { title: 'Continue', press: form.submit },
      back: { title: 'Cancel', press: () => setPhase('edit') },
      content: (
        <ReviewText picture={picture} title="Update Name">
          Are you sure you want to change your name to <Text style={styles.new}>{[last_name, middle_name, first_name].filter(Boolean).join(' ')}</Text> and date
          of birth to <Text style={styles.new}>{date}</Text> ?
        </ReviewText>
      ),
    }),
  };
  // The component stays mounted while its sheet is closed, so the phase has to be put back by
  // hand; otherwise the sheet would reopen where it was left.
  return (
    <ReviewSheet ref={sheet} label="Review Your Name & DoB" hasCross view={views[phase]()} isSaving={form.isLocked} handleClosed={() => setPhase('prompt')} />
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: 16 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center', marginBottom: 4 },
  line: { textAlign: 'center' },
  hint: { color: Colors.textGrey, marginBottom: 12 },
  fields: { gap: 12 },
  new: { ...Typography.bodyBigSemiBold, color: Colors.primary, textTransform: 'capitalize' },
});
