/*
 * Shows page headers, tab bars and the screens built around a header, with actions that are logged
 * instead of carried out. Plain headers are listed below one another by stack, while those that
 * need a search ref or a chosen tab get a small component that holds it. The record and entry
 * screens are placed in Opened, which starts a navigator with a second route already on top of the
 * first. Opened also supplies the route's id, which the rows of the listed record have to match.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ProgressBar } from '@/components/display/ProgressBar';
import { EntryPage } from '@/components/headers/EntryPage';
import { Header } from '@/components/headers/Header';
import { HeaderBand } from '@/components/headers/HeaderBand';
import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import type { SearchBarRef } from '@/components/headers/types';
import { UnderlinedTabs } from '@/components/headers/UnderlinedTabs';
import { Icon } from '@/components/icons/Icon';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { Examples, Log } from './examples';

/**
 * This element and plus are built once and used in several headers. React elements are immutable,
 * so sharing them is harmless, and each place where they appear is mounted separately.
 */
const action = <Text style={[Typography.bodyBigMedium, { color: Colors.primary }]}>Edit</Text>;
const plus = <Icon name="plus" color={Colors.primary} />;
/**
 * A plain function and not a component: it is called while an example renders and returns its tree
 * directly, so it must not use hooks. The bars are fixed in number and order, which is why the
 * index is good enough as a key. Bars with state, such as Underlined, keep it in their own
 * component.
 */
const stack = (...bars: ReactNode[]) => (
  <ScrollView style={{ backgroundColor: Colors.grey8 }} contentContainerStyle={{ gap: 12, paddingVertical: 12 }}>
    {bars.map((bar, index) => (
      <View key={index}>{bar}</View>
    ))}
  </ScrollView>
);

/**
 * Gives the header no searchQuery, so the typed text isn't held here and a re-render can't reset
 * it. The button empties the field from outside, through the ref.
 */
function Searchable({ log }: { log: Log }) {
  // Null until the search bar attaches itself, and null again if it is unmounted. The optional
  // call in the button then does nothing instead of throwing.
  const bar = useRef<SearchBarRef>(null);
  return (
    <Screen>
      <Header
        title="Customers"
        left
        hasSearchBar
        hasFilter
        filterCount={3}
        searchBarRef={bar}
        setSearchQuery={log('setSearchQuery')}
        handleLeftPress={log('handleLeftPress')}
        handleFilterPress={log('handleFilterPress')}
        handleFilterLongPress={log('handleFilterLongPress')}
      />
      <View style={{ padding: 16 }}>
        <PrimaryButton title="Empty the field" handlePress={() => bar.current?.clear()} />
      </View>
    </Screen>
  );
}

/**
 * Holds the chosen tab, because the header gets its index as a prop and the mark would otherwise
 * stay where it is. Each entry also logs its own onPress with its title, so the log tells the
 * press of an entry apart from the change of tab.
 */
function Tabbed({ titles, log }: { titles: string[]; log: Log }) {
  // Starts on the second tab, so titles needs at least two entries. With 'Sales', 'Products' and
  // 'Customers', 'Products' is chosen first.
  const [index, setIndex] = useState(1);
  // Takes the place of a bare log callback, since the index has to be stored as well as logged.
  const change = (next: number) => {
    setIndex(next);
    log('handleTabChange')(next);
  };
  return (
    <Screen>
      <TabHeader left currentTabIndex={index} handleTabChange={change} tabEntries={titles.map((title) => ({ title, onPress: log(`onPress ${title}`) }))} />
    </Screen>
  );
}

/**
 * Two of these stand in one example, and each has its own selected index, so a press in one leaves
 * the other alone. The state setter is passed as select without a wrapper, so select has to be
 * called with the new index.
 */
function Underlined({ titles }: { titles: string[] }) {
  const [selected, select] = useState(0);
  return <UnderlinedTabs titles={titles} selected={selected} select={select} />;
}

