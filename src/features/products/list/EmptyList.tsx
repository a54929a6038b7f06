import type { ComponentProps } from 'react';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import type { QuickTab } from '../logic/productFilters';

interface EmptyListProps {
  isFiltering: boolean;
  search: string;
  tab: QuickTab;
  resetFilter: () => void;
  /** Missing for those who may not. */
  addProduct?: () => void;
}

const hiddenByTab = {
  Published: 'You do not have published products. Publish a product and it will appear in this list.',
  Unpublished: 'You do not have unpublished products. Unpublish a product and it will appear in this list.',
};

const Nothing = ({ Picture, ...texts }: { Picture: typeof EmptyProducts } & ComponentProps<typeof EmptyStateView>) => (
  <EmptyStateView Icon={<Picture width={72} height={72} />} hasPrimaryButton={texts.primaryButtonTitle !== undefined} {...texts} />
);

/** Why there is no product to show. */
export function EmptyList({ isFiltering, search, tab, resetFilter, addProduct }: EmptyListProps) {
  if (isFiltering)
    return <Nothing Picture={EmptySearch} title="No product matching your filter" primaryButtonTitle="Reset Filter" handlePrimaryButtonPress={resetFilter} />;
  if (search) return <Nothing Picture={EmptySearch} title="No products matching your search terms" />;
  if (tab.name !== 'All') return <Nothing Picture={EmptyProducts} title="No products match" subtitle={hiddenByTab[tab.name]} />;
  return (
    <Nothing
      Picture={EmptyProducts}
      title="You have no products yet"
      subtitle="Start by adding your first product"
      primaryButtonTitle={addProduct && 'Add Product'}
      handlePrimaryButtonPress={addProduct}
    />
  );
}
