import { env } from '@/platform/env';
import { supportChat } from '@/platform/outside/supportChat';
import { showToast } from './feedback';

/** Opens the service's pages with answers, or the chat with support, begun with a message; says so where the app is built without them. */
export function openSupportChat(page: 'faqs' | 'conversations', message?: string) {
  if (!supportChat.isAvailable()) showToast('Please download the latest app version to use this feature. Thanks');
  else if (page === 'faqs') supportChat.showFaqs();
  else {
    supportChat.showConversations();
    if (message) supportChat.sendMessage(message);
  }
}

/** For a merchant who is stuck: the pages with answers, or where to write to. */
export function openSupport() {
  if (supportChat.isAvailable()) supportChat.showFaqs();
  else showToast(`Please send a mail to ${env.SUPPORT_EMAIL}. Thanks`);
}
