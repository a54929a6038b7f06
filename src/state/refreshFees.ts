import { fetchAllShippingTypes } from '@/features/shipping/state/actions';
import { fetchAllTaxTypes } from '@/features/taxes/state/actions';
import { dispatch } from './dispatch';

/** Sales are made at these, and phones keep an app open for days. */
export function refreshFees(): void {
  dispatch(fetchAllShippingTypes());
  dispatch(fetchAllTaxTypes());
}
