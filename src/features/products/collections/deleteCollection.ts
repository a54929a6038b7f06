import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { deletionOf } from '@/services/deletion';
import { forgetDeletedCollection, refreshCollections } from '../api/kept';
import { deleteCollectionAPI } from '../api/requests';

export const deleteCollection = deletionOf({
  kind: 'collection',
  send: deleteCollectionAPI,
  isDone: (answer) => answer?.status === 'success',
  forget: forgetDeletedCollection,
  reload: () => refreshCollections(),
  event: AnalyticsConstants.ZAVLO_COLLECTION_DELETE,
});
