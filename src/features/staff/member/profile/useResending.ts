import { useEffect, useState } from 'react';
import { useChange } from '@/services/useChange';
import { ResendInviteAPI } from '../../api/requests';

const BAND_MS = 1500;

/** Sends somebody the invitation again, after a question. */
export function useResending(email: string) {
  const [isAsking, setAsking] = useState(false);
  const [isTold, setTold] = useState(false);
  useEffect(() => {
    if (!isTold) return undefined;
    const timer = setTimeout(() => setTold(false), BAND_MS);
    return () => clearTimeout(timer);
  }, [isTold]);
  const { run, isBusy } = useChange({
    send: () => ResendInviteAPI({ email }),
    handleDone: () => {
      setAsking(false);
      setTold(true);
    },
    handleFailed: () => setAsking(false),
  });
  return { isAsking, ask: () => setAsking(true), close: () => setAsking(false), confirm: () => run(), isBusy, isTold };
}
