/*
 * Runs the result screen and the payment page inside the app's own navigation, through the helpers
 * of the testing module. The tests check the back button, parameters of the wrong kind, and when a
 * payment page tells its caller that it was left.
 */
import { goBack, open, press, pressBackButton, screen, signOut, stack, wait } from '@/testing';

// Callers hand their functions on in memory, on purpose.
beforeEach(() => {
  // Any other warning fails the expectation inside the mock.
  jest.spyOn(console, 'warn').mockImplementation((text: string) => expect(text).toContain('Non-serializable values'));
});

test('the back button does what the button of a result does; without one it goes back', async () => {
  const goOn = jest.fn();
  await open('ACTIVITY_STATUS', { activityTitle: 'Woohooo!', hasPrimaryButton: true, primaryButtonTitle: 'Continue', handlePrimaryButtonPress: goOn });
  await press('Continue');
  await pressBackButton();
  // Two calls, one from the button and one from the back button. The stack stays as it was, since
  // the mock doesn't navigate and the screen leaves that to its caller.
  expect([goOn.mock.calls.length, stack()]).toEqual([2, ['HOME_TAB', 'ACTIVITY_STATUS']]);
  await open('ACTIVITY_STATUS', { activityTitle: 'Hello', handlePrimaryButtonPress: undefined });
  await pressBackButton();
  expect(stack()).toEqual(['HOME_TAB']);
});

test('a link or push that opens a result with anything does no harm', async () => {
  // The text 'true' is truthy, so the button is drawn, but 'x' is no function and pressing it does
  // nothing. The object given as information is dropped, and the icon, no valid element, gives way
  // to the standard picture.
  await open('ACTIVITY_STATUS', {
    activityTitle: 'Hello',
    activityInformation: { a: 1 },
    hasPrimaryButton: 'true',
    primaryButtonTitle: 'Go',
    handlePrimaryButtonPress: 'x',
    statusIcon: { type: 'View' },
  });
  await press('Go');
  expect(screen.getByText('Hello')).toBeTruthy();
});

test('what was to be paid for is loaded again once the payment page is covered or closed, but not at a sign-out', async () => {
  const handleLeft = jest.fn();
  const show = () => open('PAYSTACK_PAYMENT_GATEWAY', { url: 'https://checkout.example/pay', handleSuccess: () => {}, handleLeft });
  await show();
  expect(handleLeft).not.toHaveBeenCalled();
  await open('ACTIVITY_STATUS');
  expect(handleLeft).toHaveBeenCalledTimes(1);
  await goBack();
  await goBack();
  // The first step back only uncovers the payment page and adds no call; the second closes it.
  expect(handleLeft).toHaveBeenCalledTimes(2);
  await show();
  signOut();
  screen.unmount();
  await wait();
  expect(handleLeft).toHaveBeenCalledTimes(2);
});
