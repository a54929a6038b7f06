import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { screenOf } from '../screens';

const REST_MS = 1000;
/** Between two screens: each keeps the app busy for a moment, which together would be felt. */
const PAUSE_MS = 50;

/** The other tabs, and the forms that are opened most. */
const nextRoutes = [
  ROUTES.PRODUCTS,
  ROUTES.ORDERS,
  ROUTES.MESSAGING,
  ROUTES.MORE,
  ROUTES.ORDER,
  ROUTES.PRODUCT,
  ROUTES.CUSTOMER,
  ROUTES.COUPON,
  ROUTES.CAMPAIGN,
];

/** Fetches their code once the first tab has come to rest: none then has to be waited for when it is first opened. */
export function useTabsAtHand() {
  useEffect(() => {
    // A screen that is opened asks again.
    const timers = nextRoutes.map((route, index) =>
      setTimeout(
        () => {
          screenOf(route)
            .load()
            .catch(() => {});
        },
        REST_MS + index * PAUSE_MS,
      ),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, []);
}
