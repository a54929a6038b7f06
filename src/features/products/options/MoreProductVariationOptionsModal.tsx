import { OptionsSheet, type SheetOption } from '@/components/overlays/OptionsSheet';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { mayManage } from '@/features/auth/public';
import { ITEM_TYPE_DISCOUNT } from '@/features/discounts/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { shareText } from '@/services/sharing';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { variationLine } from '../logic/links';
import { readVariation } from '../logic/readProduct';
import type { ProductRecord, ProductVariationRecord } from '../types';

interface MoreProductVariationOptionsModalProps {
  sheet: SheetFor<ProductVariationRecord>;
  /** The one that the variation belongs to. */
  product: ProductRecord;
  /** Asks whether it is to be deleted, and deletes it. The sheet has forgotten the variation by then. */
  onDeleteVariation: (variation: ProductVariationRecord) => void;
}

/** What can be done with one variation of a product. */
export function MoreProductVariationOptionsModal({ sheet, product, onDeleteVariation }: MoreProductVariationOptionsModalProps) {
  const mayChange = useAppSelector(mayManage('products'));
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const { variant, discount } = readVariation(sheet.subject);

  const options: SheetOption<ProductVariationRecord>[] = [
    {
      title: 'Share product link',
      icon: 'share',
      action: (productVariation, { close }) => {
        void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_SHARE);
        void shareText(variationLine(productVariation, product, locationId));
        close();
      },
    },
  ];
  if (discount) {
    options.push({
      title: 'View discount',
      icon: 'percent',
      leadsOn: true,
      action: (_, { close }) => {
        close();
        navigateToRoute('DISCOUNT_ITEM_DETAILS', { id: discount.id, item_type: ITEM_TYPE_DISCOUNT });
      },
    });
  }
  if (mayChange) {
    options.push({
      title: 'Delete Variation',
      icon: 'delete',
      destructive: true,
      action: (productVariation, { close }) => {
        close();
        onDeleteVariation(productVariation);
      },
    });
  }
  return <OptionsSheet sheet={sheet} title={variant} options={options} />;
}
