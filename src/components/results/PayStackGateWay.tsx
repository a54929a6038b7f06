import { HostedPaymentPage } from './HostedPaymentPage';

export interface PaymentParams {
  /** Of the checkout page, as the back end gave it. */
  url: string;
  handleSuccess: () => void;
  /** Loads again what shows whether it was paid for. */
  handleLeft?: () => void;
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    PAYSTACK_PAYMENT_GATEWAY: PaymentParams;
  }
}

/** The payment page that ends a purchase; its caller says what follows. */
export default function PayStackGateWay({ route }: { route: { params?: Partial<PaymentParams> } }) {
  const { url, handleSuccess, handleLeft } = route.params ?? {};
  // A link brings texts only. It must not open a page of its choice as the app's payment page.
  const isCalled = typeof handleSuccess === 'function';
  return <HostedPaymentPage url={isCalled ? url : undefined} handleSuccess={() => handleSuccess?.()} handleLeft={isCalled ? handleLeft : undefined} />;
}
