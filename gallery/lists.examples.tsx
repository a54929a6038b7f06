/*
 * Shows the list components of the app with made-up customers, in the states a list goes through:
 * loading, filled, refreshing, failed, empty or searched without a match. Most examples hand
 * PagedList a fixed list state, so that each state stands still and can be looked at. One runs the
 * real paging hook against a slow, once failing source instead, to show the states following one
 * another. The same people, row drawing and empty views serve throughout.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyCustomers } from '@/assets/pictures/EmptyCustomers';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { LatestList } from '@/components/lists/LatestList';
import { PagedList } from '@/components/lists/PagedList';
import { deleteColor, SwipeableRow, type RowAction } from '@/components/lists/SwipeableRow';
import { SwipeList, type RowKind } from '@/components/lists/SwipeList';
import { Text } from '@/components/text/Text';
import { usePagedQuery, type ListState } from '@/services/usePagedQuery';
import { Colors, Typography } from '@/theme';
import type { Examples, Log } from './examples';

/**
 * Must stand above the filters bar, which reads its style while the module loads and not when it
 * is drawn.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 16 },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  letter: { ...Typography.bodyMediumSemiBold, color: Colors.greenDarker },
  texts: { flex: 1 },
  phone: { ...Typography.bodyMedium, color: Colors.textGrey },
  filters: { flexDirection: 'row', gap: 16, padding: 12, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
});

/**
 * The id is what rows are keyed by and what SwipeableRow is given, so it has to be unique within a
 * list.
 */
interface Person {
  id: number;
  name: string;
  phone: string;
}

/**
 * The third name is too long for a row on purpose, to show how the text is cut.
 */
const names = ['Ada Obi', 'Musa Bello', 'Chidinma Nwosu-Okonkwo of the Balogun market fabric traders', 'Tunde Ajayi', 'Zainab Sule'];
/**
 * Cycles through the names and adds a running number, so every person differs: index 5 starts the
 * names again and gives id 6, "Ada Obi 6" and 0803 000 1005. The same count gives equal people
 * each time, which lets the fetched example cut its pages from a fresh list on every call.
 */
const people = (count: number): Person[] =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, name: `${names[index % names.length]} ${index + 1}`, phone: `0803 000 ${1000 + index}` }));

/**
 * The disc shows the first character of the name, which relies on names not being empty. The name
 * keeps to one line, as the row has a fixed height of 64.
 */
const renderPerson = (person: Person) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Text style={styles.letter}>{person.name[0]}</Text>
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={Typography.bodyBigMedium}>
        {person.name}
      </Text>
      <Text style={styles.phone}>{person.phone}</Text>
    </View>
  </View>
);

/**
 * The log first returns a handler for a name, and the second pair of parentheses calls it; without
 * them nothing would be logged. The actions are built per log, since each example gets its own.
 */
const actionsOf = (log: Log): RowAction[] => [
  { label: 'Edit', icon: 'edit', color: Colors.primary, handlePress: () => log('edit')() },
  {
    label: 'Delete',
    icon: 'delete',
    color: deleteColor,
    // The row passes in a function that closes it. Delete closes the row before it reports, while
    // Edit takes no such function and leaves the row as it is.
    handlePress: (close) => {
      close();
      log('delete')();
    },
  },
];

/**
 * Tells SwipeList how to treat a person as a row. Edit and remove do nothing here, and remove
 * resolves at once, so a removal succeeds without taking anyone out of the rows.
 */
const customers: RowKind<Person> = {
  noun: 'customer',
  name: 'customers',
  // The amount is the same for everyone, since a Person has none of its own.
  read: ({ name, phone }) => ({ title: name, value: '₦1,500.00', text: phone }),
  // Only the name is offered to the search, not the phone number. "Nobody" occurs in none of the
  // names, which is what the example without a match relies on.
  searched: ({ name }) => [name],
  edit: () => {},
  remove: async () => undefined,
  add: { title: 'Add Customer', handlePress: () => {} },
  none: { Picture: EmptyCustomers, title: 'You have no customers yet', subtitle: 'Start by adding your first customer' },
};

/**
 * Built once and shared by many examples, which is fine because React elements are never changed.
 */
const nobody = (
  <EmptyStateView
    Icon={<EmptyCustomers width={72} height={72} />}
    title="You have no customers yet"
    subtitle="Start by adding your first customer"
    primaryButtonTitle="Add Customer"
  />
);
/**
 * Has no button of its own, as its text sends the user to the + button instead.
 */
const noMatch = (
  <EmptyStateView
    Icon={<EmptySearch width={72} height={72} />}
    title="No customers match your search terms"
    subtitle="Change your search terms, or click on the + button above to add a new customer"
    hasPrimaryButton={false}
  />
);
/**
 * Stands in for a filter bar; its texts can't be pressed.
 */
