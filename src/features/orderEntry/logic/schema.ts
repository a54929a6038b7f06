import { mixed, number, object, string } from 'yup';
import type { OrderFormValues } from '../types';

type Status = OrderFormValues['payment_status'];
const isPaid = (status: Status) => status === 'PAID' || status === 'PARTIALLY_PAID';
const isPartlyPaid = (status: Status) => status === 'PARTIALLY_PAID';

const always = {
  order_date: mixed().required('Please choose a date for the order'),
  origin: string().required('Please select a sales channel'),
  payment_status: string().required('Please select a payment status'),
};

const noAmount = 'Please enter an amount for this transaction';

/** The payments of an order that is edited are recorded elsewhere. */
export const editedOrderSchema = object(always);
export const newOrderSchema = object({
  ...always,
  payment_method: string().when('payment_status', { is: isPaid, then: (rule) => rule.required('Please select a payment method') }),
  payment_amount: mixed().when('payment_status', {
    is: isPartlyPaid,
    then: () => number().typeError(noAmount).required(noAmount).moreThan(0, 'Amount must be greater than 0'),
  }),
});
