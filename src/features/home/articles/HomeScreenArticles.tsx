/*
 * Shows a row of blog articles on the home screen, with placeholders while they load. They are
 * fetched when the section appears and again when the onboarding or store setup status changes.
 * Each load notes the stage it was made for, and the section waits until that equals the present
 * stage.
 */
import { memo, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { Typography } from '@/theme';
import type { BlogEntry } from '../types';
import { ArticleCard, ArticlePlaceholder } from './ArticleCard';
import { fetchArticlesFromContentful } from './fetchArticlesFromContentful';

/** The newest of the maker's blog. The section is not there while there are none. */
export const HomeScreenArticles = memo(({ isRefreshing }: { isRefreshing: boolean }) => {
  const onboardingStatus = useAppSelector((state) => getGlobalData(state).onboardingStatus);
  const storeSetupStatus = useAppSelector((state) => getGlobalData(state).storeSetupStatus);
  const [entries, setEntries] = useState<BlogEntry[]>([]);
  // Both statuses in one text, so that a change of either counts as a new stage, as from "0 1" to
  // "1 1".
  const stage = `${onboardingStatus} ${storeSetupStatus}`;
  // The stage whose load has ended, well or not; undefined until the first one has.
  const [loadedAt, setLoadedAt] = useState<string>();

  useEffect(() => {
    let isNewest = true;
    // A failed fetch gives null instead of throwing, so the wait ends in that case too.
    void fetchArticlesFromContentful({ limit: 5 }).then((found) => {
      // What is shown stays when newer ones can't be had.
      if (found) setEntries(found);
      // An older load would put its own stage here, which no longer equals the present one, and
      // the placeholders would come back for good.
      if (isNewest) setLoadedAt(stage);
    });
    return () => {
      isNewest = false;
    };
  }, [stage]);

  // Worked out while drawing, so the placeholders are there in the same pass in which the stage
  // changes, before the effect has run.
  const isWaiting = loadedAt !== stage || isRefreshing;
  if (entries.length === 0 && !isWaiting) return null;
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        Latest from Zavlo
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.cards}>
        {isWaiting ? [0, 1].map((place) => <ArticlePlaceholder key={place} />) : entries.map((entry, index) => <ArticleCard key={index} entry={entry} />)}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { ...Typography.bodyBigSemiBold, marginBottom: 12 },
  // The cards run out of the page at both sides.
  row: { marginHorizontal: -16 },
  cards: { gap: 8, paddingHorizontal: 16 },
});
