/*
 * Checks what the small display components show for ordinary, missing and extreme input, mostly
 * through tables of input and expected text. The components are drawn for real and looked up by
 * text or role, as a user would meet them. Fake timers surround every test, so animations stay
 * where they start.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { LimitTextComponent } from '@/components/text/LimitTextComponent';
import { SALES_CHANNEL_VALUES_ITEMS, type SalesChannel } from '@/constants/salesChannels';
import { Colors } from '@/theme';
import { OrderStatus } from './OrderStatus';
import { ProgressBar } from './ProgressBar';
import { SalesChannelCard } from './SalesChannelCard';
import { StatCard } from './StatCard';

// Nothing may move on while the next test runs.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Covers codes in capitals and in small letters: underscores turn into spaces in both, but only
// the small letters are recased. The colour is read from the flattened style, since styles may
// come as nested arrays.
test.each([
  ['PARTIALLY_PAID', 'PARTIALLY PAID', Colors.yellow],
  ['SHIPPED', 'SHIPPED', Colors.bluePrimary],
  ['paid', 'Paid', Colors.amber],
  ['on_hold', 'On Hold', Colors.amber],
])('the status %s reads %s', (status, text, color) => {
  render(<OrderStatus status={status} />);
  expect(StyleSheet.flatten(screen.getByText(text).props.style as TextStyle).color).toBe(color);
});

// These components return null themselves, so the whole tree is null and not an empty box.
test.each([
  [<OrderStatus key="" status="" />],
  [<OrderStatus key="" status={null} />],
  [<StatCard key="" stat={[]} currentTimeline="today" />],
  [<StatCard key="" currentTimeline="today" />],
])('nothing to say, nothing drawn', (element) => {
  render(element);
  expect(screen.toJSON()).toBeNull();
});

// 99999 is still written out while 123456 is shortened, with three decimals. 0 is a real figure
// and must not turn into the dash that stands for a missing one.
test.each([
  [123_456, '123.456k'],
  [99_999, '99999'],
  [0, '0'],
  [undefined, '–'],
])('a statistic of %s reads %s', (today, text) => {
  render(<StatCard stat={[{ title: 'Orders', stats: { today } }]} currentTimeline="today" />);
  expect(screen.getByText(text)).toBeTruthy();
});

// 0 of 0 must not become a division by zero, and 7 of 4 stops at 100. The value is right on the
// first drawing, so no timer has to be advanced.
test.each([
  [1, 4, 25],
  [0, 0, 0],
  [7, 4, 100],
])('step %d of %d fills %d %%', (currentStep, totalNumberOfSteps, share) => {
  render(<ProgressBar currentStep={currentStep} totalNumberOfSteps={totalNumberOfSteps} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: share });
});

test('a sales channel gives its origin, then all channels with itself marked', () => {
  // Both callbacks write into this one list, so the final comparison also proves their order.
  const calls: unknown[] = [];
  const others = SALES_CHANNEL_VALUES_ITEMS.find(({ origin }) => origin === 'others')!;
  const marked = (channels: SalesChannel[]) =>
    calls.push(
      channels.filter(({ status }) => status).map(({ value }) => value),
      channels.length,
    );
  render(<SalesChannelCard items={others} title={others.title} value={others.value} onPress={(origin) => calls.push(origin)} setSalesChannel={marked} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Others' }));
  // The origin, then the values marked, then the number of channels handed over: the list is
  // complete, not cut down to the choice.
  expect(calls).toEqual(['others', ['Others'], 12]);
});

// Five characters at a limit of 5 stay as they are; the sixth brings the cut and the three dots.
test('a text of just the allowed length stays whole', () => {
  render(
    <>
      <LimitTextComponent text="12345" limit={5} />
      <LimitTextComponent text="123456" limit={5} />
    </>,
  );
  expect(screen.getAllByText(/^12345/).map((text) => text.props.children as string)).toEqual(['12345', '12345...']);
});
