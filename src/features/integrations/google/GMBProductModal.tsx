/*
 * Lists the shop's products in a sheet with a search field and a tick on each chosen one. The
 * selection belongs to the parent: each press hands it a new one at once, so there is nothing to
 * confirm and closing the sheet undoes nothing. The search text and the rows it leaves are kept
 * here.
 */
import { useCallback, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { SearchField } from '@/components/headers/SearchField';
import { PagedList } from '@/components/lists/PagedList';
import { TickRow } from '@/components/lists/TickRow';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Note } from '@/components/text/Note';
import type { ProductRecord } from '@/features/products/types';
import { textOf } from '@/utils/answer';
import { MOST_PRODUCTS, toggleProduct } from '../logic/gmbProducts';
import { ProductFace } from './ProductFace';

interface GMBProductModalProps {
  ref: Ref<SheetRef>;
  /** All that the shop has. */
  products: ProductRecord[];
  /**
   * Also decides which rows can be pressed, through its length.
   */
  selectedProducts: readonly ProductRecord[];
  onSelectProduct: (products: readonly ProductRecord[]) => void;
}

/** Chooses the products of the profile. */
export function GMBProductModal({ ref, products, selectedProducts, onSelectProduct }: GMBProductModalProps) {
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  const [shown, setShown] = useState(products);
  // The array that `shown` was last started from, kept only to notice when the parent passes
  // another.
  const [given, setGiven] = useState(products);
  // Setting state during render makes React render again before anything is drawn, so old rows are
  // not seen. The comparison ends it: on the second pass both are the same array.
  if (given !== products) {
    setGiven(products);
    setShown(products);
  }
  const narrow = (text: string) => {
    setSearch(text);
    // Each letter narrows what the ones before have left; only an empty search begins again.
    setShown(text ? shown.filter(({ title }) => textOf(title).includes(text)) : products);
  };
  const productModalItem = useCallback(
    (product: ProductRecord) => {
      // Compared by id, since the same product may come as another object after a reload. With the
      // selection one short of `MOST_PRODUCTS` every row can be pressed; once it is full only
      // ticked rows can, so one must be removed before another is added.
      const isTicked = selectedProducts.some(({ id }) => id === product.id);
      return (
        <TickRow
          isTicked={isTicked}
          disabled={!isTicked && selectedProducts.length >= MOST_PRODUCTS}
          handlePress={() => onSelectProduct(toggleProduct(selectedProducts, product))}
        >
          <ProductFace product={product} />
        </TickRow>
      );
    },
    [selectedProducts, onSelectProduct],
  );
  // The sheet takes nine tenths of the window, 720 of 800. When no rows are left, the search text
  // tells a search without matches from a shop without products.
  return (
    <Sheet
      ref={ref}
      label="Select Products"
      height={0.9 * height}
      withHandle={false}
      header={(close) => <SheetHeader title="Select Products" handleClose={close} />}
    >
      <View style={styles.head}>
        <View style={styles.row}>
          <SearchField value={search} handleChange={narrow} placeholder="Search by products" isSearching={false} />
        </View>
        <Note>You can only select a maximum of 10 products.</Note>
      </View>
      <PagedList
        name="products"
        list={{ rows: shown }}
        renderRow={productModalItem}
        empty={
          <EmptyStateView
            Icon={<EmptyProducts width={72} height={72} />}
            title={search ? 'No products match your search' : 'No products to show yet'}
            hasPrimaryButton={false}
          />
        }
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
