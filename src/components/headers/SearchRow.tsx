import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { FilterButton, type FilterProps } from './FilterButton';
import { SearchField } from './SearchField';
import type { SearchBarRef } from './types';

export interface SearchProps extends FilterProps {
  hasSearchBar?: boolean;
  searchBarPlaceholder?: string;
  /** While it is empty, the field shows what was typed last. */
  searchQuery?: string;
  /** Gets the whole text at every change, at once. */
  setSearchQuery?: (text: string) => void;
  isSearching?: boolean;
  hasFilter?: boolean;
}

interface SearchRowProps extends SearchProps {
  searchBarRef?: Ref<SearchBarRef>;
  style?: StyleProp<ViewStyle>;
  /** What stands after the filter button. */
  children?: ReactNode;
}

/** The search row of both headers. It is always there, if only to remember its text, and draws something with `hasSearchBar`. */
export function SearchRow({
  hasSearchBar = false,
  searchBarPlaceholder = 'Search',
  searchQuery,
  setSearchQuery,
  isSearching = false,
  hasFilter = false,
  searchBarRef,
  style,
  children,
  ...filter
}: SearchRowProps) {
  const [typed, setTyped] = useState('');
  const input = useRef<TextInput>(null);
  useImperativeHandle(
    searchBarRef,
    () => ({
      clear: () => setTyped(''),
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
    }),
    [],
  );
  if (!hasSearchBar) return null;

  const change = (text: string) => {
    setTyped(text);
    setSearchQuery?.(text);
  };
  return (
    <View style={[styles.row, style]}>
      <SearchField ref={input} value={searchQuery || typed} handleChange={change} placeholder={searchBarPlaceholder} isSearching={isSearching} />
      {hasFilter ? <FilterButton {...filter} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The areas of the buttons reach 10 beyond their icons, and that of the field's cross 6 beyond the field.
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 20, marginBottom: 6 },
});
