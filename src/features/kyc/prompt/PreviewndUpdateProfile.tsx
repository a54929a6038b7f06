/*
 * Lets the owner correct the name and the date of birth on a full screen before moving on to
 * KYC_INFORMATION. The form and its saving come from useIdentityReview, which gets callbacks for
 * leaving, for telling of a problem and for what follows a save. A successful save opens the
 * bottom sheet, whose Continue button then goes on, while Skip goes on without saving.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IdentityPaper } from '@/assets/pictures/IdentityPaper';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormBody } from '@/components/forms/FormBody';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { IdentityFields, LoadedRecord } from '@/features/settings/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { reasonOf } from '@/services/rest';
import { Colors, Typography } from '@/theme';
import { ReviewText } from '../review/ReviewSheet';
import { useIdentityReview } from './useIdentityReview';

/**
 * Shared by the hook's leave, by Skip and by the sheet's button, so that the ways forward end at
 * the same route.
 */
const goOn = () => replaceRoute('KYC_INFORMATION');

/** The review of the name and the birthday as a screen of its own, for links. */
function PreviewndUpdateProfile() {
  const done = useRef<SheetRef>(null);
  // Passing handleSaved makes the hook's staysOpen answer true. That keeps this screen in place
  // after a save, so the sheet can be seen before the route changes.
  const { form, dateError, askDate } = useIdentityReview({
    leave: goOn,
    // Problems that name fields do not arrive here, because the hook hands those back to the form
    // first. Those of kind 'told' raise no alert.
    tell: (problem) => {
      if (problem.kind !== 'told') showAlert({ title: 'Action Failed', desc: reasonOf(problem, 'Updating profile failed. Please try again') });
    },
    handleSaved: () => done.current?.open(),
  });
  // The form is let go before the route is replaced, also when something has been typed, and
  // nothing is sent.
  const skip = () => {
    form.letGo();
    goOn();
  };
  // Update Details calls askDate before submitting: without a date it turns on the field's error
  // and returns false, so the press sends nothing. Skip is disabled while the form is locked, so
  // it cannot cut across a save.
  return (
    <Screen>
      <Header title="Profile Update" left leftText="Cancel" />
      <FormBody
        form={form}
        footer={
          <>
            <PrimaryButton title="Skip" mode="outlined" handlePress={skip} disabled={form.isLocked} containerStyle={[styles.half, styles.flat]} />
            <PrimaryButton
              title="Update Details"
              handlePress={() => (askDate() ? form.submit() : undefined)}
              loading={form.isLocked}
              containerStyle={styles.half}
            />
          </>
        }
      >
        <View style={styles.head}>
          <Icon name="user" color={Colors.primary} />
          <Text role="heading" style={Typography.bodyBiggerSemiBold}>
            Review Your Details
          </Text>
        </View>
        <Text style={styles.text}>
          Please in order to complete your verification, ensure the details on your Zavlo account match your BVN and NIN records. Update your details below.
        </Text>
        <IdentityFields dateError={dateError} />
      </FormBody>
      <BottomModal
        ref={done}
        label="Profile Updated Successfully"
        hasAutoHeight
        closeOnOverlayTap={false}
        primaryButtonTitle="Continue"
        handlePrimaryButtonPress={goOn}
      >
        <ReviewText picture={<IdentityPaper width={70} height={70} />} title="Profile Updated Successfully">
          Your security will also be used to make changes in your settings.
        </ReviewText>
      </BottomModal>
    </Screen>
  );
}

/**
 * The form takes its starting values from the account, so it must not be mounted before the
 * account is there.
 */
export default () => (
  <LoadedRecord of="account" title="Profile Update">
    <PreviewndUpdateProfile />
  </LoadedRecord>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: Colors.textGrey },
  half: { width: '49%' },
  flat: { boxShadow: 'none' },
});
