/*
 * Mounts the payment page in a small navigator of its own and plays the web page by firing message
 * events at its frame. What comes out is read from the success mock, the current route and the
 * shared lists of alerts and banners. The last test renders the result view alone.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { alerts, banners } from '@/services/feedback';
import { ActivityStatus } from './ActivityStatus';
import PayStackGateWay from './PayStackGateWay';

const page = () => screen.getByLabelText('Payment');
/**
 * Sends a message as if the page at `from` had posted it. The default has the origin of `url` but
 * another path, so it counts.
 */
const post = (data: string, from = 'https://checkout.example/done') => fireEvent(page(), 'message', { nativeEvent: { data, url: from } });

// Callers hand their functions on in memory, on purpose.
jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));

const Stack = createNativeStackNavigator();
const Blank = () => null;
const url = 'https://checkout.example/pay/81?x=1';
/**
 * Two routes lie beneath the payment, so that the ways out can be told apart: one step back ends
 * at DOMAINS, going back to the start ends at HOME.
 */
function openPayment(params?: object) {
  const state = { routes: [{ name: 'HOME' }, { name: 'DOMAINS' }, { name: 'PAYMENT', params }] };
  render(
    <NavigationContainer ref={navigationRef} initialState={state}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HOME" component={Blank} />
        <Stack.Screen name="DOMAINS" component={Blank} />
        <Stack.Screen name="PAYMENT" component={PayStackGateWay} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
const current = () => navigationRef.getCurrentRoute()?.name;

describe('the payment page', () => {
  const handleSuccess = jest.fn();
  beforeEach(() => {
    handleSuccess.mockClear();
    // Alerts and banners live outside the rendered tree, so without this they would carry over
    // into the next test.
    alerts.clear();
    banners.clear();
  });

  test.each([
    ['the page itself', 'https://checkout.example', 'counts, once'],
    ['the back end', new URL(env.ENDPOINT_API).origin, 'counts, once'],
    ['a host of the settings', 'https://callback.example', 'counts, once'],
    ['a bank on the way', 'https://bank.example', 'is ignored'],
    ['the same host without encryption', 'http://checkout.example', 'is ignored'],
    ['a page without an address', 'about:blank', 'is ignored'],
  ])('the word of %s (%s) %s', (_, from, result) => {
    // Changes the array in place, because `mayReportPayment` reads this same one. Up to nine
    // entries give way to the single host.
    env.PAYMENT_CALLBACK_HOSTS.splice(0, 9, 'callback.example');
    openPayment({ url, handleSuccess });
    expect(page()).toHaveProp('source', { uri: url });
    post('success', from);
    post('success', from);
    // After an accepted 'success' the page stops listening, so neither the repeat nor this
    // contradiction has an effect: one call and no alert.
    post('failed', from);
    expect(handleSuccess).toHaveBeenCalledTimes(result === 'is ignored' ? 0 : 1);
    expect(alerts.items()).toEqual([]);
  });

  test('any other word is a failure, told once, which leads back to the first screen', () => {
    openPayment({ url, handleSuccess });
    // Only the exact text 'success' counts as paid; the capital letter makes this a failure. The
    // empty message is a second one, but the first alert is still open and no other is added.
    post('Success');
    post('');
    expect(alerts.items()).toMatchObject([{ title: 'An unknown error occurred', desc: 'Please contact support', buttons: [{ text: 'OK' }] }]);
    expect(current()).toBe('PAYMENT');
    // The alert's button runs `backToStart`, which passes over DOMAINS.
    act(() => alerts.items()[0]!.buttons[0]!.onPress!());
    expect(current()).toBe('HOME');
    expect(handleSuccess).not.toHaveBeenCalled();
  });

  test('what follows the payment waits until the page is seen again', () => {
    openPayment({ url, handleSuccess });
    act(() => navigationRef.dispatch(StackActions.push('HOME')));
    // A covered screen counts as hidden, and queries skip hidden elements unless told otherwise.
    const covered = screen.getByLabelText('Payment', { includeHiddenElements: true });
    fireEvent(covered, 'message', { nativeEvent: { data: 'success', url } });
    expect(handleSuccess).not.toHaveBeenCalled();
    // The report was kept while the page was covered; uncovering it lets the success through,
    // once.
    act(() => navigationRef.goBack());
    expect(handleSuccess).toHaveBeenCalledTimes(1);
  });

  test('goes back by its header', () => {
    openPayment({ url, handleSuccess });
    fireEvent.press(screen.getByText('Back'));
    expect(current()).toBe('DOMAINS');
  });

  // The number is how many banners appear. Without a function for success the address is dropped,
  // so the page closes silently; a javascript: address from a real caller is refused with a
  // message.
  test.each([
    ['a link, which passes no function', { url, handleSuccess: 'x' }, 0],
    ['an address that is no page', { url: 'javascript:alert(1)', handleSuccess: () => {} }, 1],
    ['nothing', undefined, 0],
  ])('closes again when opened with %s; a merchant who wants to pay reads why', (_, params, messages) => {
    openPayment(params);
    expect([current(), banners.items().length]).toEqual(['DOMAINS', messages]);
  });
});

test('the result view offers "Done" by itself', () => {
  const done = jest.fn();
  // No title, type or button text is passed, so this checks the defaults.
  render(<ActivityStatus handlePrimaryButtonPress={done} />);
  expect(screen.getByText('Success')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(done).toHaveBeenCalledTimes(1);
});
