import { useMemo, useState } from 'react';
import { HeadRow, QuickTabs } from '@/components/lists/ListHead';
import { useMyThemes, useThemes } from '../api/queries';
import { readTheme } from '../logic/readTheme';
import { ThemeGrid } from './ThemeGrid';

const categories = ['All', 'Electronics', 'Fashion'];

/** What the shop can buy. */
export function MoreThemes() {
  const [chosen, choose] = useState(0);
  const query = useThemes();
  const { data: all } = query;
  // What the shop has would be on offer until its own list comes, and then give way under the finger.
  const { data: own, isLoading: isOwnComing } = useMyThemes(false);
  const themes = useMemo(() => {
    const owned = new Set(own?.map(({ id }) => id));
    const category = categories[chosen]!.toLowerCase();
    return isOwnComing ? undefined : all?.filter((theme) => !owned.has(theme.id) && (chosen === 0 || readTheme(theme).category === category));
  }, [all, own, isOwnComing, chosen]);
  return (
    <ThemeGrid
      type="MoreThemes"
      query={query}
      themes={themes}
      search={categories[chosen]}
      emptyText="More themes coming soon"
      header={
        <HeadRow>
          <QuickTabs titles={categories} selected={chosen} select={choose} />
        </HeadRow>
      }
    />
  );
}
