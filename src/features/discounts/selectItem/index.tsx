import { useCallback, useMemo, useState } from 'react';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { useSelection } from '@/components/lists/useSelection';
import { CenterModal } from '@/components/overlays/CenterModal';
import { useQuestion } from '@/components/overlays/QuestionDialog';
import { useOwnersPage } from '@/features/auth/public';
import { QuickAddProductModal } from '@/features/productEditing/public';
import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { replaceRoute, returnTo } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { findOpen } from '@/navigation/core/way';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { ITEM_TYPE_DISCOUNT, NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM } from '../constants';
import { collectionRow, productRows, type ItemRow } from '../items/rows';
import { useOpenProducts } from '../items/useOpenProducts';
import { itemLists, pickedItem, pickedItems, type PickedItem } from '../logic/items';
import { idsOf } from '../logic/returned';
import { questionAbout, type Question } from './questions';
import { CollectionRow, ProductRow, VariationRow } from './rows';
import { useCatalogue } from './useCatalogue';

const noProducts = (
  <EmptyStateView
    Icon={<EmptyProducts width={72} height={72} />}
    title="You have no products yet"
    subtitle="Add a product by clicking the + button above"
    hasPrimaryButton={false}
  />
);
const noMatch = <EmptyStateView Icon={<EmptySearch width={72} height={72} />} title="No products matching your search terms" hasPrimaryButton={false} />;

/** Chooses what a discount or coupon is for, in a screen of its own that a link opens. */
export default function SelectDiscountItem() {
  useOwnersPage();
  const params = useParams('SELECT_DISCOUNT_ITEM');
  const callerRoute = params.callerRoute === 'DISCOUNT' ? 'DISCOUNT' : 'COUPON';
  const isForDiscount = params.item_type === ITEM_TYPE_DISCOUNT;
  const { currency } = useAppSelector(getStoreDetails);
  const [first] = useState(() => ({ products: idsOf(params.products), collections: idsOf(params.collections), product_variations: idsOf(params.variations) }));
  const selection = useSelection(pickedItems(first));
  const [isAdding, setAdding] = useState<boolean>();
  const question = useQuestion<Question>();
  const [search, setSearch] = useState('');
  const list = useCatalogue(search);

  const hasProducts = params.products !== undefined;
  const { isOpen, toggleOpen } = useOpenProducts(
    useCallback(
      (product: ProductRecord) => hasProducts && readProduct(product).variations.some(({ id }) => first.product_variations.includes(id)),
      [hasProducts, first],
    ),
  );
  const rows = useMemo(
    () =>
      list.rows.flatMap(({ product, collection }) =>
        collection ? [collectionRow(collection)] : productRows(product, isForDiscount && isOpen(product), false),
      ),
    [list.rows, isForDiscount, isOpen],
  );

  const { ask } = question;
  const handleItemClick = useCallback(
    (item: PickedItem, isDiscounted: boolean) => {
      if (isDiscounted && !selection.has(item.id)) ask(questionAbout(item));
      else selection.toggle(item);
    },
    [selection, ask],
  );
  const renderRow = useCallback(
    (row: ItemRow) => {
      const shared = { selection, handleItemClick, currency };
      if (row.kind === 'collection') return <CollectionRow {...shared} collection={row.collection} />;
      if (row.kind === 'variation') return <VariationRow {...shared} variation={row.variation} />;
      return <ProductRow {...shared} product={row.product} isOpen={row.kind === 'product' && row.isOpen} toggleOpen={isForDiscount ? toggleOpen : undefined} />;
    },
    [selection, handleItemClick, currency, isForDiscount, toggleOpen],
  );

  const confirm = () => {
    question.close();
    if (question.asked) selection.toggle(question.asked.item);
  };
  const saveSelectedItems = () => {
    const { products: selectedProducts, collections: selectedCollections, product_variations: selectedVariations } = itemLists(selection.rows());
    const action = { type: NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM, data: { selectedProducts, selectedCollections, selectedVariations } } as const;
    // A form that waits gets the choice; without one a new form takes this screen's place.
    if (findOpen(callerRoute)) returnTo(callerRoute, { action });
    else replaceRoute(callerRoute, { action });
  };

  return (
    <>
      <PickerScreen
        title="Select Products/Collections"
        search={search}
        setSearch={setSearch}
        searchPlaceholder="Search Products / Collections"
        add={{ label: 'Add Product', handlePress: () => setAdding(true) }}
        name="products"
        loadsAhead
        hasPictures="square"
        list={{ ...list, rows }}
        renderRow={renderRow}
        empty={search.trim() ? noMatch : noProducts}
        loadingText={search.trim() ? { title: `Searching for "${search.trim()}"...` } : undefined}
        loadingMoreText="Loading more..."
        done={{ title: 'Done', handlePress: saveSelectedItems }}
      />
      {isAdding === undefined ? null : (
        <QuickAddProductModal
          isModalOpen={isAdding}
          setModalOpen={setAdding}
          postAddAction={(product) => handleItemClick(pickedItem('product', product.id), Boolean(readProduct(product).discount?.is_active))}
        />
      )}
      <CenterModal
        isModalVisible={question.isAsking}
        handleModalDismiss={question.close}
        modalTitle={question.asked?.title}
        modalBody={question.asked?.body}
        modalButtonTitle={question.asked?.button}
        handleModalButtonPress={confirm}
        hasSecondaryText
        secondaryText={question.asked?.exclude}
        handleSecondaryTextPress={question.close}
      />
    </>
  );
}
