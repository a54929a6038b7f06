import { use, useRef } from 'react';
import { View } from 'react-native';
import { NewsHint } from '@/components/account/NewsHint';
import { BringIntoView } from './BringIntoView';
import { MoreListItem } from './MoreListItem';
import type { MoreMenuEntry } from './types';

/** The row of the payment methods, which tells once that they have one. */
export function PaymentMethodListItem(entry: MoreMenuEntry) {
  const row = useRef<View>(null);
  const bringIntoView = use(BringIntoView);
  return (
    <NewsHint
      flag="payment_methods_walkthrough"
      title="Payments Methods"
      text="We’ve separated payments methods from connected apps to give you more control of your payment."
      // The cards above may have come meanwhile, or the merchant has scrolled on.
      handleOpening={() => bringIntoView(row.current)}
    >
      <View ref={row} collapsable={false}>
        <MoreListItem {...entry} />
      </View>
    </NewsHint>
  );
}
