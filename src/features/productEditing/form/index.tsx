import { useState } from 'react';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { Screen } from '@/components/headers/Screen';
import { productTexts, SCREEN_EDIT_PRODUCT } from '@/features/products/constants';
import { forgetDeletedProducts, useProduct } from '@/features/products/public';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { ProductForm } from './ProductForm';

/** Adds a product, or edits one once it is there. */
export default function Product() {
  const isEdited = useParams('PRODUCT').action === SCREEN_EDIT_PRODUCT;
  const id = useRecordId();
  useLeaveWhen(isEdited && id === undefined);
  if (!isEdited) return <ProductForm />;
  return id === undefined ? <Screen /> : <EditProduct id={id} />;
}

function EditProduct({ id }: { id: number }) {
  const query = useProduct({ product_id: id });
  // Once it is there, what was typed stays: also when a later load fails, or somebody else has deleted the product.
  const [product, setProduct] = useState(query.data?.product);
  if (query.data && query.data.product !== product) setProduct(query.data.product);
  if (product) return <ProductForm product={product} />;
  return (
    <RecordScreen title="Edit Product" query={query} record={undefined} texts={productTexts} handleGone={() => forgetDeletedProducts(id)}>
      {() => null}
    </RecordScreen>
  );
}
