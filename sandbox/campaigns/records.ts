/*
 * Holds the messaging campaigns of each shop, works out whom they reach and what they cost, and
 * keeps the shop's credits. A launch takes the credits, makes one entry per contact and stores the
 * campaign; shownCampaign then decides by the clock what the app sees of it. Cost and entries both
 * come from addressees, so a shop pays for just the contacts that get an entry. A shop that has
 * had orders starts with sample campaigns.
 */
import dayjs from 'dayjs';
import type { CampaignEntry, CampaignRequest, MessagingCampaign, MessagingCreditPlan } from '@/features/messaging/types';
import { customersIn, customersOf } from '../customers/records';
import type { Customer } from '../customers/data';
import { choices, daysAgo, madeOnce, stamp } from '../data/values';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

/**
 * Prices and credits come as text in some plans and as numbers in others, so addCredits converts
 * before it adds.
 */
export const plans: MessagingCreditPlan[] = [
  { id: 1, name: '500 Credits', price: '2500.00', currency: 'NGN', credits: 500 },
  { id: 2, name: '1,000 Credits', price: '4800.00', currency: 'NGN', credits: 1000 },
  { id: 3, name: '5,000 Credits', price: 22_500, currency: 'NGN', credits: '5000' },
  { id: 4, name: '10,000 Credits', price: 42_000, currency: null, credits: 10_000 },
];

type Channel = CampaignRequest['type'];
/**
 * Credits for one contact; for sms, for each part of the text.
 */
const CREDITS = { email: 2, sms: 3 };
const SMS_LENGTH = 160;

/** The address or the number of a customer whom the channel reaches. */
const contactOf = ({ email, email_valid, phone, phone_valid }: Customer, channel: Channel) =>
  (channel === 'email' ? email_valid && email : phone_valid && phone) || undefined;

/** To whom a campaign goes: each contact once. */
function addressees(shop: Shop, { type, send_all, recipients, groups }: CampaignRequest) {
  const everyone = customersOf(shop).list();
  // Recipients may be null, which gives an empty set: then only send_all and the groups choose
  // customers.
  const chosen = new Set(recipients);
  const named = everyone.filter((customer) => send_all || chosen.has(contactOf(customer, type) ?? ''));
  // The contact is the key, so a customer who is both named and in a group, or two who share a
  // number, count once. The name of the last one stays.
  return new Map(
    [...named, ...customersIn(shop, groups)].flatMap((customer) => {
      const contact = contactOf(customer, type);
      return contact ? [[contact, customer.name] as const] : [];
    }),
  );
}

/**
 * A text of 200 characters has floor(200 / 160) + 1 = 2 parts, so 10 contacts cost 10 * 3 * 2 = 60
 * credits. An email costs 20 for the same 10, whatever its length.
 */
export const costOf = (shop: Shop, campaign: CampaignRequest) =>
  addressees(shop, campaign).size * CREDITS[campaign.type] * (campaign.type === 'sms' ? Math.floor(campaign.content.length / SMS_LENGTH) + 1 : 1);

/**
 * The app has to cope with all these words, including the same one in another case.
 */
const reports: Record<Channel, readonly string[]> = {
  email: ['success', 'success', 'success', 'success', 'sent', 'failed'],
  sms: ['success', 'Success', 'success', 'submitted', 'buffered', 'pending', 'failed', 'donotdisturb', 'absentsubscriber', 'expired', 'userinblacklist'],
};
/**
 * The status is picked by campaign and recipient together, so one customer can fare differently in
 * two campaigns.
 */
const entryOf =
  (campaign: string, channel: Channel) =>
  ([recipient, customer_name]: readonly [string, string | null]): CampaignEntry => ({
    customer_name,
    recipient,
    status: choices(`${campaign} to ${recipient}`).pick('status', reports[channel]),
  });

