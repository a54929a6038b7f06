/*
 * Keeps the messaging state: conversations by id, paging and filters. No handler writes to the
 * state it is given. Handlers that alter a conversation already held go through `changed`, which
 * skips an unknown id, while adding a message also works for a conversation that isn't there yet.
 */
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { withMessage, withoutMessage, withSentMessage } from '../logic/conversations';
import type { Conversation, MessagingState } from '../types';
import type * as actions from './actions';

/**
 * A reset returns this same object, so paging and filters are emptied along with the
 * conversations.
 */
const initialState: MessagingState = {
  conversations: {},
  paging: {},
  filters: {},
};

/** Understood, though no screen sends it. */
interface Unsent {
  removeConversation: (conversationId: string) => { type: 'messaging/REMOVE_CONVERSATION'; payload: { conversationId: string } };
}

/** Changes a conversation that is there; for any other nothing happens. */
function changed(state: MessagingState, id: string, change: (conversation: Conversation) => Conversation): MessagingState {
  // Only an own key counts, so an id like 'constructor' doesn't find something inherited. The same
  // state object goes back, and whoever compares by reference sees no change.
  if (!Object.hasOwn(state.conversations, id)) return state;
  return { ...state, conversations: { ...state.conversations, [id]: change(state.conversations[id]!) } };
}

export const MessagingReducer = sliceReducer<CreatorsOf<typeof actions> & CreatorsOf<Unsent>>()(initialState, {
  'messaging/SET_CONVERSATIONS': (state, { conversations, paging }) => ({ ...state, conversations, paging }),
  'messaging/ADD_CONVERSATION': (state, { conversation }) => ({ ...state, conversations: { ...state.conversations, [conversation.id]: conversation } }),
  'messaging/REMOVE_CONVERSATION': (state, { conversationId }) => {
    // The rest pattern copies all conversations but this one into a new object. For an unknown id
    // the copy has the same entries.
    const { [conversationId]: _, ...conversations } = state.conversations;
    return { ...state, conversations };
  },
  'messaging/ADD_CONVERSATION_MESSAGE': (state, { conversationId, newConversationMessage, isUnread, profileInfo }) => {
    // The first argument is undefined when a message arrives before its conversation;
    // `withMessage` then has the id and `profileInfo` to work from.
    const conversation = withMessage(state.conversations[conversationId], conversationId, newConversationMessage, isUnread, profileInfo);
    return { ...state, conversations: { ...state.conversations, [conversationId]: conversation } };
  },
  'messaging/REMOVE_CONVERSATION_MESSAGE': (state, { conversationId, messageId }) =>
    changed(state, conversationId, (conversation) => withoutMessage(conversation, String(messageId))),
  'messaging/MARK_MESSAGE_AS_SENT': (state, { conversationId, tempMessageId, messageId }) =>
    changed(state, conversationId, (conversation) => withSentMessage(conversation, String(tempMessageId), messageId)),
  'messaging/CLEAR_CONVERSATION_UNREAD_MESSAGES_COUNT': (state, { conversationId }) =>
    changed(state, conversationId, (conversation) => ({ ...conversation, unreadMessagesCount: 0 })),
  'messaging/SET_CUSTOMER_FILTERS': (state, { filters }) => ({ ...state, filters }),
  'messaging/RESET_CONVERSATIONS': () => initialState,
});
