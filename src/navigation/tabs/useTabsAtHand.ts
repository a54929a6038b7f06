import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { screenOf } from '../screens';

const REST_MS = 1000;

/** The other tabs, and the forms that are opened most. */
const nextRoutes = [ROUTES.PRODUCTS, ROUTES.ORDERS, ROUTES.MESSAGING, ROUTES.MORE, ROUTES.ORDER, ROUTES.PRODUCT, ROUTES.CUSTOMER];

/** Fetches their code once the first tab has come to rest: none then has to be waited for when it is first opened. */
export function useTabsAtHand() {
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const route of nextRoutes) {
        // A screen that is opened asks again.
        screenOf(route).load().catch(() => {});
      }
    }, REST_MS);
    return () => clearTimeout(timer);
  }, []);
}
