/*
 * Turns Instagram's refusal of a message into the title and text of an alert. Two pairs of codes
 * get an explanation of their own, anything else the general text with both codes in it. The names
 * given out here are put after "Your" in the middle of a sentence, so they begin in small letters.
 */
import { truncateText } from '@/utils/text';
import type { SendReply } from '../api/graph';

/**
 * The ellipsis counts too: 60 letters become 49 and "…".
 */
const LONGEST_QUOTE = 50;

/** What a message that could not be sent is called. */
export const calledByText = (text: string) => `message: "${truncateText(text, LONGEST_QUOTE)}"`;
export const IMAGE = 'image';
export const INVOICE = 'invoice/receipt';

/** Says why Instagram didn't take something. Without its answer there is no reason to tell. */
export function sendFailure({ error }: SendReply, what: string): { title: string; desc: string } {
  // Missing codes become -1, so an empty reply matches neither pair and ends as "error code
  // -1--1".
  const { code = -1, error_subcode = -1 } = error ?? {};
  if (code === 10 && error_subcode === 2534022) {
    return {
      title: 'Message not sent',
      desc: `Your ${what} could not be sent because the last message in this conversation was sent more than 7 days ago. Continue this conversation on Instagram, and you'll be able to resume here on the Zavlo app the next time this customer sends you a message.`,
    };
  }
  if (code === 200 && error_subcode === 2534041) {
    return {
      title: 'Access to Instagram direct messages required',
      desc: `Your ${what} could not be sent because you have turned off access to direct messages in your Instagram settings. Please turn this back on in Instagram Settings > Privacy > Messages > Connected tools, and try again.`,
    };
  }
  return {
    title: 'Message could not be sent',
    desc: `An error occurred while sending your ${what} via Instagram. Please try again or contact support with error code ${code}-${error_subcode} if this issue persists.`,
  };
}
