import { useEffect } from 'react';
import { attribution } from '@/platform/outside/appsFlyer';
import { customerMessaging } from '@/platform/outside/customerIo';
import { push } from '@/platform/outside/push';
import { crashReports } from '@/platform/outside/sentry';
import { supportChat } from '@/platform/outside/supportChat';
import { whenConnected } from '@/services/queryCache';
import { dispatch } from '@/state/dispatch';
import { setPushNotificationToken } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { whenReady } from '../core/navigate';
import { handleFreshchat, handleNotification } from './pushRouting';

const ignore = () => {};

/**
 * Tells the phone's push token to all who send pushes, and to the attribution service, which notices by it when the app is removed. It is a new
 * one after each sign-out. What could not be done for want of a connection is done when there is one.
 */
function usePushToken() {
  const session = useAppSelector((state) => state.auth.idToken);
  useEffect(() => {
    let isOver = false;
    const fetchPushTokenForServer = async () => {
      const token = await push.getToken();
      if (!token || isOver) return;
      isOver = true;
      for (const service of [supportChat, customerMessaging, attribution]) service.setPushToken(token);
      if (session) dispatch(setPushNotificationToken(token));
    };
    const tryTo = () => {
      if (!isOver) fetchPushTokenForServer().catch(ignore);
    };
    tryTo();
    const stop = whenConnected(tryTo);
    return () => {
      isOver = true;
      stop();
    };
  }, [session]);
}

export function useFirebase() {
  usePushToken();
  useEffect(() => {
    push.requestUserPermission().catch((error: unknown) => crashReports.captureException(error));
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
