import { useMemo } from 'react';
import { useMyThemes } from '../api/queries';
import { readTheme } from '../logic/readTheme';
import { ThemeGrid } from './ThemeGrid';

const isActive = (theme: unknown) => readTheme(theme).isActive;

/** The themes that the shop has, the one on its website first. */
export function MyThemes() {
  const query = useMyThemes();
  const { data: own } = query;
  const themes = useMemo(() => own && [...own.filter(isActive), ...own.filter((theme) => !isActive(theme))], [own]);
  return <ThemeGrid type="MyThemes" query={query} themes={themes} emptyText="Checkout 'More Themes' tab." />;
}