const filters = (
  <View style={styles.filters}>
    <Text>All</Text>
    <Text>Published</Text>
    <Text>Unpublished</Text>
  </View>
);

/**
 * Makes an example out of just the fields that matter to it. The given state is spread last and so
 * wins over the defaults: list({ isLoading: true }) is loading with no rows, and list({}) is a
 * finished list with nothing in it. Rows passed in are built when the module loads and stay the
 * same array between draws.
 */
const list = (state: Partial<ListState<Person>>) => (log: Log) => (
  <PagedList
    name="customers"
    empty={nobody}
    renderRow={renderPerson}
    list={{ rows: [], isRefreshing: false, refresh: log('refresh'), loadMore: log('loadMore'), ...state }}
  />
);

/** Five pages of ten; the third comes only at the second try. */
let tries = 0;
/**
 * The count of tries lives outside the component, so the failure comes once per load of the
 * gallery; opening the example again finds page 3 working.
 */
function Fetched() {
  const found = usePagedQuery({
    queryKey: ['gallery people'],
    pageSize: 10,
    // The answer wraps its page under "people"; this takes it out for the hook.
    pageOf: (answer: { people: { data: Person[]; current_page: number; next_page_url: string | null } }) => answer.people,
    // Counts pages from 1, which is also the page fetched when none is given.
    fetchPage: async (page = 1) => {
      // Waits 400 ms, long enough for the loading states to be seen.
      await new Promise((resolve) => {
        setTimeout(resolve, 400);
      });
      // The count only goes up when page 3 is asked for, because && skips the rest otherwise. At
      // the first request tries is 0, so it throws and leaves 1; the next request sees 1 and goes
      // through.
      if (page === 3 && tries++ === 0) throw new Error('No connection');
      // Page 2 takes indexes 10 to 19, which are ids 11 to 20, and page 5 ends at index 49. The
      // next url is never fetched; it only has to be null on the last page and something else
      // before it.
      return { people: { data: people(50).slice(page * 10 - 10, page * 10), current_page: page, next_page_url: page < 5 ? 'next' : null } };
    },
  });
  return <PagedList name="customers" empty={nobody} renderRow={renderPerson} list={found} />;
}

/**
 * Of the failures, "load" comes with no rows, while "more" and "refresh" keep the rows that were
 * already there.
 */
export const examples: Examples = {
  LatestList: {
    'opened at its end': () => <LatestList rows={people(40)} keyOf={({ id }) => String(id)} renderRow={renderPerson} />,
    'with little in it': () => <LatestList rows={people(2)} keyOf={({ id }) => String(id)} renderRow={renderPerson} />,
  },
  PagedList: {
    loading: list({ isLoading: true }),
    'loading with a text': (log) => (
      <PagedList
        name="orders"
        empty={nobody}
        renderRow={renderPerson}
        loadingText={{ title: 'Reloading orders...', body: 'Please wait while your orders are loaded from your store' }}
        list={{ rows: [], isLoading: true, isRefreshing: false, refresh: log('refresh') }}
      />
    ),
    rows: list({ rows: people(40) }),
    'loading more': list({ rows: people(4), isLoadingMore: true }),
    'more failed': list({ rows: people(4), failed: 'more' }),
    'refresh failed': list({ rows: people(6), failed: 'refresh' }),
    refreshing: list({ rows: people(6), isRefreshing: true }),
    'load failed': list({ failed: 'load' }),
    'nothing yet': list({}),
    'nothing matches': (log) => (
      <PagedList
        name="customers"
        empty={noMatch}
        renderRow={renderPerson}
        pinnedHeader={filters}
        list={{ rows: [], isRefreshing: false, refresh: log('refresh') }}
      />
    ),
    'pinned header': (log) => (
      <PagedList
        name="customers"
        empty={nobody}
        renderRow={renderPerson}
        pinnedHeader={filters}
        list={{ rows: people(60), isRefreshing: false, refresh: log('refresh') }}
      />
    ),
    fetched: () => <Fetched />,
    'two thousand': list({ rows: people(2000) }),
  },
  SwipeableRow: {
    // Person 3 is busy, so one busy row can be compared with its idle neighbours.
    rows: (log) => (
      <PagedList
        name="shipping types"
        empty={nobody}
        renderRow={(person) => (
          <SwipeableRow id={person.id} actions={actionsOf(log)} isBusy={person.id === 3} handlePress={log('press')}>
            {renderPerson(person)}
          </SwipeableRow>
        )}
        list={{ rows: people(12), isRefreshing: false, refresh: log('refresh') }}
      />
    ),
  },
  SwipeList: {
    rows: (log) => <SwipeList kind={customers} list={{ rows: people(12), isRefreshing: false, refresh: log('refresh') }} />,
    'nothing matches': (log) => <SwipeList kind={customers} list={{ rows: people(12), isRefreshing: false, refresh: log('refresh') }} search="Nobody" />,
  },
};
