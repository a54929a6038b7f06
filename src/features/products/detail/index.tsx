import { StyleSheet } from 'react-native';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useRecordId } from '@/navigation/core/useRecordId';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { forgetDeletedProducts } from '../api/kept';
import { useProduct } from '../api/queries';
import { productTexts, SCREEN_EDIT_PRODUCT } from '../constants';
import { readProduct } from '../logic/readProduct';
import { ProductPage } from './ProductPage';

/** One product with its stock at the current location. */
export default function ProductDetails() {
  const id = useRecordId();
  const canEdit = useAppSelector(mayManage('products'));
  const query = useProduct({ product_id: id });
  const product = query.data?.product;
  return (
    <RecordScreen
      query={query}
      record={product}
      texts={productTexts}
      handleGone={() => {
        if (id !== undefined) forgetDeletedProducts(id);
      }}
      title={readProduct(product).name || 'Product'}
      rightComponent={product && canEdit ? <Text style={styles.edit}>Edit</Text> : undefined}
      handleRightPress={() => navigateToRoute('PRODUCT', { action: SCREEN_EDIT_PRODUCT, id })}
    >
      {(shown) => <ProductPage product={shown} query={query} />}
    </RecordScreen>
  );
}

const styles = StyleSheet.create({ edit: { ...Typography.bodyBigMedium, color: Colors.primary } });
