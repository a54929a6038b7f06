import { ItemsHead } from '@/components/lists/ItemsHead';
import { shareText } from '@/services/sharing';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { getCollectionLink } from '../../logic/links';
import { readCollection } from '../../logic/readProduct';
import type { Collection } from '../../types';

interface CollectionHeadProps {
  collection: Collection;
  /** Missing for those who may not. */
  handleDelete?: () => void;
  isLocked: boolean;
}

/** What a collection is called, and where its buyers find it. */
export function CollectionHead({ collection, handleDelete, isLocked }: CollectionHeadProps) {
  const store = useAppSelector(getStoreDetails);
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const {
    tag,
    url,
    products: { length },
  } = readCollection(collection);
  return (
    <ItemsHead
      name={tag}
      handleShare={() => shareText(url)}
      handleDelete={handleDelete}
      isDeleteDisabled={isLocked}
      code={getCollectionLink(collection, store, locationId)}
      copiedText="Collection link copied successfully"
      itemsTitle="Products"
      count={length}
    />
  );
}
