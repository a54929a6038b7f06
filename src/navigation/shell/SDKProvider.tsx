import { useEffect, type ReactNode } from 'react';
import { customerMessaging } from '@/platform/outside/customerIo';
import { env } from '@/platform/env';
import { NotificationPopup } from './NotificationPopup';
import useAppsFlyer from './useAppsFlyer';
import { useAppsFlyerDeeplinking } from './useAppsFlyerDeeplinking';
import { useFirebase, useNotifications } from './useFirebase';
import { useFreshchat } from './useFreshchat';

const useCustomerIO = () =>
  useEffect(() => {
    if (env.CURRENT_ENV === 'PRODUCTION') customerMessaging.start();
  }, []);

/** Starts the outside services, in this order, once the kept state is there. */
export function SDKProvider({ children }: { children: ReactNode }) {
  useFirebase();
  useFreshchat();
  useCustomerIO();
  useAppsFlyer();
  useAppsFlyerDeeplinking();
  useNotifications();
  return (
    <>
      {children}
      <NotificationPopup />
    </>
  );
}
