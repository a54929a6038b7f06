import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { Icon } from '@/components/icons/Icon';
import { UploadPhotoInput } from '@/components/images/UploadPhotoInput';
import { Text } from '@/components/text/Text';
import { ROUTES } from '@/constants/routes';
import { useIsOwner } from '@/features/auth/public';
import { getVerificationStage } from '@/features/kyc/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { LoadedRecord } from '../record/LoadedRecord';
import { IdentityFields } from './IdentityFields';
import { useProfileForm } from './useProfileForm';

/** Who uses the app. What the authorities have confirmed can't be changed any more. */
function Profile() {
  const { kycLevelZero, hasDoneBvnVerification } = useAppSelector(getVerificationStage);
  const isOwner = useIsOwner();
  const form = useProfileForm();
  const deletion = { component: <Text style={styles.delete}>Delete</Text>, action: () => navigateToRoute(ROUTES.DELETE_ACCOUNT), disabled: form.isLocked };
  return (
    <FormScreen title="Profile" form={form} headerAction={isOwner ? deletion : undefined}>
      <UploadPhotoInput name="avatar" noun="profile photo" containerStyle={styles.photo} />
      {hasDoneBvnVerification ? (
        <View style={styles.notice}>
          <Icon name="alert-circle" size={20} color={Colors.yellow} />
          <Text style={styles.noticeText}>You can’t edit your name and date of birth after BVN verification.</Text>
        </View>
      ) : null}
      <IdentityFields disabled={!kycLevelZero} />
      <FormInput name="email" label="Email Address" inputType="email" maxLength={255} />
      <FormInput name="phone" label="Phone Number" inputType="phone" maxLength={255} />
    </FormScreen>
  );
}

export default () => (
  <LoadedRecord of="account" title="Profile">
    <Profile />
  </LoadedRecord>
);

const styles = StyleSheet.create({
  delete: { ...Typography.bodyBigMedium, color: Colors.red },
  photo: { alignSelf: 'center', marginBottom: 12 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 6, backgroundColor: Colors.lightOrange },
  noticeText: { ...Typography.bodyMedium, flex: 1 },
});
