import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';
import { PagedList } from './PagedList';
import { SwipeableRow } from './SwipeableRow';

interface Tax {
  id: number;
  name: string;
  isSample?: boolean;
}

const taxes: Tax[] = [
  { id: 1, name: 'VAT' },
  { id: 2, name: 'Levy' },
  { id: 3, name: 'Sample', isSample: true },
];
const log: string[] = [];
const renderTax = ({ id, name, isSample }: Tax) => (
  <SwipeableRow
    id={id}
    alwaysOpens={isSample}
    handlePress={() => log.push(`open ${name}`)}
    actions={[
      {
        label: `Delete ${name}`,
        color: Colors.red,
        handlePress: (close) => {
          close();
          log.push(`delete ${name}`);
        },
      },
    ]}
  >
    <Text>{name}</Text>
  </SwipeableRow>
);
const List = ({ rows = taxes }) => <PagedList name="taxes" list={{ rows, isRefreshing: false, refresh: () => {} }} renderRow={renderTax} empty={<Text />} />;

/** What the system tells of one finger. */
const finger = (x: number, y: number, time: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        startPageX: 0,
        startPageY: 0,
        startTimeStamp: 1,
        currentPageX: x,
        currentPageY: y,
        currentTimeStamp: time,
        previousPageX: 0,
        previousPageY: 0,
        previousTimeStamp: 1,
      },
    ],
  },
});

/** Draws a row as far as it wants to go along; the system asks it first. */
function draw(name: string, dx: number, dy = 0) {
  let row: ReactTestInstance = screen.getByText(name);
  while (!row.props.onMoveShouldSetResponderCapture) row = row.parent!;
  const handlers = row.props as Record<string, (event: object) => unknown>;
  act(() => {
    handlers.onStartShouldSetResponderCapture!(finger(0, 0, 1));
    const event = finger(dx, dy, 2);
    handlers.onMoveShouldSetResponderCapture!(event);
    if (!handlers.onMoveShouldSetResponder!(event)) return;
    handlers.onResponderGrant!(event);
    handlers.onResponderMove!(finger(dx * 2, dy, 3));
    handlers.onResponderEnd!(finger(dx * 2, dy, 4));
    jest.runAllTimers();
  });
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
/** The rows whose action can be seen. */
const open = () => taxes.map(({ name }) => name).filter((name) => screen.queryByRole('button', { name: `Delete ${name}` }));

beforeEach(async () => {
  jest.useFakeTimers();
  log.length = 0;
  render(<List />);
  await act(() => jest.runAllTimersAsync());
});
afterEach(() => jest.useRealTimers());

test('one row is open at a time, and a press elsewhere only closes it', () => {
  draw('VAT', -60);
  expect(open()).toEqual(['VAT']);
  draw('VAT', -60);
  expect(open()).toEqual(['VAT']);
  draw('Levy', -60);
  expect(open()).toEqual(['Levy']);
  press('VAT');
  expect([open(), log]).toEqual([[], []]);
  press('VAT');
  draw('VAT', -60);
  press('Sample');
  expect([open(), log]).toEqual([[], ['open VAT', 'open Sample']]);
});

test.each([
  ['to the right', 60, 0],
  ['along with the list', -30, 60],
  ['a trembling finger', -4, 1],
  ['too short a way', -7, 0],
])('%s a row stays closed', (_, dx, dy) => {
  draw('VAT', dx, dy);
  expect(open()).toEqual([]);
  press('VAT');
  expect(log).toEqual(['open VAT']);
});

test.each<[string, () => void]>([
  ['being drawn back', () => draw('VAT', 60)],
  ['its own action', () => press('Delete VAT')],
  [
    'scrolling',
    () =>
      fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
        nativeEvent: { contentOffset: { x: 0, y: 20 }, contentSize: { width: 400, height: 900 }, layoutMeasurement: { width: 400, height: 900 } },
      }),
  ],
  // The parts of the row go to the next record.
  ['losing its record', () => screen.rerender(<List rows={taxes.slice(1)} />)],
])('an open row closes by %s', (_, close) => {
  draw('VAT', -60);
  close();
  expect(open()).toEqual([]);
  press('Levy');
  expect(log.at(-1)).toBe('open Levy');
});

test('a screen reader finds the actions at the row', () => {
  const row = screen.getByRole('button', { name: 'Levy' });
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'Delete Levy' } });
  expect(log).toEqual(['delete Levy']);
});
