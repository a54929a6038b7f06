import { useEffect } from 'react';
import { push } from '@/platform/outside/push';
import { crashReports } from '@/platform/outside/sentry';
import { dispatch } from '@/state/dispatch';
import { setPushNotificationToken } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { whenReady } from '../core/navigate';
import { handleFreshchat, handleNotification } from './pushRouting';

const ignore = () => {};

/** Push notifications: the device's token for the back end. */
export function useFirebase() {
  const token = useAppSelector((state) => state.auth.idToken);

  useEffect(() => {
    if (!token) return;
    push.getToken().then((pushToken) => {
      if (pushToken) dispatch(setPushNotificationToken(pushToken));
    }, ignore);
  }, [token]);

  useEffect(() => {
    push.requestPermission().catch((error: unknown) => crashReports.captureException(error));
  }, []);
}

/** Set when the first shell has asked for tapped notifications: a second one, after the update page, must not follow them twice. */
let isFollowing = false;

function followNotifications() {
  if (isFollowing) return;
  isFollowing = true;
  push.onOpened((message) => {
    handleNotification(message).catch(ignore);
  });
  // A navigation before the navigators stand would be lost.
  whenReady(() => {
    handleNotification(push.takeInitial()).catch(ignore);
  });
}

/** What notifications lead to. Goes after the start of the services that are asked whose a notification is. */
export function useNotifications() {
  useEffect(() => {
    followNotifications();
    return push.onForeground((message) => {
      handleFreshchat(message).catch(ignore);
    });
  }, []);
}
