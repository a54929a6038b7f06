/*
 * Loads one product by the id in the route and lists its variations, with their total and a notice
 * above them. A press on a row goes through showOptions to the sheet of options at the bottom of
 * the screen, while Edit in the header hands the loaded product to the editor of options. The
 * variations are derived from the query, so a product that is loaded again brings the list up to
 * date.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { NewsHint } from '@/components/account/NewsHint';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { SCREEN_EDIT_PRODUCT } from '@/features/products/constants';
import { useProduct, VariationOptions, VariationRow } from '@/features/products/public';
import type { ProductRecord, ProductVariationRecord } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useRecordId } from '@/navigation/core/useRecordId';
import { listStateOf } from '@/services/useWholeList';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { listOf } from '@/utils/answer';
import { NewsCard } from './NewsCard';

const empty = <EmptyStateView Icon={<EmptyProducts width={72} height={72} />} title="This product has no variations" hasPrimaryButton={false} />;

/**
 * The whole product goes along, because the editor can't open from an id. The
 * fromViewProductVariations flag is what brings the merchant back to this list after a save.
 */
const edit = (product: ProductRecord) =>
  navigateToRoute('ADD_PRODUCT_VARIATION', {
    action: SCREEN_EDIT_PRODUCT,
    id: product.id,
    isEditScreen: true,
    fromViewProductVariations: true,
    product,
  });

/** All variations of a product. */
export default function ViewProductVariations() {
  const canEdit = useAppSelector(mayManage('products'));
  const currency = useAppSelector(getStoreDetails)?.currency;
  const query = useProduct({ product_id: useRecordId() });
  const product = query.data?.product;
  // Tied to the product, so that the list gets the same array until another product arrives.
  const variations = useMemo(() => listOf(product?.variations), [product]);
  const count = variations.length;
  const options = useSheetFor<ProductVariationRecord>();
  // Taken out of the sheet object so that renderVariation depends on this function alone.
  const { open: showOptions } = options;
  const renderVariation = useCallback(
    (variation: ProductVariationRecord, index: number) => {
      // The rows come from the product's own variations, so there is a product whenever one is
      // drawn; that is what the exclamation mark relies on.
      const row = <VariationRow variation={variation} product={product!} currency={currency} showOptions={showOptions} />;
      // The hint points at the first row, and the others are returned bare. Its key is the count:
      // going from 2 variations to 3 mounts the hint anew, and with it the first row.
      if (index > 0) return row;
      return (
        // Whoever has not answered yet is told again when there are others.
        <NewsHint
          key={count}
          flag="product_variations_walkthrough"
          news="Product Variation are now clickable"
          title="What's new on this page"
          text="You can now click each product variation to view its details and history."
        >
          {row}
        </NewsHint>
      );
    },
    [product, currency, showOptions, count],
  );
  // Edit is drawn for somebody who may manage products, and not before the product is there. The
  // total stays blank until then, so that a 0 always means a product without variations. The sheet
  // also waits for the product that it needs.
  return (
    <Screen>
      <Header
        title="Product Variation"
        left
        rightComponent={product && canEdit ? <Text style={styles.edit}>Edit</Text> : undefined}
        handleRightPress={() => product && edit(product)}
      />
      <View style={Layout.screen}>
        <PagedList
          hasPictures="square"
          name="variations"
          list={listStateOf(query, variations)}
          renderRow={renderVariation}
          empty={empty}
          header={
            <>
              <Text style={styles.total}>
                Total variations: <Text style={Typography.bodyBigSemiBold}>{product ? count : ''}</Text>
              </Text>
              <NewsCard />
            </>
          }
        />
        {product ? <VariationOptions sheet={options} product={product} /> : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  edit: { ...Typography.bodyBigMedium, color: Colors.primary },
  total: { ...Typography.bodyBig, paddingHorizontal: 16, paddingVertical: 12 },
});
