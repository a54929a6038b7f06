/*
 * Describes, for a text, a picture and an invoice, which analytics event stands for each end of
 * sending: taken, refused with a reply, or lost without one. Nothing is sent or logged here. Text
 * outcomes are built for each message, as they quote it, while those of pictures and invoices are
 * constants with a shared part.
 */
import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { failureText } from '@/services/images/failureText';
import type { SendReply } from '../api/graph';
import { calledByText, IMAGE, INVOICE, sendFailure } from './sendFailure';

type Event = [name: string, properties?: object];

/** How what becomes of a message is counted and told. */
export interface SendOutcomes {
  /** What the merchant calls it. */
  what: string;
  sent: Event;
  /**
   * A function, since the event carries details of the reply, which exist only once it has come.
   */
  refused: (reply: SendReply) => Event;
  lost: (failure: unknown) => Event;
  /** Said when no answer came. */
  lostAlert: { title: string; desc: string };
}

/** As much of a reason as most events take. */
const brief = (reason: unknown) => failureText(reason).slice(0, 100);

/** A text is counted under what it is about. */
const textEvents = {
  TEXT_MESSAGE_TYPE_DEFAULT: [events.ZAVLO_INTEGRATIONS_META_IG_SEND_TEXT_SUCCESS, events.ZAVLO_INTEGRATIONS_META_IG_SEND_TEXT_FAILURE],
  TEXT_MESSAGE_TYPE_SEND_PRODUCT: [events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_SUCCESS, events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_FAILURE],
  TEXT_MESSAGE_TYPE_CREATE_ORDER: [events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_SUCCESS, events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_FAILURE],
  TEXT_MESSAGE_TYPE_PAYMENT_REQUEST: [events.ZAVLO_INTEGRATIONS_META_IG_PAYMENT_REQUEST_SUCCESS, events.ZAVLO_INTEGRATIONS_META_IG_PAYMENT_REQUEST_FAILURE],
} as const;
/**
 * A new kind needs a row above with the success event first and the failure event second:
 * textOutcomes takes them by position.
 */
export type TextMessageType = keyof typeof textEvents;

export const textOutcomes = (text: string, text_message_type: TextMessageType): SendOutcomes => {
  const [sent, refused] = textEvents[text_message_type];
  return {
    what: calledByText(text),
    sent: [sent],
    refused: ({ error }) => [refused, { error: JSON.stringify(error) }],
    // One event serves the texts of each kind, so the type goes along to tell them apart.
    lost: (failure) => [events.ZAVLO_INTEGRATIONS_META_IG_SEND_TEXT_ERROR, { error: brief(failure), text_message_type }],
    lostAlert: sendFailure({}, calledByText(text)),
  };
};

/**
 * `what` is a whole sentence here, not a name as in SendOutcomes.
 */
export const notUploaded = (what: string) => ({ title: 'An error occurred', desc: `${what} Please check your internet connection and try again` });
const pictureOutcomes = {
  sent: [events.ZAVLO_INTEGRATIONS_META_IG_IMAGE_MESSAGE_SEND_SUCCESS] satisfies Event,
  lostAlert: notUploaded('We could not upload your image(s) to Instagram.'),
};
export const imageOutcomes: SendOutcomes = {
  ...pictureOutcomes,
  what: IMAGE,
  refused: (reply) => [events.ZAVLO_INTEGRATIONS_META_IG_IMAGE_MESSAGE_SEND_FAILURE, { sendMessageData: brief(reply) }],
  lost: (failure) => [events.ZAVLO_INTEGRATIONS_META_IG_IMAGE_MESSAGE_SEND_ERROR, { error: brief(failure) }],
};
export const invoiceOutcomes: SendOutcomes = {
  ...pictureOutcomes,
  what: INVOICE,
  // The reply goes in uncut. `lost` counts under the same event, so the property, sendMessageData
  // or error, tells the two apart.
  refused: (reply) => [events.ZAVLO_INTEGRATIONS_META_IG_IMAGE_MESSAGE_SEND_ERROR, { sendMessageData: JSON.stringify(reply) }],
  lost: (failure) => [events.ZAVLO_INTEGRATIONS_META_IG_IMAGE_MESSAGE_SEND_ERROR, { error: failureText(failure) }],
};
