import { object, string } from 'yup';
import { textOf } from '@/utils/answer';
import { readTypedAmount } from '@/utils/money';
import type { ShippingTypeRecord, ShippingTypeRequest } from '../types';
import { readShippingType } from './readShippingType';

interface ShippingTypeValues {
  name: string;
  price: string;
  description: string;
  visible: boolean;
}

export const shippingTypeSchema = object({ name: string().required('Please enter a name') });

/** How the form opens. A sample says nothing of the web checkout, so its switch is off. */
export function shippingTypeValues(record?: ShippingTypeRecord): ShippingTypeValues {
  if (!record) return { name: '', price: '', description: '', visible: true };
  const { name, description, isVisible } = readShippingType(record);
  return { name, price: textOf(record.price), description, visible: isVisible };
}

export const shippingTypeRequest = ({ name, price, description, visible }: ShippingTypeValues): ShippingTypeRequest => ({
  name,
  price: price === '' ? 0 : readTypedAmount(price),
  description,
  visible: visible ? 1 : 0,
});
