import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import type { PaymentMethodsAnswer } from '../types';
import { MethodGroup } from './MethodGroup';
import { PaymentMethodCard } from './PaymentMethodCard';

/** What buyers choose from on the website. */
export const Online = ({ methods }: { methods: NonNullable<PaymentMethodsAnswer['data']>['online'] }) => (
  <MethodGroup
    title="Available on Web Checkout"
    text="These are the payment methods your customer sees when they are about to checkout on your website. Charges can be passed to customers. Payment received through these methods will be confirmed automatically."
  >
    <PaymentMethodCard
      channel="paystack"
      method={methods?.paystack}
      icon={<SalesChannelLogo origin="paystack" size={35} />}
      title="Paystack"
      subtitle="Receive online payments using paystack."
      extraOption="Allow customer to pay transaction charges"
      tooltip="Checking this box will include Paystack’s transaction fee in your customers' payment."
    />
  </MethodGroup>
);
