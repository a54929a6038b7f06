import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormInputComponent } from '@/components/forms/FormInput';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { PRODUCT_STATUS_UNPUBLISHED } from '@/features/products/constants';
import { isProductSaved, refreshProducts } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { getCurrentLocation } from '@/state/global/selectors';
import { withoutShop } from '@/state/recordMap';
import { useAppSelector } from '@/state/rootState';
import { hasAmount } from '@/utils/money';
import { addFailed, tellNotSaved } from '../notSaved';
import { PriceInput } from '../PriceInput';
import { noteNewProduct, useNewProduct } from '../useNewProduct';

interface QuickAddProductModalProps {
  isModalOpen: boolean;
  /** Told when the sheet has opened or closed, and to close it after a product was added. */
  setModalOpen: (isOpen: boolean) => void;
  modalTitle?: string;
  primaryButtonTitle?: string;
  postAddAction?: (product: ProductRecord) => void;
}

/** Creates a missing product on the spot, with a name and a price only. What was typed stays until a product was made of it. */
export function QuickAddProductModal({
  isModalOpen,
  setModalOpen,
  modalTitle = 'Add Product',
  primaryButtonTitle = 'Add product',
  postAddAction,
}: QuickAddProductModalProps) {
  const sheet = useRef<SheetRef>(null);
  const [title, setTitle] = useState('');
  const [price, setPrice] = useState('');
  const location_id = useAppSelector(getCurrentLocation)?.id;
  const { run, isBusy } = useChange({
    ...useNewProduct(isModalOpen),
    isDone: isProductSaved,
    failed: addFailed,
    handleProblem: tellNotSaved(addFailed),
    reload: () => refreshProducts(),
    handleDone: (answer) => {
      noteNewProduct(answer?.product);
      void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_ADD_ITEM);
      setTitle('');
      setPrice('');
      postAddAction?.(withoutShop(answer!.product!));
      setModalOpen(false);
    },
  });

  useEffect(() => {
    if (isModalOpen) sheet.current?.open();
    else sheet.current?.close();
  }, [isModalOpen]);

  const performAddProduct = () => {
    const isNamed = title.trim() !== '';
    if (isNamed && hasAmount(price)) return run({ title, price, status: PRODUCT_STATUS_UNPUBLISHED, location_id });
    showToast(`Please enter a ${isNamed ? 'price' : 'name'} for the product`);
    return undefined;
  };

  return (
    <BottomModal
      ref={sheet}
      title={modalTitle}
      primaryButtonTitle={primaryButtonTitle}
      handlePrimaryButtonPress={performAddProduct}
      loading={isBusy}
      disabled={isBusy}
      handleModalOpen={() => setModalOpen(true)}
      handleModalClose={() => setModalOpen(false)}
    >
      <View style={styles.fields}>
        <FormInputComponent
          inputType="textCapWords"
          value={title}
          handleValueChange={setTitle}
          textInputProps={{ label: 'Enter product name', maxLength: 255, disabled: isBusy }}
        />
        <PriceInput label="Enter price" value={price} handleValueChange={setPrice} disabled={isBusy} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
