import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header, type HeaderProps } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { SearchField } from '@/components/headers/SearchField';
import { Icon } from '@/components/icons/Icon';
import { Colors, Layout } from '@/theme';
import { PagedList } from './PagedList';
import type { PagedListProps } from './RowList';

interface PickerScreenProps<Row> extends PagedListProps<Row>, Pick<HeaderProps, 'leftText' | 'handleLeftPress'> {
  title: string;
  search: string;
  setSearch: (text: string) => void;
  searchPlaceholder?: string;
  /** Draws a "+" that adds what is missing from the list. */
  add?: { label: string; handlePress: () => unknown };
  /** The button at the bottom, for a list whose rows are ticked. Where a press on a row picks it, none is needed. */
  done?: { title: string; handlePress: () => unknown; loading?: boolean; disabled?: boolean };
  /** Stays above the rows, as the number of those that are ticked. */
  summary?: ReactNode;
  /** Stands above the search: what else is filled in. */
  children?: ReactNode;
}

/**
 * Chooses from a list. Its rows say what a press does: a `SelectableRow` is ticked, a `PressableRow` is picked and returned at once. A picker
 * in a `FullPage` belongs to no navigator: `handleLeftPress` closes it.
 *
 *   <PickerScreen title="Select Taxes" search={search} setSearch={setSearch} add={{ label: 'Add Tax', handlePress: addTax }}
 *     name="tax types" list={taxes} renderRow={renderTax} empty={<NoTaxes />} done={{ title: 'Save', handlePress: save }} />
 */
export function PickerScreen<Row extends { id: number | string }>({
  title,
  leftText,
  handleLeftPress,
  search,
  setSearch,
  searchPlaceholder = 'Search',
  add,
  done,
  summary,
  children,
  ...list
}: PickerScreenProps<Row>) {
  return (
    <Screen>
      <Header
        title={title}
        left
        leftText={leftText}
        handleLeftPress={handleLeftPress}
        right
        rightComponent={add && <Icon name="plus" color={Colors.primary} />}
        rightLabel={add?.label}
        handleRightPress={add?.handlePress}
      />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        {children}
        <View style={[styles.search, children ? null : styles.belowTitle]}>
          <SearchField value={search} handleChange={setSearch} placeholder={searchPlaceholder} isSearching={search !== '' && list.list.isLoading === true} />
        </View>
        {summary}
        <PagedList {...list} search={search} />
      </KeyboardAvoidingView>
      {/* The keyboard covers the button, which leaves the rows found by a search in view on a small phone. */}
      {done ? (
        <BottomActions>
          <PrimaryButton {...done} />
        </BottomActions>
      ) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
  belowTitle: { paddingTop: 4, backgroundColor: Colors.greyLighter },
});
