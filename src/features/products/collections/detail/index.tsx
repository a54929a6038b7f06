import { RecordScreen } from '@/components/headers/RecordScreen';
import { useRecordId } from '@/navigation/core/useRecordId';
import { forgetDeletedCollection } from '../../api/kept';
import { useCollection } from '../../api/queries';
import { CollectionItems } from './CollectionItems';

const texts = { loading: 'Fetching collection details...', gone: 'Collection no longer exists', failed: 'An error occured while fetching collection' };

/** One collection and the products in it. */
export default function CollectionDetails() {
  const id = useRecordId();
  const query = useCollection(id);
  return (
    <RecordScreen
      title="Collection Details"
      query={query}
      record={query.data?.collection}
      texts={texts}
      handleGone={() => {
        if (id !== undefined) forgetDeletedCollection(id);
      }}
    >
      {(collection) => <CollectionItems collection={collection} query={query} />}
    </RecordScreen>
  );
}
