import { env } from '@/platform/env';
import type { UploadedImage } from '@/services/images/types';
import { listOf, textOf } from '@/utils/answer';
import { areObjectsEqual } from '@/utils/object';
import type { CampaignRequest, MessagingCampaign } from '../types';
import { readCampaign } from './campaigns';

export type Channel = CampaignRequest['type'];

/** A customer as a campaign knows them; the id is the e-mail address or the phone number. */
export interface Recipient {
  id: string;
  name: string;
}
export type ChosenCustomers = 'all' | readonly Recipient[];

export interface CampaignValues {
  type: Channel;
  name: string;
  subject: string;
  /** HTML for an e-mail, plain text for an SMS. */
  content: string;
  customers: ChosenCustomers;
  /** The ids of customer groups, in the order in which they were ticked. */
  groups: readonly number[];
  banner?: UploadedImage;
}

export const newCampaign = (): CampaignValues => ({ type: 'email', name: '', subject: '', content: '', customers: [], groups: [] });
/** Another channel alone is nothing that could be lost. */
export const changesOfCampaign = (values: CampaignValues) => ({ ...values, type: undefined });

export const hasRecipients = ({ customers, groups }: CampaignValues) => customers === 'all' || customers.length > 0 || groups.length > 0;

/** What is sent. The subject of an e-mail stays in the form while an SMS is written, and only there. */
export function campaignRequest(
  { type, name, subject, content, customers, groups, banner }: CampaignValues,
  sender: { name?: string; email?: string },
): CampaignRequest {
  const isEmail = type === 'email';
  const contacts = customers === 'all' ? [] : customers.map(({ id }) => id);
  return {
    type,
    name,
    subject: isEmail ? subject : null,
    content,
    status: 'active',
    send_all: customers === 'all',
    recipients: customers === 'all' || contacts.length > 0 ? contacts : null,
    groups: [...groups],
    ...(isEmail && banner && { banner: env.AWS_S3_BUCKET_URL + textOf(banner.path) }),
    ...(isEmail && { from_name: sender.name, from_email: sender.email }),
  };
}

/** Whether a campaign is what this request has become, as far as the back end tells: it cuts off blanks, and may add the members of groups. */
export function isCampaignOf(campaign: MessagingCampaign, request: CampaignRequest): boolean {
  const made = readCampaign(campaign);
  const texts = [
    [made.type, request.type],
    [made.name, request.name],
    [textOf(campaign.subject), textOf(request.subject)],
    [made.content, request.content],
  ];
  return (
    texts.every(([one = '', other = '']) => one.trim() === other.trim()) &&
    (!campaign.groups || areObjectsEqual(new Set(campaign.groups), new Set(request.groups))) &&
    (!campaign.recipients || listOf(request.recipients).every((recipient) => made.recipients.includes(recipient)))
  );
}

/** Names the first of the chosen customers and counts the others. */
export function getSelectCustomerText(customers: ChosenCustomers): string {
  if (customers === 'all') return 'All customers selected';
  const [first, ...others] = customers;
  return first ? first.name + (others.length > 0 ? ` and ${others.length} other(s)` : '') : '';
}

/** This many characters fit on one page of an SMS. */
const PAGE = 160;
export const getCharacterCount = ({ length }: string) => `${length}/${Math.floor(length / PAGE) + 1}`;
