import { useCallback, useRef, useState } from 'react';
import { TabHeader } from '@/components/headers/TabHeader';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { deleteColor, type RowAction } from '@/components/lists/SwipeableRow';
import { useDeletion } from '@/components/lists/useDeletion';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { mayManage } from '@/features/auth/public';
import { openPage } from '@/services/openPage';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { getCollectionLink } from '../../logic/links';
import { shareCollection } from '../../logic/sharing';
import type { Collection } from '../../types';
import { AddCollection } from '../AddCollection';
import { deleteCollection } from '../deleteCollection';
import { useCollections } from '../useCollections';
import { CollectionRow } from './CollectionRow';
import { EditCollection } from './EditCollection';
import { EmptyCollectionList } from './EmptyCollectionList';

const plus = <Icon name="plus" color={Colors.primary} />;
const loadingText = { title: 'Reloading collections...', body: 'Please wait while your collections are loaded from your store' };

/** The shop's collections. */
export function CollectionList() {
  const isManager = useAppSelector(mayManage('products'));
  const store = useAppSelector(getStoreDetails);
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const [search, setSearch] = useState('');
  const { ask: confirmDeleteTag, deleting } = useDeletion('collection', deleteCollection);
  const collections = useCollections(search);
  const addSheet = useRef<SheetRef>(null);
  const edited = useSheetFor<Collection>();
  const add = () => addSheet.current?.open();

  const share = useCallback((collection: Collection) => shareCollection(collection, store, locationId), [store, locationId]);
  const { open: edit } = edited;
  const actionsFor = useCallback(
    (collection: Collection): RowAction[] => {
      if (!isManager) return [];
      const closing = (act: () => void) => (close: () => void) => {
        close();
        act();
      };
      return [
        { label: 'Open', icon: 'globe', color: Colors.primary, handlePress: () => openPage(getCollectionLink(collection, store, locationId)) },
        { label: 'Edit', icon: 'edit', color: Colors.amberDark, handlePress: closing(() => edit(collection)) },
        { label: 'Delete', icon: 'delete', color: deleteColor, handlePress: closing(() => confirmDeleteTag(collection.id, collection.tag)) },
      ];
    },
    [isManager, store, locationId, edit, confirmDeleteTag],
  );
  const renderCollection = useCallback(
    (collection: Collection) => <CollectionRow collection={collection} actionsFor={actionsFor} share={share} isBusy={deleting.includes(collection.id)} />,
    [actionsFor, share, deleting],
  );
  return (
    <>
      <TabHeader
        isEmbedded
        hasSearchBar
        searchBarPlaceholder="Search by collections..."
        searchQuery={search}
        setSearchQuery={setSearch}
        cta={isManager && { component: plus, action: add, label: 'Add Collection' }}
      />
      <PagedList
        name="collections"
        list={collections}
        renderRow={renderCollection}
        loadingText={loadingText}
        empty={<EmptyCollectionList hasAny={collections.hasAny} add={isManager ? add : undefined} />}
      />
      <AddCollection sheet={addSheet} title="Add New Collection" buttonTitle="Add Collection" />
      <EditCollection sheet={edited} />
    </>
  );
}
