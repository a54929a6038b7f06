import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FormInputComponent } from '@/components/forms/FormInput';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { addProduct, fetchAllTags } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { showToast } from '@/services/feedback';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { getCurrencySymbolByCurrencyCode } from '@/utils/lookups';
import { createProduct } from './createProduct';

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
  isModalOpen, setModalOpen, modalTitle = 'Add Product', primaryButtonTitle = 'Add product', postAddAction,
}: QuickAddProductModalProps) {
  const sheet = useRef<SheetRef>(null);
  const [title, setTitle] = useState('');
  const [price, setPrice] = useState('');
  const [isBusy, setBusy] = useState(false);
  const { currency } = useAppSelector(selectStore);
  const location = useAppSelector(getCurrentLocation);
  const dispatch = useDispatch();

  useEffect(() => {
    if (isModalOpen) sheet.current?.open();
    else sheet.current?.close();
  }, [isModalOpen]);

  async function performAddProduct() {
    if (!title || !price) {
      showToast(`Please enter a ${title ? 'price' : 'name'} for the product`);
      return;
    }
    setBusy(true);
    const product = await createProduct({ title, price, location_id: location?.id });
    setBusy(false);
    if (!product) return;
    dispatch(addProduct(product));
    dispatch(fetchAllTags());
    setTitle('');
    setPrice('');
    postAddAction?.(product);
    setModalOpen(false);
  }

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
        <FormInputComponent
          inputType="numberDecimal"
          value={price}
          handleValueChange={setPrice}
          leftTextAffix={getCurrencySymbolByCurrencyCode(currency || 'NGN')}
          textInputProps={{ label: 'Enter price', disabled: isBusy }}
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
