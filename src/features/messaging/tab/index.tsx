import { isMetaConnected } from '@/features/integrations/public';
import { useAppSelector } from '@/state/rootState';
import { Messages } from '../inbox/Messages';
import { MessagesNonMeta } from './MessagesNonMeta';

/** The shop's messages once they are connected; until then the customers come first. */
export default function MessagingScreen() {
  const isConnected = useAppSelector(isMetaConnected);
  return isConnected ? <Messages /> : <MessagesNonMeta />;
}
