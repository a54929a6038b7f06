import { useRef, useState } from 'react';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { hasAmount } from '@/utils/money';
import { checkCoupon } from './checkCoupon';

/** A coupon's code as it is typed, and what the theme costs with it once the back end has agreed. */
export function useCoupon(id: number | undefined) {
  const [code, setCode] = useState('');
  const [price, setPrice] = useState<unknown>();
  const [isChecking, setChecking] = useState(false);
  /** The check that runs for the code as it stands. */
  const newest = useRef<object>(undefined);

  const change = (typed: string) => {
    newest.current = undefined;
    setCode(typed);
    setPrice(undefined);
    setChecking(false);
  };
  const check = async () => {
    if (id === undefined || newest.current) return;
    const mine = (newest.current = {});
    const isMeant = () => newest.current === mine;
    setChecking(true);
    const accepted = await checkCoupon(id, code, isMeant);
    if (!isMeant()) return;
    newest.current = undefined;
    setChecking(false);
    if (accepted) setPrice(accepted.discounted_amount);
  };
  const apply = usePressOnce(() => {
    void check();
  });
  return { code, change, apply, isChecking, price, isHeld: hasAmount(price) };
}
