/*
 * Records the chat calls and keeps the current user in the module, so that `getUserId` answers
 * from the last `setUser` or `resetUser`.
 */
import { outside } from './standIn';
import type { ChatUser, SupportChat } from './supportChat';

/**
 * Outlives `outside.reset()`: only `resetUser` clears it.
 */
let user: ChatUser | null = null;

export const supportChat: SupportChat = {
  // Available unless the answer is exactly false; with none set, undefined counts as yes.
  isAvailable: () => outside.record('supportChat', 'isAvailable') !== false,
  configureNotifications: () => {},
  start: () => {
    outside.record('supportChat', 'start');
  },
  getUserId: async () => user?.id ?? null,
  setUser: (next) => {
    user = next;
    outside.record('supportChat', 'setUser', next);
  },
  resetUser: () => {
    user = null;
    outside.record('supportChat', 'resetUser');
  },
  showFaqs: () => {
    outside.record('supportChat', 'showFaqs');
  },
  showConversations: () => {
    outside.record('supportChat', 'showConversations');
  },
  sendMessage: (text) => {
    outside.record('supportChat', 'sendMessage', text);
  },
  setPushToken: (token) => {
    outside.record('supportChat', 'setPushToken', token);
  },
  // The other way round: without an answer of true, no push is its own.
  isOwnPush: async (message) => outside.record('supportChat', 'isOwnPush', message) === true,
  handlePush: (message) => {
    outside.record('supportChat', 'handlePush', message);
  },
};