const texts: Pick<MessagingCampaign, 'name' | 'title' | 'type' | 'status' | 'subject' | 'content' | 'banner'>[] = [
  {
    name: 'black friday promotion',
    type: 'email',
    status: 'completed',
    subject: 'Up to 40% off',
    banner: '{origin}/bucket/blog/black-friday.jpg',
    content:
      '<h2>Black Friday is here</h2><p>Dear customer,</p><p>All <b>ankara</b> and <b>adire</b> is up to 40% off until Sunday.</p><ul><li>Free delivery in Lagos</li><li>Pay on collection</li></ul><p><a href="https://adunnifabrics.shop.example">See what is left</a></p>',
  },
  {
    name: 'New lace',
    type: 'sms',
    status: 'completed',
    subject: null,
    content: 'New French lace just came in.\nVisit us at Balogun Market or order on adunnifabrics.shop.example',
  },
  { name: null, title: 'Eid greetings', type: 'sms', status: 'COMPLETED', subject: null, content: 'Eid Mubarak from all of us at Adunni Fabrics!' },
  {
    name: 'Thank you for shopping with us this year, and a word about our opening hours over the holidays',
    type: 'email',
    status: 'incomplete',
    subject: 'Thank you',
    content: '<p>Thank you for a wonderful year. We open again on <i>4 January</i>.</p>',
  },
  { name: 'Payday sale', type: 'sms', status: 'failed', subject: null, content: '10% off everything <today> only & free gele with orders above N20,000' },
  {
    name: 'Aso-ebi season',
    type: 'email',
    status: 'cancelled',
    subject: 'Plan your owambe',
    content: '<p>Talk to us early about colours for your guests.</p>',
  },
];

/** They went to the first customers of the shop: the older the campaign, the fewer there were. */
const sampleCampaigns = madeOnce((index, count) => {
  // Ids rise with time, and the texts are counted from the newest: of 14 campaigns, id 14 gets the
  // first text, id 13 the second, and id 8 the first again.
  const id = index + 1;
  const text = texts[(count - id) % texts.length]!;
  // Of 14, the oldest reached 1 customer 154 days ago and the newest 170 customers 11 days ago.
  return { ...text, id, reached: 1 + index * 13, created_at: stamp(daysAgo((count - index) * 11)) };
});

export const campaignsOf = perShop(
  (shop) =>
    new Table<MessagingCampaign>(
      sampleCampaigns(shop.size.orders === 0 ? 0 : 14).map(({ reached, ...campaign }) => {
        const type = campaign.type!;
        // Takes the last customers of the list, or all if there are fewer. Those without a contact
        // for the channel drop out, so there may be fewer entries than reached says.
        const entries = customersOf(shop)
          .list()
          .slice(-reached)
          .flatMap((customer): CampaignEntry[] => {
            const contact = contactOf(customer, type);
            return contact ? [entryOf(`campaign ${campaign.id}`, type)([contact, customer.name])] : [];
          });
        // Older ones were kept without what became of them.
        const isOld = campaign.id < 4;
        return {
          ...campaign,
          send_all: false,
          groups: [],
          recipients: entries.map(({ recipient }) => recipient),
          recipients_count: entries.length,
          entries: isOld ? [] : entries,
        };
      }),
    ),
);

const SENT_AFTER_MS = 4000;

/** As the app gets it: a new one is still on its way for a while. */
export function shownCampaign(campaign: MessagingCampaign): MessagingCampaign {
  // Only launched campaigns are active; the samples are shown as they are stored.
  if (campaign.status !== 'active') return campaign;
  // Worked out at each reading and never stored: for four seconds each entry shows as pending,
  // after that the picked statuses appear and the campaign is completed.
  const isUnderway = dayjs().diff(campaign.created_at) < SENT_AFTER_MS;
  return isUnderway ? { ...campaign, entries: campaign.entries?.map((entry) => ({ ...entry, status: 'pending' })) } : { ...campaign, status: 'completed' };
}

/** First those that the shop was given, then those that it has bought. */
export function takeCredits({ info }: Shop, cost: number) {
  // With 5 given and 20 bought credits, a cost of 12 takes all 5 and then 7 of the bought ones,
  // which leaves 0 and 13.
  const given = Math.min(cost, Number(info.message_credits));
  info.message_credits = Number(info.message_credits) - given;
  // Nothing here stops the number from falling below zero, so the caller compares the cost with
  // creditsOf first.
  info.purchased_messaging_credits = Number(info.purchased_messaging_credits) - (cost - given);
}

export function launch(shop: Shop, request: CampaignRequest): MessagingCampaign {
  // Takes payment without asking whether there is enough; the route must have checked that.
  takeCredits(shop, costOf(shop, request));
  const entries = [...addressees(shop, request)].map(entryOf(request.name, request.type));
  return campaignsOf(shop).add({ ...request, recipients_count: entries.length, entries });
}

export const creditsOf = ({ info }: Shop) => Number(info.message_credits) + Number(info.purchased_messaging_credits);
export function addCredits({ info }: Shop, { credits }: MessagingCreditPlan) {
  info.purchased_messaging_credits = Number(info.purchased_messaging_credits) + Number(credits);
}
