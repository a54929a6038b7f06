import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { deletionOf } from '@/services/deletion';
import { lookIfLost } from '@/services/lookIfLost';
import { forgetDeletedCollection, refreshCollections } from '../api/kept';
import { deleteCollectionAPI, fetchTagById } from '../api/requests';

export const deleteCollection = deletionOf({
  kind: 'collection',
  send: (id) => lookIfLost(deleteCollectionAPI(id), () => fetchTagById(id)),
  isDone: (answer) => answer?.status === 'success',
  forget: forgetDeletedCollection,
  reload: () => refreshCollections(),
  event: AnalyticsConstants.ZAVLO_COLLECTION_DELETE,
});
