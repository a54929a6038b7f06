import { internalAPIResource } from '@/services/rest';
import { isRefusal } from '@/utils/answer';
import { ask, latest, send } from '@/state/effects';
import { GET_TAGS_URL } from '../constants';
import type { Collection } from '../types';
import { FETCH_ALL_TAGS, setTags } from './actions';

function* loadTags() {
  try {
    const answer = yield* ask(() => internalAPIResource().get<{ tags: Collection[] }>(GET_TAGS_URL()));
    if (isRefusal(answer)) return;
    yield* send(setTags(Object.fromEntries(answer.tags.map((tag) => [tag.id, tag]))));
  } catch {
    // The collections that are shown stay.
  }
}

/** Registers what this area does in the background. */
export function* productsWorker() {
  yield latest(FETCH_ALL_TAGS, loadTags);
}
