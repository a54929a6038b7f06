import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { fetchAllIntegrations, getMetaIntegrations } from '@/features/integrations/public';
import { env } from '@/platform/env';
import { trackEvent } from '@/services/analytics';
import { showAlert, tellOf } from '@/services/feedback';
import { watchSession } from '@/services/rest';
import { uploadForNow, useStoreImagePickAndUploader } from '@/services/images/useStoreImagePickAndUploader';
import type { RootState } from '@/state/rootState';
import { isValidString } from '@/utils/text';
import { sendToGraph } from '../api/graph';
import { findArrived, findConversation, getConversationName } from '../logic/conversations';
import { sendFailure } from '../logic/sendFailure';
import { imageOutcomes, invoiceOutcomes, notUploaded, textOutcomes, type SendOutcomes, type TextMessageType } from '../logic/sendOutcomes';
import { addConversation, addConversationMessage, fetchConversationsFromIG, markMessageAsSent, removeConversationMessage } from '../state/actions';
import { getAllConversations } from '../state/selectors';
import type { Conversation, InstagramMessage } from '../types';

const { ZAVLO_INTEGRATIONS_META_IG_IMAGE_UPLOAD_ERROR: UPLOAD_ERROR, ZAVLO_INTEGRATIONS_META_IG_IMAGE_UPLOAD_SUCCESS: UPLOAD_SUCCESS } = AnalyticsConstants;

/** Of a conversation that nothing is known of, or without a connection to Instagram. */
export const notReady = { title: 'This conversation is not ready yet', desc: 'Please open it again from your messages' };
/** Instagram's word for a page's token that has run out. */
const EXPIRED = 190;

let lastId = 0;
/** For a message that Instagram has not named yet: the time, but no two the same. */
function passingId(start: number) {
  lastId = Math.max(start, lastId + 1);
  return String(lastId);
}

/** How long the merchant waits to hear whether a message without an answer has arrived. */
const LOOK_LIMIT_MS = 15_000;

/** Writes to the customer of a conversation. What is sent shows at once, and goes again when it could not be sent. */
export function useSends(conversation: Conversation | undefined) {
  const store = useStore<RootState>();
  const { launchService } = useStoreImagePickAndUploader();
  // What Instagram calls the messages that went out from here: none of them is the copy of another one.
  const [named] = useState(() => new Set<string>());
  const [isUploading, setUploading] = useState(false);
  const navigation = useNavigation();
  /** Read over another conversation, it would speak of that one: the merchant would write the same to somebody else. */
  const tell = (what: Parameters<typeof showAlert>[0]) => tellOf(navigation.isFocused() ? '' : getConversationName(conversation), () => showAlert(what));

  const reload = () =>
    new Promise<void>((resolve) => {
      setTimeout(resolve, LOOK_LIMIT_MS);
      store.dispatch(fetchConversationsFromIG(() => resolve(), 'news'));
    });

  async function send(content: { message: string } | { attachments: string }, outcomes: SendOutcomes, start = Date.now()): Promise<boolean> {
    const { page_access_token: token, igid } = getMetaIntegrations(store.getState()) ?? {};
    if (!conversation?.igsid || !token) {
      tell(notReady);
      return false;
    }
    const hasSessionEnded = watchSession();
    const id = passingId(start);
    const sent: InstagramMessage = {
      message: null,
      ...content,
      message_id: id,
      local_id: id,
      status: 0,
      from: igid,
      created_time: new Date(start).toISOString(),
    };
    // Looked up each time: a reload gives it another id, or drops it.
    const held = () => findConversation(getAllConversations(store.getState()), conversation);
    if (!held()) store.dispatch(addConversation(conversation));
    const { id: thread, messages: known } = held() ?? conversation;
    store.dispatch(addConversationMessage(thread, sent));
    const confirm = (messageId: string) => {
      named.add(messageId);
      store.dispatch(markMessageAsSent(held()?.id ?? thread, id, messageId));
      return true;
    };
    /** Says why it was not sent, and takes it away. */
    const handleSendMessageError = (why: Parameters<typeof tell>[0]) => {
      tell(why);
      store.dispatch(removeConversationMessage(held()?.id ?? thread, id));
      return false;
    };

    try {
      const body = 'message' in content ? { text: content.message } : { attachment: { type: 'image' as const, payload: { url: content.attachments } } };
      const reply = await sendToGraph(conversation.igsid, body, token);
      if (reply.message_id) {
        void trackEvent(...outcomes.sent);
        return confirm(reply.message_id);
      }
      void trackEvent(...outcomes.refused(reply));
      // The back end has a new one for the next try.
      if (reply.error?.code === EXPIRED) store.dispatch(fetchAllIntegrations());
      return handleSendMessageError(sendFailure(reply, outcomes.what));
    } catch (failure) {
      const find = () => findArrived(sent, (held() ?? conversation).messages, known, named);
      // Whoever is told to try again writes to the customer twice.
      const arrived = find() ?? (await reload().then(find));
      // Nobody else is to read what was written.
      if (hasSessionEnded()) return new Promise(() => {});
      if (arrived) return confirm(arrived);
      void trackEvent(...outcomes.lost(failure));
      return handleSendMessageError(outcomes.lostAlert);
    }
  }

  const sendPicture = (path: string | undefined, outcomes: SendOutcomes, start: number) => {
    void trackEvent(UPLOAD_SUCCESS);
    return send({ attachments: env.AWS_S3_BUCKET_URL + (path ?? '') }, outcomes, start);
  };

  return {
    /** A picture is on its way to where Instagram fetches it. It shows as a message only from then on. */
    isUploading,
    /** Each gives whether Instagram took it. */
    sendTextMessageToIG: async (text: string, type: TextMessageType = 'TEXT_MESSAGE_TYPE_DEFAULT'): Promise<boolean> => {
      if (isValidString(text)) return send({ message: text }, textOutcomes(text, type));
      void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_SEND_TEXT_INVALID_STRING, { text });
      return false;
    },
    /** Lets the merchant choose the picture first. */
    pickAndSendImageMessageToIG: async (): Promise<boolean> => {
      const start = Date.now();
      const result = await launchService({ imageName: `integrations_meta_ig_${start}`, setUploading });
      if (result.success) return sendPicture(result.uploadedImage.path, imageOutcomes, start);
      tell(notUploaded('We could not upload your image(s).'));
      void trackEvent(UPLOAD_ERROR, { error: result.analyticsExtras.slice(0, 100) });
      return false;
    },
    /** The picture as base64. */
    sendInvoiceImageToIG: async (picture: string): Promise<boolean> => {
      const start = Date.now();
      setUploading(true);
      const result = await uploadForNow(picture, `integrations_meta_ig_invoice_${start}.png`);
      setUploading(false);
      if (result.success) return sendPicture(result.uploadedImage.path, invoiceOutcomes, start);
      if (!result.isTold) tell(notUploaded('The invoice could not be uploaded.'));
      void trackEvent(UPLOAD_ERROR, { error: result.analyticsExtras });
      return false;
    },
  };
}
