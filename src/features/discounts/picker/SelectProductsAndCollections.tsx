/*
 * Lets the merchant tick products, variations and collections on two tabs and hands the choice
 * back as lists of ids. Both tabs share one selection, so ticks survive a change of tab. The mode
 * for all products is kept beside that selection and overrides its products and variations on
 * confirming. Records from the two queries become rows, and the rows write their ticks into the
 * selection. Nothing reaches the caller until "Done"; "Cancel" just closes.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { useIsAnyChosen, useSelection } from '@/components/lists/useSelection';
import type { SheetRef } from '@/components/overlays/Sheet';
import { QuickAddProductModal } from '@/features/productEditing/public';
import { useCollectionQuery, useProducts } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { collectionRow, productRows, type ItemRow } from '../items/rows';
import { useOpenProducts } from '../items/useOpenProducts';
import { itemLists, pickedItem, pickedItems } from '../logic/items';
import type { ChosenItems } from '../types';
import { EmptyPicker } from './EmptyPicker';
import { NewCollection } from './NewCollection';
import { SelectCollectionItem } from './SelectCollectionItem';
import { SelectionHeader } from './SelectionHeader';
import { SelectProductItem } from './SelectProductItem';
import { SelectAllVariations, SelectVariationItem } from './variationItems';

interface SelectProductsAndCollectionsProps {
  chosen: ChosenItems;
  handleConfirmSelection: (chosen: ChosenItems) => void;
  enableSelectAll?: boolean;
  close: () => void;
}

const PAGE_SIZE = 15;

/** The picker itself, made afresh for each opening: what is ticked counts only once it is confirmed. */
export function SelectProductsAndCollections({ chosen, handleConfirmSelection, enableSelectAll = true, close }: SelectProductsAndCollectionsProps) {
  const selection = useSelection(pickedItems(chosen));
  // Only the first render reads this flag, so a later change of the prop does not alter the mode.
  const [selectedAllMode, setSelectedAllMode] = useState(chosen.all);
  const [activeTabIndex, setActiveTabIndex] = useState(0);
  const [search, setSearch] = useState('');
  /** Nothing until a product is first missed: its sheet loads then. */
  const [isAddingProduct, setAddingProduct] = useState<boolean>();
  const collectionSheet = useRef<SheetRef>(null);
  // What is chosen by "Select All" can be seen.
  const { isOpen, toggleOpen } = useOpenProducts(useCallback(() => selectedAllMode, [selectedAllMode]));
  const isAnyChosen = useIsAnyChosen(selection);

  const showsProducts = activeTabIndex === 0;
  // The search text goes to the open tab's query alone; the other one asks without a search, so
  // its list is not narrowed by words meant for this tab.
  const products = useProducts({ search: showsProducts ? search : '', limit: PAGE_SIZE });
  const collections = useCollectionQuery({ search: showsProducts ? '' : search, store_id: useAppSelector(getStoreId) });
  // Just the open tab's rows are built. isOpen belongs to the dependencies because its answers
  // shape the rows of a product.
  const rows = useMemo(
    () => (showsProducts ? products.rows.flatMap((product) => productRows(product, isOpen(product), true)) : collections.rows.map(collectionRow)),
    [showsProducts, products.rows, collections.rows, isOpen],
  );
  // Counts both lists, so "Select All" is still offered on the products tab when only collections
  // have been found.
  const hasRows = products.rows.length > 0 || collections.rows.length > 0;

  // The mode is a dependency because product and variation rows show it; collection rows don't, as
  // collections are always ticked one by one.
  const renderRow = useCallback(
    (row: ItemRow) => {
      if (row.kind === 'collection') return <SelectCollectionItem collection={row.collection} selection={selection} />;
      if (row.kind === 'product')
        return <SelectProductItem product={row.product} selection={selection} selectedAllMode={selectedAllMode} isOpen={row.isOpen} toggleOpen={toggleOpen} />;
      return row.kind === 'variation' ? (
        <SelectVariationItem variation={row.variation} selection={selection} selectedAllMode={selectedAllMode} />
      ) : (
        <SelectAllVariations product={row.product} selection={selection} selectedAllMode={selectedAllMode} />
      );
    },
    [selection, selectedAllMode, toggleOpen],
  );

  const changeTab = (next: number) => {
    // Tapping the open tab again must not wipe the search.
    if (next === activeTabIndex) return;
    setSearch('');
    setActiveTabIndex(next);
  };
  const toggleAll = () => {
    // Leaving the mode drops the ticks of products and variations, including those made before it
    // was entered, and keeps collections. With one product and two collections ticked, the two
    // collections remain.
    if (selectedAllMode) selection.set(selection.rows().filter(({ kind }) => kind === 'collection'));
    setSelectedAllMode(!selectedAllMode);
  };
  const tickNewProduct = (product: ProductRecord) => {
    const item = pickedItem('product', product.id);
    // Toggling alone would untick a product that is ticked already, so it is checked first.
    if (!selection.has(item.id)) selection.toggle(item);
  };
  const confirm = () => {
    const lists = itemLists(selection.rows());
    // In the mode for all products, ticks on products and variations are sent as empty lists:
    // product 5 and collection 3 give all true, no products and collections [3]. Otherwise the
    // lists go out as they are.
    handleConfirmSelection(selectedAllMode ? { all: true, products: [], product_variations: [], collections: lists.collections } : { all: false, ...lists });
    // Closing comes last, after the caller has received the choice.
    close();
  };

  // Supplies the remaining list properties from the open tab's query; rows and loading state are
  // replaced below.
  const list = showsProducts ? products : collections;
  return (
    <>
      <PickerScreen
        // Each tab begins at its top.
        key={activeTabIndex}
        title="Select Products"
        leftText="Cancel"
        handleLeftPress={close}
        search={search}
        setSearch={setSearch}
        searchPlaceholder="Search Products and Collections "
        add={
          showsProducts
            ? { label: 'Add Product', handlePress: () => setAddingProduct(true) }
            : { label: 'Add Collection', handlePress: () => collectionSheet.current?.open() }
        }
        name={showsProducts ? 'products' : 'collections'}
        // An empty list may only wait for the other one: what is missing may be a collection.
        list={{ ...list, rows, isLoading: products.isLoading || collections.isLoading }}
        renderRow={renderRow}
        pinnedHeader={
          <SelectionHeader
            activeTabIndex={activeTabIndex}
            setActiveTabIndex={changeTab}
            selectAllProducts={selectedAllMode}
            toggleAll={enableSelectAll && showsProducts && hasRows ? toggleAll : undefined}
          />
        }
        empty={<EmptyPicker showsProducts={showsProducts} isSearching={search !== ''} />}
        done={{ title: 'Done', handlePress: confirm, disabled: !selectedAllMode && !isAnyChosen }}
      />
      {isAddingProduct === undefined ? null : (
        <QuickAddProductModal isModalOpen={isAddingProduct} setModalOpen={setAddingProduct} postAddAction={tickNewProduct} />
      )}
      <NewCollection sheet={collectionSheet} />
    </>
  );
}
