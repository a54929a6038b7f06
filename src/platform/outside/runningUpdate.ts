import { isEmbeddedLaunch, manifest } from 'expo-updates';

/** The label of the update that the app runs; none when it runs as it was installed. */
export function runningUpdateLabel(): string | null {
  if (isEmbeddedLaunch || !('extra' in manifest)) return null;
  const { label } = (manifest.extra ?? {}) as { label?: string };
  return label ?? null;
}
