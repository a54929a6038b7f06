/*
 * Lists up to 50 articles of the blog. The fetch, the rows made from it and the drawing of a row
 * are handed to the shared list, which shows the loading, the failure and the empty state.
 */
import { EmptyMessages } from '@/assets/pictures/EmptyMessages';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { fetchArticlesFromContentful } from '@/features/home/public';
import type { BlogEntry } from '@/features/home/types';
import { useWholeList, withoutPull } from '@/services/useWholeList';
import { Typography } from '@/theme';
import { ArticleRow } from './ArticleRow';

interface Row {
  /**
   * The place in the answer, counted from 0, as the entry itself may lack fields to tell it by.
   */
  id: number;
  entry: BlogEntry;
}
/**
 * Kept outside the component, so that it is the same function at each drawing.
 */
const renderArticles = ({ entry }: Row) => <ArticleRow entry={entry} />;

async function refreshArticles(signal: AbortSignal) {
  const entries = await fetchArticlesFromContentful({ limit: 50, signal });
  // Without this throw an answer without entries would not count as a failure, and there would be
  // nothing to try again.
  if (!entries) throw new Error('The articles could not be fetched');
  return entries;
}

/** The newest articles of the maker's blog. */
export function Articles() {
  const articles = useWholeList({
    queryKey: [QUERY_KEYS.ZAVLO_ARTICLES],
    fetch: refreshArticles,
    rowsOf: (entries): Row[] => entries.map((entry, id) => ({ id, entry })),
  });
  return (
    <PagedList
      name="articles"
      list={withoutPull(articles)}
      renderRow={renderArticles}
      hasDividers={false}
      empty={
        <EmptyStateView
          Icon={<EmptyMessages width={72} height={72} />}
          title="There are no articles at the moment"
          titleStyle={Typography.bodyBiggerMedium}
          hasPrimaryButton={false}
        />
      }
    />
  );
}
