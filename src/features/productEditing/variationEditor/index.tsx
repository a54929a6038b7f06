import { Screen } from '@/components/headers/Screen';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { isRecord } from '@/utils/answer';
import { VariationTable } from './VariationTable';

/** The variations that follow from a product's options. A link can't open it: it needs the product. */
export default function ProductVariation() {
  const params = useParams('PRODUCT_VARIATION');
  const { product } = params;
  useLeaveWhen(!isRecord(product));
  return product && isRecord(product) ? <VariationTable params={{ ...params, product }} /> : <Screen />;
}
