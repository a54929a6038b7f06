import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { deletionOf } from '@/services/deletion';
import { inTurn } from '@/services/recordChanges';
import { forgetDeletedCollection, refreshCollections } from '../api/kept';
import { deleteCollectionAPI } from '../api/requests';
import { collectionSubject } from '../logic/subjects';

export const deleteCollection = deletionOf({
  send: (id) => inTurn(collectionSubject({ id }).key, () => deleteCollectionAPI(id)),
  isDone: (answer) => answer?.status === 'success',
  forget: forgetDeletedCollection,
  reload: () => refreshCollections(),
  event: AnalyticsConstants.ZAVLO_COLLECTION_DELETE,
});
