/*
 * Fetches blog entries from Contentful and puts the picture that each one names into the entry
 * itself, so that `readArticle` finds it by a path within one record. An empty list means that
 * there are no articles, while null means that the fetch failed or brought no list.
 */
import { env } from '@/platform/env';
import { externalAPIResource } from '@/services/rest';
import { isRecord, recordsOf } from '@/utils/answer';
import type { BlogEntry } from '../types';

interface Answer {
  items?: unknown;
  includes?: { Asset?: unknown };
}

/** Pictures come beside the entries, which only name them. */
function withPictures({ items, includes }: Answer): BlogEntry[] {
  const idOf = ({ sys }: Record<string, unknown>) => (isRecord(sys) ? sys.id : undefined);
  // By id, so that several entries can share one picture.
  const pictures = new Map(recordsOf(includes?.Asset).map((asset) => [idOf(asset), asset]));
  return recordsOf(items).map((entry) => {
    const fields = isRecord(entry.fields) ? entry.fields : undefined;
    const picture = isRecord(fields?.featuredImage) ? pictures.get(idOf(fields.featuredImage)) : undefined;
    // A picture that didn't come along becomes undefined in place of the bare link. An entry
    // without fields stays without them, by which `readArticle` knows that it isn't whole.
    return { ...entry, fields: fields && { ...fields, featuredImage: picture } };
  });
}

/** The newest articles of the maker's blog; null when they can't be had. It never fails. */
export async function fetchArticlesFromContentful({ limit = 20, signal }: { limit?: number; signal?: AbortSignal } = {}): Promise<BlogEntry[] | null> {
  try {
    const address = `${env.CONTENTFUL_URL}/spaces/${env.CONTENTFUL_SPACE_ID}/environments/master/entries`;
    // The minus sign sorts downwards, so `limit` cuts off the oldest.
    const params = { content_type: 'blogPost', order: '-sys.createdAt', limit, access_token: env.CONTENTFUL_ACCESS_TOKEN };
    const answer = await externalAPIResource().get<Answer>(address, { params, signal });
    return Array.isArray(answer?.items) ? withPictures(answer) : null;
  } catch {
    return null;
  }
}