/**
 * Shared by the screens that use Opened, though every Opened has its own container and so its own
 * navigation state. There index 1 points at RECORD, the second route, which leaves LIST below it
 * and gives the back action somewhere to go.
 */
const Stack = createNativeStackNavigator();
/**
 * The part of a query result that stays the same in both record examples. Record adds data and
 * isFetching, which depend on whether a record was given.
 */
const noError = { error: null, isError: false, isEnabled: true };

/** A screen with another one below it. */
const Opened = ({ children }: { children: ReactNode }) => (
  <NavigationContainer initialState={{ index: 1, routes: [{ name: 'LIST' }, { name: 'RECORD', params: { id: 7 } }] }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LIST">{() => null}</Stack.Screen>
      <Stack.Screen name="RECORD">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * Whether record is given decides the whole state. Without it, isFetching is true, the title falls
 * back to 'Customer' and rightComponent is undefined, so there is no Edit action for a record that
 * hasn't arrived. With it, isFetching is false, the title is the record's name and the action is
 * passed.
 */
const Record = ({ record, log }: { record?: { name: string }; log: Log }) => (
  <Opened>
    <RecordScreen
      title={record?.name ?? 'Customer'}
      query={{ ...noError, data: record, isFetching: !record }}
      record={record}
      texts={{ loading: 'Fetching customer...', gone: '', failed: '' }}
      rightComponent={record && action}
      handleRightPress={log('edit')}
    >
      {({ name }) => <Text style={{ padding: 16 }}>All about {name}</Text>}
    </RecordScreen>
  </Opened>
);

/**
 * Loading is derived from the rows: an empty list counts as still loading, so this component can't
 * show a list that has loaded without any rows. The child brings its own Screen and Header, unlike
 * the child of RecordScreen above, which is just the content.
 */
const ListedRecord = ({ rows }: { rows: { id: number; name: string }[] }) => (
  <Opened>
    <ListedRecordScreen title="Edit Tax" list={{ rows, isLoading: rows.length === 0 }} texts={{ loading: 'Fetching tax...', gone: '', failed: '' }}>
      {({ name }) => (
        <Screen>
          <Header title={`Edit ${name}`} left />
          <Text style={{ padding: 16 }}>A page of its own, with its own header.</Text>
        </Screen>
      )}
    </ListedRecordScreen>
  </Opened>
);

/**
 * goBack is replaced by a log entry, so the step stays on screen when back is pressed, even though
 * LIST lies below it.
 */
const Entry = ({ log }: { log: Log }) => (
  <Opened>
    <EntryPage goBack={log('goBack')} progress={<ProgressBar currentStep={2} totalNumberOfSteps={4} />}>
      <SignupHeader title="Verify Email Address" subTitle="Enter the code sent to your ada@example.com" />
    </EntryPage>
  </Opened>
);

/**
 * Several entries differ in one prop from a neighbour, such as left, showLeft or neither, so that
 * the effect of that prop can be seen side by side. An action without visible text, like an icon,
 * carries a label that says what it does.
 */
export const examples: Examples = {
  EntryPage: {
    'a step': (log) => <Entry log={log} />,
  },
  RecordScreen: {
    // Leaves record out, which is what puts the screen into its loading state.
    loading: (log) => <Record log={log} />,
    shown: (log) => <Record log={log} record={{ name: 'Oluwaseun Adebayo-Williams & Daughters' }} />,
  },
  ListedRecordScreen: {
    'while the list loads': () => <ListedRecord rows={[]} />,
    // The id has to be 7, the same as in the params of the RECORD route in Opened. With another
    // id, the list would hold no row for the opened record.
    shown: () => <ListedRecord rows={[{ id: 7, name: 'VAT' }]} />,
  },
  Header: {
    'titles and actions': (log) =>
      stack(
        <Header title="Order Details" left handleLeftPress={log('handleLeftPress')} />,
        <Header title="Order #20318 of Oluwaseun Adebayo-Williams" left handleLeftPress={log('handleLeftPress')} />,
        <Header title="Customer" left rightComponent={action} handleRightPress={log('handleRightPress')} />,
        <Header title="A very long customer name" left leftText="Cancel" rightComponent={action} isRightDisabled />,
        <Header
          title="Product"
          left
          rightComponents={[
            { component: <Icon name="share" color={Colors.primary} />, action: log('share'), label: 'Share' },
            { component: <Icon name="delete" color={Colors.red} />, action: log('delete'), label: 'Delete' },
          ]}
        />,
        <Header title="No way back" showLeft={false} />,
        <Header title="Only the empty left section" />,
        <Header left />,
      ),
    'root of a tab': (log) => (
      <Screen>
        <Header
          title="Orders"
          isNavigatorHeader
          hasSearchBar
          hasFilter
          searchBarPlaceholder="Search by customer name, order id..."
          setSearchQuery={log('setSearchQuery')}
          right
          rightComponents={[
            { component: <Icon name="edit" color={Colors.primary} />, action: log('note'), label: 'Invoice note' },
            { component: plus, action: log('add'), label: 'New order' },
          ]}
        />
      </Screen>
    ),
    'search and filter': (log) => <Searchable log={log} />,
    'search in other states': (log) =>
      stack(
        <Header title="Searching" left hasSearchBar isSearching searchQuery="Ankara dress" setSearchQuery={log('setSearchQuery')} />,
        <Header title="Long text" left hasSearchBar hasFilter filterCount={12} searchQuery="A text that is much longer than the field is wide" />,
        <Header title="Filter disabled" left hasSearchBar hasFilter isFilterDisabled searchBarPlaceholder="" handleFilterPress={log('handleFilterPress')} />,
      ),
  },
  HeaderBand: {
    'over a header': () => (
      <Screen>
        <Header title="Staff Account" left />
        <HeaderBand text="Staff has been removed successfully" />
      </Screen>
    ),
  },
  TabHeader: {
    'two tabs': (log) => <Tabbed titles={['Expenses', 'Categories']} log={log} />,
    'three tabs': (log) => <Tabbed titles={['Sales', 'Products', 'Customers']} log={log} />,
    'long titles': (log) => <Tabbed titles={['Transaction History', 'Settlements']} log={log} />,
    'with search': (log) => (
      <Screen>
        <TabHeader
          tabEntries={[{ title: 'Messages' }, { title: 'Campaigns' }]}
          hasSearchBar
          searchBarPlaceholder="Search by campaigns"
          setSearchQuery={log('setSearchQuery')}
          cta={{ component: plus, action: log('cta'), label: 'New campaign' }}
        />
      </Screen>
    ),
    // The first bar is an ordinary one, with two embedded bars below it, as on a page whose tab
    // has a bar of its own. The first embedded bar passes a list through ctas and is already
    // searching; the second passes a single cta, is disabled and draws its own filter icon.
    embedded: (log) => (
      <Screen>
        <TabHeader tabEntries={[{ title: 'Products' }, { title: 'Collections' }]} />
        <TabHeader
          isEmbedded
          left
          hasSearchBar
          isSearching
          hasFilter
          filterCount={2}
          searchBarPlaceholder=""
          setSearchQuery={log('setSearchQuery')}
          ctas={[
            { component: plus, action: log('add'), label: 'Add' },
            { component: <Icon name="more" color={Colors.primary} />, action: log('more'), label: 'More' },
          ]}
        />
        <TabHeader
          isEmbedded
          hasSearchBar
          disabled
          hasFilter
          renderFilterIcon={() => <Icon name="tag" color={Colors.grey1} />}
          cta={{ component: plus, action: log('add'), label: 'Add' }}
        />
      </Screen>
    ),
  },
  UnderlinedTabs: {
    'side by side': () =>
      stack(<Underlined titles={['Customer', 'Customer Group']} />, <Underlined titles={['Website', 'Bank transfer and cash', 'Terminal']} />),
  },
};
