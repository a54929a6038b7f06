import { useState } from 'react';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';
import { getHeight } from '@/components/screenSize';
import { ReservedMark } from './ReservedMark';
import { useReservedStockHint } from './useReservedStockHint';

/** Explains the mark of reserved stock at a sample of it, once, in the first row of the product list. */
export function ProductListReservedInventoryWalkthrough() {
  // Without the explanation the sample would say that the first product has reserved stock.
  const [isShown, setShown] = useState(false);
  const { hint, close } = useReservedStockHint('product_list_reserved_inventory_walkthrough', 500, () => setShown(true));
  const handleWTNext = () => {
    close();
    setShown(false);
  };
  return (
    <WalkthroughTooltip
      ref={hint}
      renderHeader={() => <WhatsNewBand textStyle={sizeOf(17)} />}
      contentTitle="“R” Icon"
      contentTitleTextStyle={sizeOf(15)}
      contentDesc="This icon indicates that there is a reserved quantity for this product because it’s currently ordered by a customer."
      contentDescTextStyle={sizeOf(15)}
      nextBtnText="Okay"
      nextBtnTextStyle={sizeOf(16)}
      onNext={handleWTNext}
      hidePrevious
      tooltipProps={{ onClose: handleWTNext }}
    >
      {isShown ? <ReservedMark /> : null}
    </WalkthroughTooltip>
  );
}

/** On a low screen the hint would cover the list. */
const sizeOf = (size: number) => ({ fontSize: getHeight(size), lineHeight: getHeight(size * 1.4) });
