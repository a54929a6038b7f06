import { Request } from '@/services/rest';

/** Asks the buyer of an order to pay, by a text message; whether it was sent. */
export async function sendPaymentRequest(orderId: number): Promise<boolean> {
  const answer = await Request.post<{ success?: boolean }>({ path: `orders/${orderId}/payment-request`, body: {} });
  return (answer || undefined)?.success === true;
}
