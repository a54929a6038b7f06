/*
 * Fills the picker's list when it has no rows, with a picture and a sentence that fit the open
 * tab.
 */
import { EmptyCollections } from '@/assets/pictures/EmptyCollections';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';

/** Nothing there yet, or nothing that matches. */
export function EmptyPicker({ showsProducts, isSearching }: { showsProducts: boolean; isSearching: boolean }) {
  // A search takes precedence over the tab: the merchant may well have products, just none that
  // match.
  const Picture = isSearching ? EmptySearch : showsProducts ? EmptyProducts : EmptyCollections;
  const name = showsProducts ? 'product' : 'collection';
  return (
    <EmptyStateView
      Icon={<Picture width={72} height={72} />}
      title={isSearching ? `No ${name}s match your search terms` : `You have no ${name} yet, click + to add`}
      hasPrimaryButton={false}
    />
  );
}
