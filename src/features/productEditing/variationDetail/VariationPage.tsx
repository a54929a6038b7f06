import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { DeleteButton } from '@/components/buttons/DeleteButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { mayManage } from '@/features/auth/public';
import { readProduct, useDeleteVariation, variationLine, type useProductVariation } from '@/features/products/public';
import type { ProductRecord, ProductVariationRecord } from '@/features/products/types';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_DESTRUCTIVE, showAlert } from '@/services/feedback';
import { shareText } from '@/services/sharing';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { VariationSections } from './VariationSections';

const unknown: ProductRecord = { id: 0, title: '' };

/** One variation that is loaded, and all that can be done with it. */
export function VariationPage({ variation, query }: { variation: ProductVariationRecord; query: ReturnType<typeof useProductVariation> }) {
  const isManager = useAppSelector(mayManage('products'));
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const [isDeleted, setDeleted] = useState(false);
  const product = variation.product ?? unknown;
  const { run, isBusy } = useDeleteVariation({ product, event: AnalyticsConstants.ZAVLO_PRODUCT_EDIT, handleDone: () => setDeleted(true) });
  useLeaveWhen(isDeleted);

  const confirmDelete = () =>
    showAlert({
      title: 'Confirm Action',
      desc: `Are you sure you want to delete ${variation.variant}?`,
      okText: 'Delete',
      okPress: () => {
        void run(variation.id);
      },
      showCancel: true,
      buttonMode: ALERT_BUTTON_MODE_OK_DESTRUCTIVE,
    });
  const share = () => {
    // One of a published product counts twice.
    if (readProduct(product).status) void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_SHARE);
    void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_SHARE);
    return shareText(variationLine(variation, product, locationId));
  };
  return (
    <>
      <VariationSections variation={variation} product={product} query={query} />
      {isManager ? (
        <BottomActions>
          <DeleteButton handlePress={confirmDelete} loading={isBusy || isDeleted} />
          <PrimaryButton title="Share Product" handlePress={share} containerStyle={styles.button} />
        </BottomActions>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ button: { width: '49%' } });
