/*
 * Checks the header, its search row with the filter button, and the tabbed header through what a
 * user can find and press. Handlers write into logs or mocks that are compared at the end of a
 * test, so a press that should do nothing is proved by its absence there. Rerenders with other
 * props show which of them wins. The tab tests share one log, so it has to be emptied before each.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '@/components/text/Text';
import { navigationRef } from '@/navigation/core/navigate';
import { mediumImpact } from '@/platform/haptics';
import { press, run, showNavigator, where } from '@/testing';
import { Header } from './Header';
import { TabHeader } from './TabHeader';
import type { SearchBarRef } from './types';

// Jest lifts this call above the imports, so the filter button gets the mocked mediumImpact too
// and its calls can be counted.
jest.mock('@/platform/haptics');

const Stack = createNativeStackNavigator();
const field = () => screen.getByRole('searchbox');
const type = (text: string) => fireEvent.changeText(field(), text);

test('a header has a way back and its actions, each only while it is allowed', () => {
  const calls: string[] = [];
  const call = (name: string) => () => {
    calls.push(name);
  };
  const actions = [
    { component: <Text>Edit</Text>, action: call('edit') },
    { component: null, action: call('share'), label: 'Share' },
  ];
  render(<Header title="Order" left handleLeftPress={call('back')} rightComponent={<Text>Save</Text>} handleRightPress={call('save')} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  screen.unmount();
  render(<Header title="Order" left rightComponents={actions} rightComponent={<Text>Save</Text>} />);
  expect(screen.queryByText('Save')).toBeNull();
  fireEvent.press(screen.getByText('Edit'));
  screen.rerender(<Header title="Order" left isRightDisabled rightComponents={actions} />);
  fireEvent.press(screen.getByText('Edit'));
  // An empty rightComponents counts as none, so rightComponent shows again; isNavigatorHeader
  // drops the back control although left is set.
  screen.rerender(<Header title="Orders" left isNavigatorHeader rightComponents={[]} rightComponent={<Text>New</Text>} />);
  expect(screen.queryByText('Back')).toBeNull();
  expect(screen.getByText('New')).toBeTruthy();
  // What isn't drawn, as for staff without the right to it, can't be pressed by chance.
  screen.unmount();
  // Without left, right has to be given, as it would otherwise be off too. The false component
  // leaves a hidden button in place, hence includeHiddenElements; pressing it must not add 'add'
  // to the calls.
  render(<Header title="Order" right rightComponent={false} rightLabel="Add" handleRightPress={call('add')} />);
  fireEvent.press(screen.getByLabelText('Add', { includeHiddenElements: true }));
  expect(calls).toEqual(['back', 'save', 'edit']);
});

test('the way back needs no word of the screen, and is missing where there is none', async () => {
  // No handler is passed, so the way back must come from the navigator: none on FIRST while it is
  // alone in the stack, one after SECOND is pushed.
  const Page = () => <Header title="Page" left />;
  await showNavigator(
    <Stack.Navigator>
      <Stack.Screen name="FIRST" component={Page} />
      <Stack.Screen name="SECOND" component={Page} />
    </Stack.Navigator>,
  );
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await run(() => navigationRef.navigate('SECOND' as never));
  await press('Back');
  expect(where()).toEqual(['FIRST']);
});

test('the search field keeps what was typed until it is emptied by hand or by its handle', () => {
  const search = jest.fn();
  const bar = createRef<SearchBarRef>();
  const draw = (props = {}) => <Header hasSearchBar setSearchQuery={search} searchBarRef={bar} {...props} />;
  render(draw());
  type(' shoes ');
  expect(search).toHaveBeenLastCalledWith(' shoes ');
  // A query from outside covers the typed text without erasing it: 'bags' is shown, and ' shoes '
  // returns, spaces included, when that query is taken away.
  screen.rerender(draw({ searchQuery: 'bags' }));
  expect(field()).toHaveProp('value', 'bags');
  screen.rerender(draw({ searchQuery: '' }));
  expect(field()).toHaveProp('value', ' shoes ');
  fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  expect(search).toHaveBeenLastCalledWith('');
  type('hats');
  // The handle is called outside of any event, so act has to flush the change before the field is
  // read.
  act(() => bar.current!.clear());
  screen.rerender(draw({ isSearching: true }));
  expect(field()).toHaveProp('value', '');
});

test('the filter button counts, opens the filters and clears them by a long press', async () => {
  const open = jest.fn();
  const clear = jest.fn();
  const draw = (props = {}) => <Header hasSearchBar hasFilter handleFilterPress={open} handleFilterLongPress={clear} {...props} />;
  render(draw({ hasSearchBar: false }));
  expect(screen.queryByRole('button', { name: 'Filter' })).toBeNull();
  screen.rerender(draw({ filterCount: 3 }));
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Filter, 3 active' }));
  // The press lands on the badge's text and has to reach the button round it. It counts once for
  // clear and once for mediumImpact but not for open; the disabled button adds nothing, which
  // leaves 1, 1, 1.
  await user.longPress(screen.getByText('3'));
  screen.rerender(draw({ isFilterDisabled: true }));
  await user.press(screen.getByRole('button', { name: 'Filter' }));
  await user.longPress(screen.getByRole('button', { name: 'Filter' }));
  expect([open, clear, mediumImpact].map((mock) => jest.mocked(mock).mock.calls.length)).toEqual([1, 1, 1]);
});

describe('tabs', () => {
  const log: string[] = [];
  const entry = (title: string, performDefault?: boolean) => ({
    title,
    performDefault,
    onPress: () => {
      log.push(`press ${title}`);
    },
  });
  const change = (index: number) => {
    log.push(`tab ${index}`);
  };
  const tap = (title: string) => fireEvent.press(screen.getByRole('tab', { name: title }));
  const tapTray = () => fireEvent.press(screen.getByTestId('tray'));
  beforeEach(() => {
    // Emptied in place, because entry and change write to this same array.
    log.length = 0;
  });

  test('two switch at a tap anywhere, and only the selected one hears of a tap', () => {
    render(<TabHeader tabEntries={[entry('A'), entry('B')]} currentTabIndex={1} handleTabChange={change} />);
    tap('A');
    tap('A');
    tapTray();
    tapTray();
    // The first 'tab 1' comes from mounting, before any tap. The first tap on A only switches, the
    // second reaches its onPress, and each tap on the tray flips to the other tab.
    expect(log).toEqual(['tab 1', 'tab 0', 'press A', 'tab 1', 'tab 0']);
  });

  test('of three the tapped one is selected, a tap beside them selects the first, and the screen may choose', () => {
    const entries = [entry('A'), entry('B'), entry('C', false)];
    render(<TabHeader tabEntries={entries} handleTabChange={change} />);
    tap('B');
    tap('C');
    tapTray();
    screen.rerender(<TabHeader tabEntries={entries} handleTabChange={change} currentTabIndex={2} />);
    expect(screen.getByRole('tab', { name: 'C', selected: true })).toBeTruthy();
    // Among three, an unselected tab hears its tap too, before the change: 'press B', then 'tab
    // 1'. C has performDefault false, so its tap leaves only 'press C'. The tray gives 'tab 0',
    // the new currentTabIndex 'tab 2'.
    expect(log).toEqual(['tab 0', 'press B', 'tab 1', 'press C', 'tab 0', 'tab 2']);
  });

  test('embedded, only the search row is left, with its buttons', () => {
    const add = jest.fn();
    const cta = { component: <Text>Add</Text>, action: add };
    const { rerender } = render(<TabHeader isEmbedded left hasSearchBar searchBarPlaceholder="" cta={cta} />);
    expect(screen.queryByRole('tab')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    expect(screen.getByPlaceholderText('Search')).toBeTruthy();
    fireEvent.press(screen.getByText('Add'));
    rerender(<TabHeader isEmbedded hasSearchBar disabled cta={cta} />);
    fireEvent.press(screen.getByText('Add'));
    expect(add).toHaveBeenCalledTimes(1);
  });
});
