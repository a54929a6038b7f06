import { useRecordForm } from '@/components/forms/useRecordForm';
import { ShowFlashMessage } from '@/services/feedback';
import { useAppSelector } from '@/state/rootState';
import { readAccount } from '@/state/settings/read';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { hasSucceeded, isRefusal, saysNo } from '@/utils/answer';
import { reloadAccount, useKeptSettings } from '../api/kept';
import { fetchAccount, updateProfile, uploadAvatar } from '../api/requests';
import { identityRequest } from '../logic/identity';
import { profileSchema, profileValues, type ProfileValues } from '../logic/profileForm';
import { accountSubject } from '../logic/subjects';

const profileRequest = ({ avatar: _avatar, email, ...identity }: ProfileValues) => ({ ...identityRequest(identity), email: email.trim() });

async function save(values: ProfileValues) {
  const { uri, base64 } = values.avatar;
  const uploaded = base64 ? await uploadAvatar({ uri, base64 }) : undefined;
  if (uploaded === false || isRefusal(uploaded) || saysNo(uploaded)) return uploaded;
  return updateProfile(profileRequest(values));
}

export function useProfileForm() {
  const { keepAccount } = useKeptSettings();
  return useRecordForm({
    subject: accountSubject,
    loadNewest: async () => readAccount(await fetchAccount()),
    record: useAppSelector(getAccountDetails),
    valuesOf: profileValues,
    schema: profileSchema,
    send: save,
    isDone: hasSucceeded,
    handleDone: (_, values) => {
      keepAccount(profileRequest(values));
      ShowFlashMessage({ message: 'Profile updated successfully', type: 'success', backgroundColor: Colors.primary });
    },
    failed: 'Error occurred',
    // An answer that says neither yes nor no leaves everything as it was.
    handleProblem: ({ kind, text, fields }) => kind === 'undone' && !text && Object.keys(fields).length === 0,
    reload: reloadAccount,
  });
}
