import { useEffect, useRef, useState } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useIsOpen } from '@/utils/hooks';
import type { CampaignRequest } from '../../types';

interface EstimatedCampaign {
  request: CampaignRequest;
  credits: number;
}

/** Has the merchant look at a campaign, and at what it costs, before it is sent. */
export function usePreview() {
  const sheet = useRef<SheetRef>(null);
  const [estimated, setEstimated] = useState<EstimatedCampaign>();
  const [isSending, setSending] = useState(false);
  const isConfirmed = useRef(false);
  const decide = useRef((_isYes: boolean) => {});
  const isOpen = useIsOpen();
  useEffect(() => () => decide.current(false), []);

  return {
    sheet,
    estimated,
    isSending,
    /** Before the cost is asked for: what became of an earlier try says nothing of this one. */
    begin: () => {
      isConfirmed.current = false;
      setSending(false);
    },
    /** Gives whether the merchant wants it sent. The sheet then stays until it is closed. */
    ask: (campaign: EstimatedCampaign) =>
      new Promise<boolean>((resolve) => {
        // Who has left the form has given the campaign up.
        if (!isOpen.current) return resolve(false);
        decide.current = resolve;
        setEstimated(campaign);
        sheet.current?.open();
      }),
    confirm: () => {
      isConfirmed.current = true;
      setSending(true);
      decide.current(true);
    },
    handleClosing: () => decide.current(false),
    wasConfirmed: () => isConfirmed.current,
  };
}

export type Preview = ReturnType<typeof usePreview>;
