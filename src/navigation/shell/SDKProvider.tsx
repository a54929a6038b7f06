/*
 * Mounts the outside services beside the app, not around it, so that `children` draw without
 * waiting for them. The services are hooks gathered in one component, which mounts when
 * `useIsDrawn` turns true.
 */
import { useEffect, type ReactNode } from 'react';
import { customerMessaging } from '@/platform/outside/customerIo';
import { env } from '@/platform/env';
import { useIsDrawn } from '@/utils/hooks';
import { NotificationPopup } from './NotificationPopup';
import useAppsFlyer from './useAppsFlyer';
import { useAppsFlyerDeeplinking } from './useAppsFlyerDeeplinking';
import { useFirebase, useNotifications } from './useFirebase';
import { useFreshchat } from './useFreshchat';

const useCustomerIO = () =>
  useEffect(() => {
    if (env.CURRENT_ENV === 'PRODUCTION') customerMessaging.start();
  }, []);

function Services() {
  // React runs effects in the order of their hooks, so moving a call here changes when its effects
  // run.
  useFirebase();
  useFreshchat();
  useCustomerIO();
  useAppsFlyer();
  useAppsFlyerDeeplinking();
  useNotifications();
  return <NotificationPopup />;
}

/** Starts the outside services, in this order, once the kept state is there and the first screen stands. */
export function SDKProvider({ children }: { children: ReactNode }) {
  const isShown = useIsDrawn();
  return (
    <>
      {children}
      {isShown ? <Services /> : null}
    </>
  );
}
