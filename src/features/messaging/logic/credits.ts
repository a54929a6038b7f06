import type { StoreInfo } from '@/state/settings/types';
import { isRecord, textOf } from '@/utils/answer';
import { amountOf, formatMoney, formatTotalOrderPrice, hasAmount } from '@/utils/money';
import type { MessagingCreditPlan } from '../types';

/** What a campaign can be paid with: the credits that the shop was given, and those that it bought. */
export const messagingCredits = ({ message_credits, purchased_messaging_credits }: StoreInfo) =>
  amountOf(message_credits) + amountOf(purchased_messaging_credits);

/** A whole amount. A price that is not a number is shown as it came. */
export const planPrice = ({ price, currency }: MessagingCreditPlan) => (hasAmount(price) ? formatMoney(price, currency, 0) : String(price));

/** How many credits a bundle holds: 10,000. */
export const creditsText = ({ credits }: MessagingCreditPlan) => formatTotalOrderPrice(credits);

/** A link can bring anything in a plan's place. */
export const isPlan = (plan: unknown): plan is MessagingCreditPlan => isRecord(plan) && textOf(plan.id) !== '';
