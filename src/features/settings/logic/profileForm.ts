import { object, string } from 'yup';
import type { AccountInfo } from '@/state/settings/types';
import { dateRule, identityOf, nameRules, type Identity } from './identity';

export interface ProfileValues extends Identity {
  /** Only a picked photo holds its content. */
  avatar: { uri: string; base64?: string | null };
  email: string;
  phone: string;
}

export const profileValues = (account: AccountInfo = {}): ProfileValues => ({
  ...identityOf(account),
  avatar: { uri: account.avatar ?? '' },
  email: account.email ?? '',
  phone: account.phone ?? '',
});

export const profileSchema = object({
  ...nameRules,
  date_of_birth: dateRule,
  // Keyboards like to put a space after a completed address.
  email: string().trim().required('Please enter your email address').email('Please enter a valid email address'),
  phone: string().required('Please enter your phone number').min(11, 'Please enter a valid phone number'),
});

export const passwordSchema = object({
  temp_password: string().required('Please enter your password').min(8, 'Please enter a valid password'),
  password: string().required('Please enter a new password').min(8, 'Password must be at least 8 characters long'),
  password_confirmation: string()
    .required('Please confirm your password')
    .test('same', 'Passwords must match', (confirmation, { parent }) => confirmation === (parent as { password: string }).password),
});
