/*
 * Lays themes out in two columns on a paged list: they are cut into pairs, and each pair becomes
 * one row of tiles. The query supplies the state of the list, while `themes` decides what is
 * drawn, so a caller can filter without touching the query. Undefined `themes` bring a spinner, an
 * empty array brings the text.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useCallback, useMemo, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { listStateOf, withoutPull } from '@/services/useWholeList';
import { Colors, Typography } from '@/theme';
import type { StorefrontTheme } from '../types';
import { ThemeItem } from './ThemeItem';

interface ThemeGridProps {
  type: 'MyThemes' | 'MoreThemes';
  query: UseQueryResult<StorefrontTheme[]>;
  /** Those of the answer that are shown; nothing as long as that is not known. */
  themes: StorefrontTheme[] | undefined;
  /** Said when there are none. */
  emptyText: string;
  header?: ReactElement;
  /** What they were chosen by: another one begins at its top. */
  search?: string;
}

interface Pair {
  id: number;
  themes: StorefrontTheme[];
}
/**
 * Even indexes open a pair and odd ones add nothing: ids 2, 3, 4, 5, 6 become [2, 3], [4, 5] and
 * [6]. A pair takes the id of its first theme, so pair ids are distinct as long as the theme ids
 * are.
 */
const inPairs = (themes: StorefrontTheme[]): Pair[] =>
  themes.flatMap((theme, index) => (index % 2 === 0 ? [{ id: theme.id, themes: themes.slice(index, index + 2) }] : []));

/** Themes in two columns. */
export function ThemeGrid({ type, query, themes, emptyText, header, search }: ThemeGridProps) {
  const rows = useMemo(() => inPairs(themes ?? []), [themes]);
  // The blank view beside a lone theme fills the other half; without it the last tile would
  // stretch over the whole row.
  const renderPair = useCallback(
    (pair: Pair) => (
      <View style={styles.row}>
        {pair.themes.map((theme) => (
          <ThemeItem key={theme.id} item={theme} type={type} />
        ))}
        {pair.themes.length === 1 ? <View style={styles.gap} /> : null}
      </View>
    ),
    [type],
  );
  // Loading is forced off because the spinner in `empty` stands in for it. A refresh shows only
  // above existing rows, so it doesn't join that spinner.
  const list = withoutPull(listStateOf(query, rows));
  return (
    <PagedList
      name="themes"
      // Its placeholders are made for rows of text.
      list={{ ...list, isLoading: false, isRefreshing: list.isRefreshing && rows.length > 0 }}
      renderRow={renderPair}
      hasDividers={false}
      header={header}
      search={search}
      footer={<View style={styles.end} />}
      empty={
        themes ? (
          <View style={styles.empty}>
            <Icon name="brush" size={45} color={Colors.grey1} strokeWidth={1.5} />
            <Text style={styles.emptyText}>{emptyText}</Text>
          </View>
        ) : (
          <ActivityIndicator size="large" color={Colors.primary} style={styles.spinner} />
        )
      }
    />
  );
}

/**
 * In a row 360 wide each tile gets (360 - 2 * 16 - 9) / 2 = 159.5.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 9, paddingHorizontal: 16, paddingTop: 16 },
  gap: { flex: 1 },
  end: { height: 80 },
  spinner: { margin: 40 },
  empty: { alignItems: 'center', gap: 12, marginTop: 50, paddingHorizontal: 32 },
  emptyText: { ...Typography.bodyBigMedium, color: Colors.textGrey, textAlign: 'center' },
});
