import { useEffect } from 'react';
import { crashReports } from '@/platform/outside/sentry';
import { supportChat } from '@/platform/outside/supportChat';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import type { AccountInfo } from '@/state/settings/types';

const report = (error: unknown) => crashReports.captureException(error);

/** The chat keeps its user: only a missing one, or that of another account, is replaced. */
function introduce({ id, first_name = '', last_name = '', email = '', phone = '', current_store = '' }: AccountInfo) {
  let isStillThere = true;
  supportChat
    .getUserId()
    .then((present) => {
      // The account may have signed out, or signed in again, while the chat was asked.
      if (!isStillThere || present === String(id)) return;
      if (present) supportChat.resetUser();
      supportChat.setUser({ id: String(id), firstName: first_name, lastName: last_name, email, phone, storeUrl: current_store });
    })
    .catch(report);
  return () => {
    isStillThere = false;
  };
}

/** The support chat, with the signed-in user's name in it. */
export function useFreshchat() {
  const account = useAppSelector(getAccountDetails);
  useEffect(() => supportChat.start(report), []);
  useEffect(() => (account?.id === undefined ? undefined : introduce(account)), [account]);
}
