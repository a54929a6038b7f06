import { env } from '@/platform/env';
import { getInternationalPhoneNumberFormat } from '@/utils/money';
import { makeLowerCase, MD5, urlencode } from '@/utils/text';
import type { CustomerRecord } from '../types';
import { readCustomer } from './readCustomer';

export type InvalidContact = 'email' | 'phone' | 'all';

/** Which of the customer's contacts the back end could not reach, if any. */
export function invalidContactOf(customer: CustomerRecord): InvalidContact | undefined {
  const { isEmailInvalid, isPhoneInvalid } = readCustomer(customer);
  if (isEmailInvalid) return isPhoneInvalid ? 'all' : 'email';
  return isPhoneInvalid ? 'phone' : undefined;
}

const nobody = () => `${env.AWS_S3_BUCKET_URL}/public/Customers.png`;

/** The customer's own picture, the one that belongs to the e-mail address, or that of nobody in particular. */
export function avatarOf(customer: CustomerRecord): string {
  const { avatar, email } = readCustomer(customer);
  if (avatar) return avatar;
  return email ? `${env.AVATAR_URL}avatar/${MD5(makeLowerCase(email).trim())}?d=${urlencode(nobody())}&s=32` : nobody();
}

type Reachable = Pick<CustomerRecord, 'address' | 'phone'>;
function internationalPhoneOf(customer: Reachable) {
  const { country, phone } = readCustomer(customer);
  return getInternationalPhoneNumberFormat(country || 'Nigeria', phone);
}

export const callAddressOf = (customer: Reachable) => `tel:${internationalPhoneOf(customer)}`;
export const whatsAppAddressOf = (customer: Reachable) => `${env.WHATSAPP_URL}send?phone=${internationalPhoneOf(customer)}`;
