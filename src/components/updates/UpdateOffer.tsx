import { useState } from 'react';
import { FullPage } from '@/components/overlays/FullPage';
import { OTAOnboarding } from './OTAOnboarding';

/** The offer as a page of its own over the app, navigators or not. */
export function UpdateOffer({ isVisible, handleDismiss }: { isVisible: boolean; handleDismiss: () => void }) {
  const [isDownloading, setIsDownloading] = useState(false);
  return (
    <FullPage isVisible={isVisible} handleDismiss={handleDismiss} label="New Update Available">
      <OTAOnboarding isDownloading={isDownloading} setIsDownloading={setIsDownloading} onDismiss={handleDismiss} />
    </FullPage>
  );
}
