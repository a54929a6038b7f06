import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { sendChange, type Problem } from '@/services/rest';
import { forgetDeletedCollection, refreshCollections } from '../api/kept';
import { deleteCollectionAPI } from '../api/requests';

/** Gives the problem if it could not be deleted. One that somebody else has deleted counts as done. */
export async function deleteCollection(id: number): Promise<Problem | undefined> {
  const { problem } = await sendChange(
    () => deleteCollectionAPI(id),
    (answer) => answer?.status === 'success',
  );
  if (!problem) void trackEvent(AnalyticsConstants.ZAVLO_COLLECTION_DELETE);
  if (!problem || problem.kind === 'gone') {
    forgetDeletedCollection(id);
    return undefined;
  }
  if (problem.isUnsure) refreshCollections();
  return problem;
}
