import { env } from '@/platform/env';
import { getInternationalPhoneNumberFormat } from '@/utils/money';
import { makeLowerCase, MD5, urlencode } from '@/utils/text';
import type { CustomerRecord } from '../types';

export type InvalidContact = 'email' | 'phone' | 'all';

export const isEmailInvalid = ({ email, email_valid }: CustomerRecord) => Boolean(email) && email_valid !== true;
export const isPhoneInvalid = ({ phone, phone_valid }: CustomerRecord) => Boolean(phone) && phone_valid !== true;

/** Which of the customer's contacts the back end could not reach, if any. */
export function invalidContactOf(customer: CustomerRecord): InvalidContact | undefined {
  if (isEmailInvalid(customer)) return isPhoneInvalid(customer) ? 'all' : 'email';
  return isPhoneInvalid(customer) ? 'phone' : undefined;
}

const nobody = () => `${env.AWS_S3_BUCKET_URL}/public/Customers.png`;

/** The customer's own picture, the one that belongs to the e-mail address, or that of nobody in particular. */
export function avatarOf({ avatar, email }: CustomerRecord): string {
  if (avatar) return avatar;
  return email ? `${env.AVATAR_URL}avatar/${MD5(makeLowerCase(email).trim())}?d=${urlencode(nobody())}&s=32` : nobody();
}

type Reachable = Pick<CustomerRecord, 'address' | 'phone'>;
const internationalPhoneOf = ({ address, phone }: Reachable) => getInternationalPhoneNumberFormat(address?.country || 'Nigeria', phone ?? '');

export const callAddressOf = (customer: Reachable) => `tel:${internationalPhoneOf(customer)}`;
export const whatsAppAddressOf = (customer: Reachable) => `${env.WHATSAPP_URL}send?phone=${internationalPhoneOf(customer)}`;
