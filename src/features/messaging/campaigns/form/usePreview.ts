import { useEffect, useRef, useState } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useIsOpen } from '@/utils/hooks';
import { amountOf } from '@/utils/money';
import { fetchCampaignEstimate } from '../../api/requests';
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
  const decide = useRef((_isYes: boolean) => {});
  const isOpen = useIsOpen();
  useEffect(() => () => decide.current(false), []);

  return {
    sheet,
    estimated,
    isSending,
    /** Asks what a campaign costs, and gives whether the merchant wants it sent for that. The sheet then stays until it is closed. */
    getEstimate: async (request: CampaignRequest) => {
      setSending(false);
      const estimate = await fetchCampaignEstimate(request);
      // Who has left the form has given the campaign up.
      if (!isOpen.current) return false;
      return new Promise<boolean>((resolve) => {
        decide.current = resolve;
        setEstimated({ request, credits: amountOf(estimate?.credits) });
        sheet.current?.open();
      });
    },
    confirm: () => {
      setSending(true);
      decide.current(true);
    },
    handleClosing: () => decide.current(false),
  };
}

export type Preview = ReturnType<typeof usePreview>;
