import { hide } from 'expo-splash-screen';
import { useEffect, type ReactNode } from 'react';

/** Stands here until the update gate does. */
export function NativeUpdate({ isFontLoaded, children }: { isFontLoaded: boolean; children: ReactNode }) {
  useEffect(() => { if (isFontLoaded) hide(); });
  return children;
}

/** Stands here until the fallback screen does. */
export const ErrorBoundary = ({ children }: { children: ReactNode }) => children;

/** Stands here until the outside services are started. */
export const SDKProvider = ({ children }: { children: ReactNode }) => children;
