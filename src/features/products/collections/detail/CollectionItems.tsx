import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { SearchField } from '@/components/headers/SearchField';
import { ItemsButton } from '@/components/lists/ItemsButton';
import { PagedList } from '@/components/lists/PagedList';
import { useOnlyListed, useSelection } from '@/components/lists/useSelection';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { QuestionDialog, useQuestion } from '@/components/overlays/QuestionDialog';
import { mayManage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useReturned } from '@/navigation/core/useReturned';
import { useAppSelector } from '@/state/rootState';
import { resolveArrayToObject } from '@/utils/object';
import type { useCollection } from '../../api/queries';
import { NAVIGATION_RETURN_ACTION_SELECT_PRODUCT } from '../../constants';
import { getResolvedInitialCollectionItems, searchProduct } from '../../logic/search';
import type { Collection, ProductRecord } from '../../types';
import { CollectionHead } from './CollectionHead';
import { ItemRow, PlainItemRow } from './ItemRow';
import { deletionOfCollection, removalOfAll, type Question } from './questions';
import { useCollectionChanges } from './useCollectionChanges';

interface CollectionItemsProps {
  collection: Collection;
  query: ReturnType<typeof useCollection>;
}

const empty = <EmptyStateView Icon={<EmptyProducts width={72} height={72} />} title="No products in this collection yet" hasPrimaryButton={false} />;
const noMatch = <EmptyStateView Icon={<EmptySearch width={72} height={72} />} title="No products matching your search terms" hasPrimaryButton={false} />;

/** The collection itself, its products and what can be done with them. */
export function CollectionItems({ collection, query }: CollectionItemsProps) {
  const isManager = useAppSelector(mayManage('products'));
  const [search, setSearch] = useState('');
  const question = useQuestion<Question>();
  const selection = useSelection<ProductRecord>();
  const changes = useCollectionChanges(collection, () => selection.set([]));
  const { running, isBusy: isLocked } = changes;
  useReturned('COLLECTION_DETAILS', 'data', (chosen) => {
    void changes.addElementsToCollection(chosen);
  });

  // One that names the collection twice is still in it once.
  const items = useMemo(
    () => [...new Map(getResolvedInitialCollectionItems(collection.id, collection.products).map((item) => [item.id, item])).values()],
    [collection],
  );
  useOnlyListed(selection, { rows: items });
  const rows = useMemo(() => items.filter((product) => searchProduct(product, search)), [items, search]);

  const { ask } = question;
  const addItems = () =>
    navigateToRoute('SELECT_ITEM', {
      callerRoute: 'COLLECTION_DETAILS',
      items: changes.beginPicking(resolveArrayToObject(items, 'id')) as Record<string, ProductRecord>,
      navigationReturnAction: NAVIGATION_RETURN_ACTION_SELECT_PRODUCT,
    });
  const renderItem = useCallback(
    (product: ProductRecord) =>
      isManager ? <ItemRow product={product} selection={selection} ask={ask} isLocked={isLocked} /> : <PlainItemRow product={product} />,
    [isManager, selection, ask, isLocked],
  );
  return (
    <>
      <View style={styles.list}>
        <PagedList
          name="products"
          list={{
            rows,
            isRefreshing: query.isRefetching,
            failed: query.isError && !query.isFetching ? 'refresh' : undefined,
            refresh: () => {
              void query.refetch();
            },
          }}
          renderRow={renderItem}
          header={
            <>
              <CollectionHead
                collection={collection}
                handleDelete={isManager ? () => ask(deletionOfCollection(collection.tag)) : undefined}
                isLocked={isLocked}
              />
              {items.length > 0 ? (
                <View style={styles.search}>
                  <SearchField value={search} handleChange={setSearch} placeholder="Search" isSearching={false} />
                </View>
              ) : null}
            </>
          }
          empty={items.length > 0 ? noMatch : empty}
        />
        <ActivityIndicatorInternal isVisible={running === 'removing'} />
      </View>
      {isManager ? (
        <ItemsButton
          selection={selection}
          add={addItems}
          remove={(chosen) => ask(removalOfAll(chosen.map(({ id }) => id)))}
          disabled={isLocked}
          loading={running === 'removing'}
        />
      ) : null}
      <ActivityIndicatorInternal isVisible={running === 'adding' || running === 'deleting'} />
      <QuestionDialog question={question} confirm={({ ids }) => (ids ? changes.removeItems(ids) : changes.deleteCollection())} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 8 },
});
