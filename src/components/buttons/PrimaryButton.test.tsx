/*
 * Checks when a press on PrimaryButton reaches its handler and when the lock of usePressOnce
 * swallows it. The cases cover work that is still running, the moment just after it, a button that
 * is loading or disabled, and two buttons that share one lock. Handlers that return a promise hold
 * the lock until it settles; those that return nothing leave only the double-press check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Header } from '@/components/headers/Header';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { DOUBLE_PRESS_MS } from '@/constants/values';
import { noteTouch } from '@/utils/deeds';
import { PrimaryButton } from './PrimaryButton';
import { usePressOnce } from './usePressOnce';

test('one press counts until its work is done, and the second half of a double tap comes too late', async () => {
  jest.useFakeTimers();
  let finish = () => {};
  const save = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  render(<PrimaryButton title="Save" handlePress={save} />);
  const button = screen.getByRole('button', { name: 'Save' });
  fireEvent.press(button);
  // However long the work takes, the lock holds: after 5000 ms the promise is still open, so the
  // next press is dropped.
  jest.advanceTimersByTime(5000);
  fireEvent.press(button);
  expect(save).toHaveBeenCalledTimes(1);
  // The lock opens in the promise's finally callback, so the async act lets that run before the
  // next press. That press is still dropped, as it follows the end of the work at once.
  await act(async () => finish());
  fireEvent.press(button);
  expect(save).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(DOUBLE_PRESS_MS);
  fireEvent.press(button);
  expect(save).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test.each([{ loading: true }, { disabled: true }])('no press while %j', (props) => {
  const save = jest.fn();
  render(<PrimaryButton title="Save" handlePress={save} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(save).not.toHaveBeenCalled();
});

function Form({ save }: { save: () => Promise<void> }) {
  // Both buttons must get this one function. PrimaryButton puts a lock of its own around it, but
  // that one knows nothing of a press in the header.
  const saveOnce = usePressOnce(save);
  return (
    <>
      <Header left rightComponent={<Text>Done</Text>} handleRightPress={saveOnce} />
      <PrimaryButton title="Save" handlePress={saveOnce} />
    </>
  );
}

test('two buttons that save the same form save it once', () => {
  // This promise never settles, so the lock stays shut for the rest of the test.
  const save = jest.fn(() => new Promise<void>(() => {}));
  render(<Form save={save} />);
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(save).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void, number]>([
  ['nothing else was done', () => {}, 1],
  ['something was typed', () => fireEvent.changeText(screen.getByLabelText('Title'), 'Soap'), 2],
  [
    'something else was touched',
    () => {
      for (const y of [600, 300]) noteTouch({ x: 200, y });
    },
    2,
  ],
])('two quick presses count as one as long as %s in between', (_, doSomething, count) => {
  // Returns no promise, so the lock is never busy here and the double-press check alone decides.
  const save = jest.fn();
  render(
    <>
      <TextInput aria-label="Title" />
      <PrimaryButton title="Save" handlePress={save} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  doSomething();
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(save).toHaveBeenCalledTimes(count);
});
