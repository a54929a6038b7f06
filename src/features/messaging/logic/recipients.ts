import type { CustomerRecord } from '@/features/customers/types';
import { flagOf, textOf } from '@/utils/answer';
import type { Channel, Recipient } from './campaignForm';

/** What a campaign's channel needs of a customer, and where the back end's answers tell of those who lack it. */
export const channels = {
  email: {
    contact: 'email',
    isValid: 'email_valid',
    invalid: 'invalidEmails',
    invalidCount: 'invalidEmailsCount',
    one: 'email address',
    many: 'email addresses',
  },
  sms: { contact: 'phone', isValid: 'phone_valid', invalid: 'invalidPhones', invalidCount: 'invalidPhonesCount', one: 'phone number', many: 'phone numbers' },
} as const;

/** The customer as a recipient; without an id where the channel knows no contact. */
export const recipientOf = ({ name, first_name, last_name, ...customer }: CustomerRecord, channel: Channel): Recipient => ({
  id: textOf(customer[channels[channel].contact]),
  name: name || [first_name, last_name].filter(Boolean).join(', '),
});

export const isReachable = (customer: CustomerRecord, channel: Channel) =>
  flagOf(customer[channels[channel].isValid]) && textOf(customer[channels[channel].contact]) !== '';
