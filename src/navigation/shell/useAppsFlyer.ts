import { useEffect } from 'react';
import { attribution } from '@/platform/outside/appsFlyer';
import { push } from '@/platform/outside/push';

/** Starts the attribution service, and lets it notice when the app is removed. */
export default function useAppsFlyer() {
  useEffect(() => {
    attribution.start();
    push.getToken().then(
      (token) => {
        if (token) attribution.setPushToken(token);
      },
      () => {},
    );
  }, []);
}
