import type { Subject } from '@/services/recordChanges';
import { idOf, listOf, reader, recordsOf, textOf, textsOf } from '@/utils/answer';
import { readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';
import { capitalizeWord, makeLowerCase } from '@/utils/text';
import type { MessagingCampaign } from '../types';

const dateText = (created: unknown, format: string) => {
  const date = readDate(textOf(created));
  return date.isValid() ? date.format(format) : '';
};

/** A campaign as its screens read it. */
export const readCampaign = reader((campaign) => ({
  ...textsOf(campaign, ['banner', 'content']),
  id: idOf(campaign.id),
  name: textOf(campaign.name) || textOf(campaign.title),
  type: textOf(campaign.type),
  channel: campaign.type === 'sms' ? 'SMS' : capitalizeWord(textOf(campaign.type)),
  status: textOf(campaign.status),
  recipients_count: amountOf(campaign.recipients_count),
  recipients: listOf(campaign.recipients as unknown[])
    .map(textOf)
    .filter(Boolean),
  entries: recordsOf(campaign.entries).map((entry) => ({
    customer_name: textOf(entry.customer_name),
    recipient: textOf(entry.recipient),
    status: textOf(entry.status),
  })),
  /** The day, and the day with the time. */
  date: dateText(campaign.created_at, 'D/M/YYYY'),
  time: dateText(campaign.created_at, 'D/M/YYYY [at] H:m'),
}));

/** What a change of the campaign belongs to. */
export const campaignSubject = (campaign: MessagingCampaign): Subject => ({ key: `campaign ${campaign.id}`, name: readCampaign(campaign).name });

const statusTexts: Partial<Record<string, string>> = {
  draft: 'To be sent',
  active: 'Sending',
  completed: 'Sent',
  pending: 'Pending send',
  cancelled: 'Not sent',
  failed: 'Not sent',
  incomplete: 'Incomplete',
};
export const getMessageStatusText = (status = '') => statusTexts[makeLowerCase(status)] ?? "Couldn't send";

const byAge = (one: MessagingCampaign, other: MessagingCampaign) =>
  one.created_at && other.created_at ? textOf(other.created_at).localeCompare(textOf(one.created_at)) : 0;
/** One without a date keeps its place. */
export const newestFirst = (campaigns: MessagingCampaign[]) => listOf(campaigns).sort(byAge);

/** All that a campaign can be found by, in small letters: an e-mail with pictures in its text is long, and searched at each key press. */
const searched = reader(({ created_at, content, id, name, recipients, status, subject, type }) => ({
  texts: [dateText(created_at, 'ddd MMM DD YYYY'), content, id, name, ...listOf(recipients as unknown[]), status, subject, type].map((text) =>
    makeLowerCase(textOf(text)),
  ),
}));
export function searchCampaigns(query: string, campaigns: MessagingCampaign[]): MessagingCampaign[] {
  const wanted = makeLowerCase(query);
  return wanted ? campaigns.filter((campaign) => searched(campaign).texts.some((text) => text.includes(wanted))) : campaigns;
}
