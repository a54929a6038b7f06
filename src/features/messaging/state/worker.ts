import { call, race, take } from 'redux-saga/effects';
import { DISCONNECT_META_INTEGRATION, getMetaIntegrations, SET_META_INTEGRATION, setMetaIntegration } from '@/features/integrations/public';
import type { MetaIntegration } from '@/features/integrations/types';
import { ask, every, read, send } from '@/state/effects';
import { isRecord } from '@/utils/answer';
import { fetchConversationPage, fetchConversationProfileInfo, fetchMessage, LOAD_CONVERSATIONS_FROM_IG_URL, unsubscribePage } from '../api/graph';
import { saveInstagramId } from '../api/requests';
import { resolveConversationsFromIGAPI, resolveMessage } from '../api/resolveConversations';
import { findConversation, isCopyOf, withPage } from '../logic/conversations';
import { businessIdOf, messageFrom, otherPartyOf, usersOf } from '../logic/fromGraph';
import type { GraphConversation, GraphMessage } from '../types';
import * as actions from './actions';
import { getAllConversations, getConversationsPagination } from './selectors';

const PAGE_SIZE = 20;

/** The page and its token. Either is of no use alone. */
function* readPage() {
  const integration = (yield* read(getMetaIntegrations)) ?? {};
  const { page_id, page_access_token: token } = integration;
  return page_id && token ? { integration, page_id, token } : undefined;
}

/** Keeps for good who the shop is on Instagram. Where the back end can't, the app knows it until the connection's record is loaded again. */
async function saveIGID(igid: string, integration: MetaIntegration): Promise<MetaIntegration> {
  const answer = await saveInstagramId(integration.id, igid).catch(() => undefined);
  return { ...(answer && isRecord(answer.integration) ? answer.integration : integration), igid };
}

/** With what the other person shows of themselves; the conversation's own fields come first. */
const withProfiles = (conversations: GraphConversation[], igid: string | undefined, token: string, signal: AbortSignal) =>
  Promise.all(
    conversations.map(async (conversation) => {
      const other = otherPartyOf(conversation, igid);
      const profile = other ? await fetchConversationProfileInfo(other.id, token, signal) : {};
      return { ...profile, ...conversation };
    }),
  );

function* loadConversations({ fetchType, url }: ReturnType<typeof actions.fetchConversationsFromIG>) {
  const page = yield* readPage();
  if (!page) throw new Error('No page is connected');
  const { integration, page_id, token } = page;
  const before = yield* read(getAllConversations);
  const { data, paging } = yield* ask((signal) => fetchConversationPage(url || LOAD_CONVERSATIONS_FROM_IG_URL(page_id, token, PAGE_SIZE), signal));
  const igid = businessIdOf(data, integration.igid);
  if (!integration.igid && igid) yield* send(setMetaIntegration(yield* ask(() => saveIGID(igid, integration))));
  const conversations = yield* ask((signal) => withProfiles(data, igid, token, signal));
  const loaded = yield* ask(() => resolveConversationsFromIGAPI(conversations, { ...integration, igid }));
  // All that is new stands above the first one in which nobody has written since. Without such a one, more of it may follow on the next page.
  const isNews = fetchType === 'news' && Object.values(loaded).some(({ id, updated_time }) => before[id] && before[id].updated_time === updated_time);
  const conversationsNow = withPage(loaded, before, yield* read(getAllConversations), isNews || fetchType === 'more');
  const next = isNews ? yield* read(getConversationsPagination) : paging;
  yield* send(actions.setConversations(conversationsNow, isRecord(next) ? next : {}));
  return loaded;
}

function* fetchAllConversationsFromInstagram(action: ReturnType<typeof actions.fetchConversationsFromIG>) {
  try {
    const loaded = yield* loadConversations(action);
    action.callback?.('success', loaded);
  } catch (failure) {
    action.callback?.('error', failure);
  }
}

/** Where a message of this person belongs. */
function* conversationWith(igsid: string) {
  return findConversation(yield* read(getAllConversations), { igsid });
}

