import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { navigateToRoute, navigationRef } from '@/navigation/core/navigate';
import { alerts, showAlert, toasts } from '@/services/feedback';
import { AlertHost } from '../feedback/AlertHost';
import { BottomModal } from './BottomModal';
import { CenterModal } from './CenterModal';
import { OptionList } from './OptionList';
import { OverlayHost } from './Overlay';
import type { SheetRef } from './Sheet';

jest.mock('@/platform/backButton', () => {
  const listeners: (() => boolean)[] = [];
  const onBackButton = (listener: () => boolean) => {
    listeners.push(listener);
    return () => listeners.splice(listeners.indexOf(listener), 1);
  };
  return { onBackButton, listeners };
});
const { listeners } = jest.requireMock<{ listeners: (() => boolean)[] }>('@/platform/backButton');
/** The navigation's own listener, which is there for good. */
const atRest = listeners.length;
/** As on a phone: whoever listened last is asked first, until one has done something. */
const goBack = () =>
  act(() => {
    listeners.toReversed().some((listener) => listener());
  });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const canReach = (name: string) => screen.queryByRole('button', { name, includeHiddenElements: false }) !== null;

function Owner() {
  const sheet = useRef<SheetRef>(null);
  const [note, setNote] = useState('');
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <PrimaryButton title="Edit" handlePress={() => sheet.current?.open()} />
      <BottomModal ref={sheet} title={`Note: ${note}`} primaryButtonTitle="Delete" handlePrimaryButtonPress={() => setAsking(true)}>
        <TextInput aria-label="Note" onChangeText={setNote} />
        <Counter />
        <Picker />
      </BottomModal>
      <CenterModal isModalVisible={isAsking} handleModalDismiss={() => setAsking(false)} modalTitle="Are you sure?" modalButtonTitle="Yes" />
    </>
  );
}

/** Stands for a form: it has a state of its own. */
function Counter() {
  const [count, setCount] = useState(0);
  return <PrimaryButton title={`Typed ${count}`} handlePress={() => setCount(count + 1)} />;
}

/** Opens an overlay from within one. */
function Picker() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <PrimaryButton title="Pick" handlePress={() => setVisible(true)} />
      <OptionList
        isVisible={isVisible}
        options={[{ label: 'Lagos', value: 1 }]}
        handleSelect={() => setVisible(false)}
        handleDismiss={() => setVisible(false)}
      />
    </>
  );
}

// Nothing may slide on while the next test runs.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  alerts.clear();
});

test('only the topmost overlay can be reached, and going back closes one at a time', () => {
  render(
    <OverlayHost>
      <Owner />
    </OverlayHost>,
  );
  press('Edit');
  press('Delete');
  expect([canReach('Edit'), canReach('Delete'), canReach('Yes')]).toEqual([false, false, true]);
  goBack();
  expect([canReach('Edit'), canReach('Delete'), canReach('Yes')]).toEqual([false, true, false]);
  goBack();
  expect(canReach('Edit')).toBe(true);
  expect(listeners).toHaveLength(atRest);
});

test('an alert stays above what opens after it, and is answered first', () => {
  const draw = (isLate: boolean) => (
    <OverlayHost>
      <AlertHost />
      <CenterModal isModalVisible={isLate} modalTitle="Late" modalButtonTitle="Yes" />
    </OverlayHost>
  );
  const { rerender } = render(draw(false));
  act(() => showAlert({ title: 'Discard Changes' }));
  rerender(draw(true));
  expect([canReach('OK'), canReach('Yes')]).toEqual([true, false]);
  goBack();
  expect([canReach('OK'), canReach('Yes')]).toEqual([false, true]);
});

test('the back button, pressed twice in a hurry, closes an alert and nothing beneath it', () => {
  const leave = jest.fn(() => true);
  listeners.push(leave);
  render(
    <OverlayHost>
      <AlertHost />
    </OverlayHost>,
  );
  act(() => showAlert({ title: 'Attention' }));
  goBack();
  goBack();
  expect([canReach('OK'), leave.mock.calls.length]).toEqual([false, 0]);
  act(() => {
    jest.advanceTimersByTime(1000);
  });
  goBack();
  expect(leave).toHaveBeenCalledTimes(1);
  listeners.splice(listeners.indexOf(leave), 1);
});

test('a sheet that cannot be drawn closes, and the screen beneath it goes on', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('broken');
  };
  const Screen = () => {
    const sheet = useRef<SheetRef>(null);
    return (
      <>
        <PrimaryButton title="Edit" handlePress={() => sheet.current?.open()} />
        <BottomModal ref={sheet} title="Note">
          <Broken />
        </BottomModal>
      </>
    );
  };
  render(
    <OverlayHost>
      <Screen />
    </OverlayHost>,
  );
  press('Edit');
  act(() => {
    jest.runOnlyPendingTimers();
  });
  expect([canReach('Edit'), toasts.items().at(-1)?.content]).toEqual([true, 'Something went wrong']);
});

test('the keyboard gives way to whatever opens, which it would cover', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  render(
    <OverlayHost>
      <Owner />
    </OverlayHost>,
  );
  expect(dismiss).not.toHaveBeenCalled();
  press('Edit');
  press('Pick');
  expect(dismiss).toHaveBeenCalledTimes(2);
});

test('a form in a sheet keeps its state while the owner redraws the sheet', () => {
  render(
    <OverlayHost>
      <Owner />
    </OverlayHost>,
  );
  press('Edit');
  press('Typed 0');
  fireEvent.changeText(screen.getByLabelText('Note'), 'Call Ada');
  expect(screen.getByText('Note: Call Ada')).toBeTruthy();
  expect(screen.getByText('Typed 1')).toBeTruthy();
});

test('an overlay is put away while another screen covers its own, and is back with it', () => {
  const Stack = createNativeStackNavigator();
  const Next = () => <PrimaryButton title="On the next screen" />;
  render(
    <OverlayHost>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="HOME" component={Owner} />
          <Stack.Screen name="ORDER" component={Next} />
        </Stack.Navigator>
      </NavigationContainer>
    </OverlayHost>,
  );
  press('Edit');
  press('Typed 0');
  press('Pick');
  act(() => (navigateToRoute as (route: string, params: object) => void)('ORDER', {}));
  expect([canReach('Typed 1'), screen.queryByText('Lagos'), canReach('On the next screen')]).toEqual([false, null, true]);
  expect(listeners).toHaveLength(atRest);
  act(() => navigationRef.goBack());
  fireEvent.press(screen.getByText('Lagos'));
  expect(canReach('Typed 1')).toBe(true);
});
