import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { screenOf } from '../screens';

const REST_MS = 1000;

/** Fetches the code of the other tabs once the first one has come to rest: none then has to be waited for when it is first opened. */
export function useTabsAtHand() {
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const route of [ROUTES.PRODUCTS, ROUTES.ORDERS, ROUTES.MESSAGING, ROUTES.MORE]) {
        // A tab that is opened asks again.
        screenOf(route).load().catch(() => {});
      }
    }, REST_MS);
    return () => clearTimeout(timer);
  }, []);
}