function* takeMessage(messageId: string, recipientId: string | undefined) {
  const page = yield* readPage();
  if (!page) return;
  const {
    integration: { igid, store_id },
    page_id,
    token,
  } = page;
  if (!igid) {
    // Nobody knows yet which of the two is the customer. The first page brings the message, and tells.
    yield* send(actions.fetchConversationsFromIG());
    return;
  }
  const found = yield* ask((signal) => fetchMessage(messageId, token, signal));
  if (!found.id) return;
  const message = found as GraphMessage;
  const [recipient] = usersOf(message.to);
  const other = recipient && recipient.id !== igid ? recipient : message.from;
  if (!other) return;
  const isKnownPerson = (yield* conversationWith(other.id)) !== undefined;
  const profile = isKnownPerson ? {} : { ...(yield* ask((signal) => fetchConversationProfileInfo(other.id, token, signal))), igsid: other.id, page_id };
  const resolved = yield* ask(() => resolveMessage(message, other.id, store_id));
  // Only now: the conversations may have been reloaded meanwhile.
  const conversation = yield* conversationWith(other.id);
  const thread = conversation?.id ?? other.id;
  if (conversation && Object.hasOwn(conversation.messages, message.id)) return;
  // What is sent from here comes back live, on a slow connection before the answer to it: it must not stand there twice.
  const sending = Object.values(conversation?.messages ?? {}).find((one) => one.status === 0 && isCopyOf(one, resolved));
  if (sending) {
    yield* send(actions.markMessageAsSent(thread, sending.message_id, message.id));
    return;
  }
  yield* send(actions.addConversationMessage(thread, { ...resolved, thread, username: other.username }, recipientId === igid, conversation ? {} : profile));
}

type WebhookAction = ReturnType<typeof actions.setConversationFromIGWebhook>;
const isWithdrawalOf = (messageId: string) => (action: { type: string }) => {
  if (action.type !== actions.SET_CONVERSATION_FROM_IG_WEBHOOK) return false;
  const { message } = (action as WebhookAction).payload.webhook;
  return Boolean(message?.is_deleted) && message?.mid === messageId;
};

function* handleConversationFromIGWebhook({
  payload: {
    webhook: { sender, recipient, message },
  },
}: WebhookAction) {
  if (!message?.mid) return;
  if (!message.is_deleted) {
    // Taken back while it is still being fetched, it must not come afterwards.
    yield race([call(takeMessage, message.mid, recipient?.id), take(isWithdrawalOf(message.mid))]);
    return;
  }
  const { mid } = message;
  const conversation = Object.values(yield* read(getAllConversations)).findLast(({ igsid, messages }) => igsid === sender?.id && Object.hasOwn(messages, mid));
  if (conversation) yield* send(actions.removeConversationMessage(conversation.id, mid));
}

function* handleAddConversationMessageWebhook({
  payload: { conversationId, newConversationMessage },
}: ReturnType<typeof actions.addConversationMessageWebhook>) {
  const integration = yield* read(getMetaIntegrations);
  const message = messageFrom(newConversationMessage, conversationId, integration?.store_id);
  const held = (yield* read(getAllConversations))[conversationId]?.messages ?? {};
  yield* send(actions.addConversationMessage(conversationId, message, message.from !== integration?.igid && !Object.hasOwn(held, message.message_id)));
}

function* unsubscribeFromIGWebhook() {
  // At once: the record that holds the token is emptied next.
  const page = yield* readPage();
  if (page) yield* ask(() => unsubscribePage(page.page_id, page.token));
}

type ConnectionAction = ReturnType<typeof setMetaIntegration>;
const isEndOf = (page_id: string | undefined) => (action: { type: string }) =>
  action.type === DISCONNECT_META_INTEGRATION ||
  (action.type === SET_META_INTEGRATION && (action as ConnectionAction).payload.metaIntegration?.page_id !== page_id);

/** What was on its way when the merchant unlinked the page, or connected another, must not bring its messages back. */
const untilUnlinked = <Action>(handler: (action: Action) => Generator) =>
  function* run(action: Action) {
    const page_id = (yield* read(getMetaIntegrations))?.page_id;
    yield race([call(handler, action), take(isEndOf(page_id))]);
  };

/** The conversations of another page can't be answered any more. */
function* forgetOtherPage({ payload: { metaIntegration } }: ConnectionAction) {
  const conversations = Object.values(yield* read(getAllConversations));
  if (conversations.some(({ page_id }) => page_id !== undefined && page_id !== metaIntegration?.page_id)) yield* send(actions.resetMessaging());
}

/** Registers what this area does in the background. Each action has a run of its own, beside the earlier ones. */
export function* messagingSaga() {
  yield every(actions.LOAD_CONVERSATIONS_FROM_IG, untilUnlinked(fetchAllConversationsFromInstagram));
  yield every(actions.SET_CONVERSATION_FROM_IG_WEBHOOK, untilUnlinked(handleConversationFromIGWebhook));
  yield every(actions.ADD_CONVERSATION_MESSAGE_WEBHOOK, handleAddConversationMessageWebhook);
  yield every(SET_META_INTEGRATION, forgetOtherPage);
  yield every(actions.UNSUBSCRIBE_FROM_IG_WEBHOOK, unsubscribeFromIGWebhook);
}
