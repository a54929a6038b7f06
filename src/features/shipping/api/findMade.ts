/*
 * Looks through the location's shipping types for one that matches a request whose answer never
 * came.
 */
import { madeOf } from '@/state/recordMap';
import { amountOf } from '@/utils/money';
import { shippingTypeRequest, shippingTypeValues } from '../logic/shippingTypeForm';
import type { ShippingTypeRequest } from '../types';
import { fetchShippingTypes } from './requests';

/**
 * Both sides pass through here, so prices are compared as amounts and not as they were written.
 */
const comparable = (body: ShippingTypeRequest) => ({ ...body, price: amountOf(body.price) });

/** One that was made though its answer was lost. */
export async function findMadeShippingType(sent: ShippingTypeRequest, locationId: number) {
  // A record is turned into form values and back into a request, which gives it the shape of what
  // was sent. Without a match the result stays falsy.
  const shippingType = madeOf(await fetchShippingTypes(locationId), comparable(sent), (made) => comparable(shippingTypeRequest(shippingTypeValues(made))));
  return shippingType && { success: true, shippingType };
}
