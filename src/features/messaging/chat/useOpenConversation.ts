import { useEffect, useState } from 'react';
import { getMetaIntegrations } from '@/features/integrations/public';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { findConversation } from '../logic/conversations';
import { addConversation } from '../state/actions';
import { getAllConversations } from '../state/selectors';
import type { Conversation } from '../types';

/**
 * The conversation on the screen, as it stands now. Each reload of the inbox may drop it, or give it another id: as long as the same page
 * is connected it is put back, with all that was read of it.
 */
export function useOpenConversation(id: string): Conversation | undefined {
  const pageId = useAppSelector((state) => getMetaIntegrations(state)?.page_id);
  const [known, setKnown] = useState<{ conversation: Conversation; pageId?: string }>();
  const held = useAppSelector((state) => findConversation(getAllConversations(state), { id, igsid: known?.conversation.igsid }));
  if (held && held !== known?.conversation) setKnown({ conversation: held, pageId });

  const dropped = !held && pageId !== undefined && known?.pageId === pageId ? known.conversation : undefined;
  useEffect(() => {
    if (dropped) dispatch(addConversation(dropped));
  }, [dropped]);
  return held ?? dropped;
}
