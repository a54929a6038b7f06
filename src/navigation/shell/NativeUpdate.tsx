import { useEffect, useState, type ReactNode } from 'react';
import { hide } from 'expo-splash-screen';
import { appStore } from '@/platform/outside/appStore';
import { StoreUpdatePage } from './StoreUpdatePage';
import { compareVersions, parseVersion } from './versions';

const isOutdated = (latest: string | null) =>
  latest !== null && latest !== '' && compareVersions(parseVersion(appStore.installedVersion()), parseVersion(latest)) < 0;

/** Lets the app show once its fonts are there, and asks for a newer one when the app store has it. */
export function NativeUpdate({ isFontLoaded, children }: { isFontLoaded: boolean; children: ReactNode }) {
  const [latest, setLatest] = useState<string | null>(null);
  const [isPutOff, putOff] = useState(false);
  useEffect(() => {
    if (isFontLoaded) hide();
  });
  useEffect(() => {
    appStore.latestVersion().then(setLatest, () => {});
  }, []);
  return !isPutOff && isOutdated(latest) ? <StoreUpdatePage handleLater={() => putOff(true)} /> : children;
}
