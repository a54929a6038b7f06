import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { LabelledRow } from '@/components/lists/LabelledRow';
import { Text } from '@/components/text/Text';
import {
  CurrentStockLevel,
  DescriptionSection,
  DiscountLink,
  LedgerSummary,
  ProductPicture,
  readProduct,
  readVariation,
  useProductVariationHistoryLedgerSummary,
  type useProductVariation,
} from '@/features/products/public';
import type { ProductRecord, ProductVariationRecord } from '@/features/products/types';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';

interface VariationSectionsProps {
  variation: ProductVariationRecord;
  product: ProductRecord;
  query: ReturnType<typeof useProductVariation>;
}

/** Everything about one variation, from top to bottom. */
export function VariationSections({ variation, product, query }: VariationSectionsProps) {
  const currency = useAppSelector(getStoreDetails)?.currency;
  const location = useAppSelector(getCurrentLocation);
  const { id, variant, price, cost, sales, price_formatted, quantity, discount, image } = readVariation(variation);
  const { id: productId, description, details, use_multilocation } = readProduct(product);
  const ledger = useProductVariationHistoryLedgerSummary({ product_id: id });
  const counted = useMemo(() => [variation], [variation]);
  const refresh = () => {
    void query.refetch();
    void ledger.refetch();
  };
  const path = `/${image.replace(/^\//, '')}`;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={query.isRefetching} onRefresh={refresh} />}
    >
      <View style={styles.section}>
        <Text style={styles.name}>{variant}</Text>
        <Text style={Typography.header}>{formatPrice(price, currency)}</Text>
      </View>
      {productId ? <CurrentStockLevel id={productId} variations={counted} /> : null}
      <View style={styles.section}>
        <LedgerSummary
          summary={ledger.data?.summary}
          isLoading={ledger.isLoading}
          soldCaption="Overall Total Sold"
          history={{ id: productId, variation_id: id }}
        />
      </View>
      {image ? (
        <View style={styles.section}>
          <ProductPicture image={{ name: image, path, thumbnail_path: path }} />
        </View>
      ) : null}
      <DescriptionSection description={description} details={details} />
      <View>
        <LabelledRow label="Price" value={formatPrice(price, currency)} />
        <LabelledRow label="Cost Price" value={formatPrice(cost, currency)} />
        {discount ? <LabelledRow label="Discount" value={<DiscountLink discount={discount} />} /> : null}
        {sales && !discount ? <LabelledRow label="" value={<Text style={styles.before}>{price_formatted}</Text>} /> : null}
        <LabelledRow label="Stock Quantity" value={String(quantity)} />
        {use_multilocation ? <LabelledRow label="Product Location" value={location?.name ?? ''} /> : null}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 20, paddingTop: 16, paddingBottom: 24 },
  section: { paddingHorizontal: 16 },
  name: { ...Typography.bodyBig, color: Colors.textGrey },
  before: { ...Typography.bodyMedium, color: Colors.textGrey, textDecorationLine: 'line-through' },
});
