import { useState } from 'react';
import { goBack } from '@/navigation/core/navigate';
import { OTAOnboarding } from './OTAOnboarding';

/** The offer as a screen of its own, which a link can open. */
export default function OTAOnboardingScreen() {
  const [isDownloading, setIsDownloading] = useState(false);
  return <OTAOnboarding isDownloading={isDownloading} setIsDownloading={setIsDownloading} onDismiss={goBack} />;
}
