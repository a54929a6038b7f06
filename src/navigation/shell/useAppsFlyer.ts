import { useEffect } from 'react';
import { attribution } from '@/platform/outside/appsFlyer';

/** Starts the attribution service. */
export default function useAppsFlyer() {
  useEffect(() => attribution.start(), []);
}
