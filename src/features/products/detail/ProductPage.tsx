/*
 * Joins the sections of a loaded product with the actions on it: publishing, sharing and deleting,
 * and the sheet of options for one variation. The sections only report presses upwards; the
 * dialogs and the sheet are kept here, beside the scrolling content. Deleting runs from the button
 * to the dialog, then to the request, and leaves the screen only when that succeeded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { DeleteButton } from '@/components/buttons/DeleteButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { mayManage } from '@/features/auth/public';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { trackEvent } from '@/services/analytics';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import type { useProduct } from '../api/queries';
import { useDeleteProduct, useStatusChange } from '../api/useUpdateProduct';
import { PRODUCT_STATUS_PUBLISHED } from '../constants';
import { readProduct } from '../logic/readProduct';
import { shareProduct } from '../logic/sharing';
import { VariationOptions } from '../options/VariationOptions';
import type { ProductRecord, ProductVariationRecord } from '../types';
import { ProductSections } from './ProductSections';

const reservedText =
  'Reserved Quantity: This shows items currently held in the customer’s cart until payment is made or reserved time is expired. This does not deduct from your inventory until payment is confirmed.';

/** One product that is loaded, and all that can be done with it. */
export function ProductPage({ product, query }: { product: ProductRecord; query: ReturnType<typeof useProduct> }) {
  // Takes away the bottom actions alone. The sheet of variation options is there for all staff, so
  // what it offers has to be limited within it.
  const isManager = useAppSelector(mayManage('products'));
  // One state for both dialogs, so they can't be open together; undefined means that neither is.
  const [question, setQuestion] = useState<'delete' | 'reserved'>();
  // Holds the variation whose options were asked for: its open goes down to the rows, and the
  // sheet itself to VariationOptions.
  const options = useSheetFor<ProductVariationRecord>();
  const publishing = useStatusChange(product);
  const deletion = useDeleteProduct(product);
  // Set apart from the state of the request, since the page is still shown for a moment after a
  // deletion. It keeps the delete button loading until the screen is left, so that nobody deletes
  // twice.
  const [isDeleted, setDeleted] = useState(false);
  useLeaveWhen(isDeleted);
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const currency = useAppSelector(getStoreDetails)?.currency;
  const onSharePress = () => {
    // The press and the sharing are counted each.
    for (let time = 0; time < 2; time++) void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_SHARE);
    return shareProduct(product, locationId, currency);
  };
  const publishProduct = () => publishing.run(PRODUCT_STATUS_PUBLISHED);
  const confirmDeleteProduct = () => setQuestion('delete');
  // The outcome of the request goes straight into the state: true makes useLeaveWhen leave, false
  // keeps the page open for another try.
  const deleteProduct = async () => setDeleted(await deletion.run());
  const close = () => setQuestion(undefined);
  // Decides the second button: a published product can be shared, one that is not is offered for
  // publishing first.
  const isPublished = readProduct(product).status === PRODUCT_STATUS_PUBLISHED;
  return (
    <>
      <ProductSections product={product} query={query} showOptions={options.open} explainReserved={() => setQuestion('reserved')} />
      {isManager ? (
        <BottomActions>
          <DeleteButton handlePress={confirmDeleteProduct} loading={deletion.isSending || isDeleted} disabled={deletion.isBusy} />
          {isPublished ? (
            <PrimaryButton title="Share Link" handlePress={onSharePress} containerStyle={styles.button} />
          ) : (
            <PrimaryButton
              title="Publish"
              handlePress={publishProduct}
              loading={publishing.isSending}
              disabled={publishing.isBusy}
              containerStyle={styles.button}
            />
          )}
        </BottomActions>
      ) : null}
      <VariationOptions sheet={options} product={product} />
      <DeleteDialog
        isVisible={question === 'delete'}
        title="Delete Product?"
        body="Are you sure you want to delete this product. Deleting this product will delete it’s entire variation?"
        handleDelete={deleteProduct}
        handleDismiss={close}
      />
      <CenterModal
        isModalVisible={question === 'reserved'}
        handleModalDismiss={close}
        hasDismissButton={false}
        ModalIcon={<Icon name="info" size={25} color={Colors.primary} />}
        modalBody={reservedText}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { width: '49%' } });
