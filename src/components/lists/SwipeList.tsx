import { memo, useCallback, useMemo, type ComponentType, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/assets/pictures/parts/Canvas';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import type { HeaderAction } from '@/components/headers/types';
import { Icon } from '@/components/icons/Icon';
import type { Problem } from '@/services/rest';
import type { ListState } from '@/services/usePagedQuery';
import { Colors, Layout } from '@/theme';
import { holdsText } from '@/utils/text';
import { PagedList } from './PagedList';
import { RowTexts, type RowTextsProps } from './RowTexts';
import { deleteColor, SwipeableRow, type RowAction } from './SwipeableRow';
import { useDeletion } from './useDeletion';

interface Row {
  id: number;
}

/** The records that a list holds: what it says of them and what it does with them. */
export interface RowKind<Item> {
  /** One of them and several, as in "tax type" and "tax types". */
  noun: string;
  name: string;
  /** What a row shows. Its title also names the record in the question before it is deleted. */
  read: (row: Item) => RowTextsProps;
  /** The texts that a search looks through. */
  searched: (row: Item) => string[];
  /** Opens the form of one. */
  edit: (row: Item) => void;
  /** Deletes one, and gives what kept it from being done. */
  remove: (id: number) => Promise<Problem | undefined>;
  add: { title: string; handlePress: () => void };
  /** Said when there is none. */
  none: { Picture: ComponentType<PictureProps>; title: string; subtitle: string };
  /** For rows too low for icons in what lies behind them. */
  hasPlainActions?: boolean;
}

/** The "+" of a header that stands above such a list. */
export const plusFor = ({ add }: Pick<RowKind<never>, 'add'>): HeaderAction => ({
  component: <Icon name="plus" color={Colors.primary} />,
  action: add.handlePress,
  label: add.title,
});

/** What lies behind each row. */
export const editAndDelete = (edit: () => void, remove: () => void, hasIcons = true): RowAction[] => [
  { label: 'Edit', icon: hasIcons ? 'edit' : undefined, color: Colors.primary, handlePress: edit },
  {
    label: 'Delete',
    icon: hasIcons ? 'delete' : undefined,
    color: deleteColor,
    handlePress: (close) => {
      close();
      remove();
    },
  },
];

export const RowFace = (texts: RowTextsProps) => (
  <View style={styles.face}>
    <RowTexts {...texts} />
    <Icon name="chevron-right" size={20} color={Colors.arrowGrey} />
  </View>
);

interface KindRowProps<Item> {
  kind: RowKind<Item>;
  row: Item;
  ask: (id: number, title: string) => void;
  isBusy: boolean;
}

const KindRow = memo(<Item extends Row>({ kind, row, ask, isBusy }: KindRowProps<Item>) => {
  const texts = kind.read(row);
  const edit = () => kind.edit(row);
  return (
    <SwipeableRow id={row.id} actions={editAndDelete(edit, () => ask(row.id, texts.title), !kind.hasPlainActions)} isBusy={isBusy} handlePress={edit}>
      <RowFace {...texts} />
    </SwipeableRow>
  );
}) as <Item extends Row>(props: KindRowProps<Item>) => ReactElement;

/** Stands in the middle of an empty list, and at the top when a search finds nothing: the keyboard covers the middle. */
export const NoRows = <Item,>({
  kind: {
    name,
    none: { Picture, ...texts },
    add,
  },
  isSearching = false,
}: {
  kind: RowKind<Item>;
  isSearching?: boolean;
}) => (
  <EmptyStateView
    {...(isSearching ? { title: `No ${name} match your search terms` } : texts)}
    Icon={<Picture width={60} height={60} />}
    primaryButtonTitle={add.title}
    handlePrimaryButtonPress={add.handlePress}
    containerStyle={isSearching && styles.top}
  />
);

interface SwipeListProps<Item> {
  /** The same record at every drawing. */
  kind: RowKind<Item>;
  /** It looks for the text by itself, in what is loaded: a search asks for nothing. */
  list: ListState<Item>;
  search?: string;
}

/**
 * Records that are edited by a press, and edited or deleted by what lies behind a row that is drawn to the left:
 *
 *   <SwipeList kind={taxTypes} list={useTaxTypes()} search={search} />
 */
export function SwipeList<Item extends Row>({ kind, list, search = '' }: SwipeListProps<Item>) {
  const { ask, deleting } = useDeletion(kind.noun, kind.remove);
  const rows = useMemo(() => list.rows.filter((row) => holdsText(search, ...kind.searched(row))), [kind, list.rows, search]);
  const renderRow = useCallback((row: Item) => <KindRow kind={kind} row={row} ask={ask} isBusy={deleting.includes(row.id)} />, [kind, ask, deleting]);
  return (
    <View style={Layout.screen}>
      <PagedList
        name={kind.name}
        list={{ ...list, rows, loadMore: search ? undefined : list.loadMore }}
        search={search}
        renderRow={renderRow}
        empty={<NoRows kind={kind} isSearching={list.rows.length > 0} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64, paddingHorizontal: 16, paddingVertical: 10 },
  top: { justifyContent: 'flex-start', paddingTop: 32 },
});
