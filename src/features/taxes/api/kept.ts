import { sliceRecords } from '@/state/sliceRecords';
import { addTaxType, fetchAllTaxTypes, removeTaxType, updateTaxType } from '../state/actions';

const taxTypes = sliceRecords({ add: addTaxType, update: updateTaxType, remove: removeTaxType, fetchAll: fetchAllTaxTypes });

export const refreshTaxTypes = taxTypes.saved;
export const forgetDeletedTaxType = taxTypes.deleted;
