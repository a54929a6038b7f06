/*
 * Shows the conversations of the connected page as a paged list. The outer component reads the
 * connection from the state and turns it into a key; the inner one loads and searches under that
 * key.
 */
import { EmptyMessages } from '@/assets/pictures/EmptyMessages';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import { getMetaIntegrations } from '@/features/integrations/public';
import { useAppSelector } from '@/state/rootState';
import type { Conversation } from '../types';
import { ConversationRow } from './ConversationRow';
import { useConversations } from './useConversations';

/**
 * Created once outside the components, so the list gets the same function, element and texts on
 * each render.
 */
const renderConversation = (conversation: Conversation) => <ConversationRow conversation={conversation} />;
const empty = <EmptyStateView Icon={<EmptyMessages width={72} height={72} />} title="You don't have any Instagram messages yet" hasPrimaryButton={false} />;
const loadingText = { title: 'Loading your messages from Instagram...' };

/** The conversations of the shop's page. Another page, or a new token for it, is another inbox. */
export function Inbox({ search }: { search: string }) {
  const { page_id, page_access_token } = useAppSelector(getMetaIntegrations) ?? {};
  // A changed key makes React mount the list afresh: when '100 PT' becomes '100 PT2', nothing held
  // in the old component carries over.
  return <Conversations key={`${page_id} ${page_access_token}`} search={search} isConnected={Boolean(page_id && page_access_token)} />;
}

/**
 * The hook is called here and not in Inbox, because only what lives below the key is reset with
 * it.
 */
const Conversations = ({ search, isConnected }: { search: string; isConnected: boolean }) => (
  <PagedList
    hasPictures
    name="messages"
    list={useConversations(search, isConnected)}
    search={search}
    renderRow={renderConversation}
    empty={empty}
    loadingText={loadingText}
    loadingMoreText="Loading more conversations..."
  />
);
