import { useState } from 'react';
import { useInterval } from '@/utils/hooks';

/**
 * Counts seconds down to 0, as "1:59", and can begin again. It goes by the clock: whoever looks for the code in another app, where
 * this one sleeps, has waited all the same.
 */
export function useCountdown(seconds: number) {
  const begin = () => ({ end: Date.now() + seconds * 1000, left: seconds });
  const [{ end, left }, setCount] = useState(begin);
  const tick = () => setCount({ end, left: Math.max(0, Math.round((end - Date.now()) / 1000)) });
  useInterval(tick, left > 0 ? 1000 : null);
  return {
    isOver: left === 0,
    text: `${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`,
    restart: () => setCount(begin),
  };
}
