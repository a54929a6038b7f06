/*
 * Lays out a product in one scrolling page: name and price, stock, totals, pictures, description,
 * variations and the remaining facts. The product comes from the caller along with its query,
 * which is used here only for refreshing; the ledger totals are loaded here. Most sections get the
 * values that readProduct made, while those that change the product or list its variations get the
 * record itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Typography } from '@/theme';
import { useProductHistoryLedgerSummary, type useProduct } from '../api/queries';
import { fullPrice } from '../logic/price';
import { readProduct } from '../logic/readProduct';
import { CurrentStockLevel } from '../stock/CurrentStockLevel';
import type { ProductRecord, ProductVariationRecord } from '../types';
import { DescriptionSection } from './DescriptionSection';
import { InformationRows } from './InformationRows';
import { LedgerSummary } from './LedgerSummary';
import { ProductPicture } from './ProductPicture';
import { PublishSwitch } from './PublishSwitch';
import { VariationsSection } from './VariationsSection';

/**
 * What a product page needs from its parent, which owns the sheet and the dialog that the two
 * callbacks open.
 */
interface ProductSectionsProps {
  product: ProductRecord;
  /**
   * The query that the product came from, so that pulling down loads this very product again.
   */
  query: ReturnType<typeof useProduct>;
  /**
   * Gets the record as it was loaded, not the values read from it.
   */
  showOptions: (variation: ProductVariationRecord) => void;
  explainReserved: () => void;
}

/** Everything about one product, from top to bottom. */
export function ProductSections({ product, query, showOptions, explainReserved }: ProductSectionsProps) {
  // Without this right the publish switch is missing, and the name and price take the whole width.
  const isManager = useAppSelector(mayManage('products'));
  const currency = useAppSelector(getStoreDetails)?.currency;
  // Called for each product, as a hook may not depend on a condition. The totals are shown only
  // when there are no variations.
  const ledger = useProductHistoryLedgerSummary({ product_id: product.id });
  // The record is turned into display values once here, so the price, the pictures and the
  // information rows all start from the same reading.
  const read = readProduct(product);
  const { id, name, variationCount, images, description, details } = read;
  // Starts both loads without waiting for either. The pull indicator stays until the slower one is
  // back, because it looks at both queries.
  const handleRefresh = () => {
    void query.refetch();
    void ledger.refetch();
  };
  // The number of variations switches two things together. With 4 of them the stock is titled as a
  // total and the ledger summary is left out; with 0 the title is plain and the summary follows.
  // Pictures are keyed by name, so the names within a product have to differ.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={query.isRefetching || ledger.isRefetching} onRefresh={handleRefresh} />}
    >
      <View style={styles.top}>
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          <Text style={Typography.bodyBig}>{fullPrice('price', read, currency)}</Text>
        </View>
        {isManager ? <PublishSwitch product={product} /> : null}
      </View>
      <CurrentStockLevel id={id} title={variationCount ? 'Total Variations Stock Qty' : 'Quantity'} setShowOrderIdInfo={explainReserved} />
      {variationCount ? null : (
        <View style={styles.section}>
          <LedgerSummary summary={ledger.data?.product_history} isLoading={ledger.isLoading} soldCaption="Overall Total sold" history={{ id }} />
        </View>
      )}
      {images.length > 0 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.images}>
          {images.map((image) => (
            <ProductPicture key={image.name} image={image} />
          ))}
        </ScrollView>
      ) : null}
      <DescriptionSection description={description} details={details} />
      <VariationsSection product={product} currency={currency} showOptions={showOptions} />
      <View>
        <InformationRows product={read} currency={currency} />
      </View>
    </ScrollView>
  );
}

/**
 * The strip of pictures must not grow: a ScrollView takes up spare height by default, and the
 * content here fills the page even when the product has little to show.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 20, paddingTop: 16, paddingBottom: 24 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1 },
  name: Typography.bodyBiggerMedium,
  section: { paddingHorizontal: 16 },
  strip: { flexGrow: 0 },
  images: { gap: 12, paddingHorizontal: 16 },
});
