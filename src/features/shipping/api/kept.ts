/*
 * Ties the shipping slice's actions to the shared record helpers, and gives out what to call after
 * a save and after a deletion.
 */
import { sliceRecords } from '@/state/sliceRecords';
import { addShippingType, fetchAllShippingTypes, removeShippingType, updateShippingType } from '../state/actions';

const shippingTypes = sliceRecords({ add: addShippingType, update: updateShippingType, remove: removeShippingType, fetchAll: fetchAllShippingTypes });

export const refreshShippingTypes = shippingTypes.saved;
export const forgetDeletedShippingType = shippingTypes.deleted;
