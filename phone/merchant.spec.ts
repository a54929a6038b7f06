/*
 * Plays a merchant's steps on a simulated phone and checks the screen, the texts and the errors
 * that result. Each test starts its own phone. Its time moves only when told to: press and type
 * let some pass themselves, while opening a screen, going back or emitting an event needs a
 * clock.pass before anything is checked.
 */
import { expect, test } from '@playwright/test';
import { PASSWORD } from '../sandbox/shops';
import { expectNoFlaws } from './flaws';
import { press, textsOn, type } from './hands';
import { startPhone } from './merchant';

test('a merchant signs in, after a wrong password', async () => {
  const phone = await startPhone(null);
  await press(phone, 'Sign In');
  await type(phone, 'Email Address', 'busy@example.com');
  await type(phone, 'Password', 'wrong-password');
  // Names are compared whole: the space at the end and the small i tell this button from the “Sign
  // In” pressed before.
  await press(phone, 'Sign in ');
  expect(phone.screens.current()).toBe('LOGIN');
  // The address is not typed again, so this also needs the form to keep it after the refusal.
  await type(phone, 'Password', PASSWORD);
  await press(phone, 'Sign in ');
  expect(phone.screens.current()).toBe('HOME_TAB');
  expect(textsOn(phone)).toContain('adunnifabrics.shop.example');
  expect(phone.errors).toEqual([]);
});

test('the back button closes one screen after the other, at last the app', async () => {
  const phone = await startPhone('busy');
  const back = async () => {
    phone.emit('hardwareBackPress');
    await phone.clock.pass(500);
    return phone.screens.current();
  };
  // Leaving the app shows only as this call to the system.
  const isClosed = () => phone.calls.some(({ call }) => call === 'invokeDefaultBackPressHandler');
  phone.screens.open('CUSTOMERS');
  await phone.clock.pass(500);
  phone.screens.open('CUSTOMER_DETAILS', { id: 2000 });
  await phone.clock.pass(500);
  // The elements are evaluated from left to right, so isClosed is asked after the third press.
  // MORE was never opened here, yet lies beneath CUSTOMERS.
  expect([await back(), await back(), await back(), isClosed()]).toEqual(['CUSTOMERS', 'MORE', 'HOME_TAB', false]);
  await back();
  expect(isClosed()).toBe(true);
});

test('the second half of a double tap presses nothing that has come under the finger since', async () => {
  const phone = await startPhone('busy');
  phone.screens.open('PRODUCTS');
  await phone.clock.pass(1000);
  // Only 400 ms pass instead of 1000, so the next press, on the same spot, counts as the second
  // half of a double tap and Cancel stays. The third press comes 1000 ms later and works.
  await press(phone, 'Select', 400);
  await press(phone, 'Cancel');
  expect(textsOn(phone)).toContain('Cancel');
  await press(phone, 'Cancel');
  expect(textsOn(phone)).not.toContain('Cancel');
  expect(phone.errors).toEqual([]);
});

test('the payment page can be typed into', async () => {
  const phone = await startPhone('busy');
  phone.screens.open('PAYSTACK_PAYMENT_GATEWAY', { url: 'https://pay.example/1', handleSuccess: () => {} });
  await phone.clock.pass(500);
  expect(phone.screens.current()).toBe('PAYSTACK_PAYMENT_GATEWAY');
  // Also brings the keyboard up, and fails if the page's web view is not moved for it.
  await expectNoFlaws(phone);
});

test('screens that are frozen come to rest, and go on when they are shown again', async () => {
  const phone = await startPhone('busy');
  const open = async (route: string, params?: object) => {
    phone.screens.open(route, params);
    // Ends only when React has nothing left to draw.
    await phone.clock.pass(500);
  };
  for (const tab of ['PRODUCTS', 'ORDERS', 'MESSAGING', 'CUSTOMERS', 'HOME_TAB']) await open(tab);
  for (const route of ['CUSTOMER_DETAILS', 'CREATE_CUSTOMER_GROUP', 'ANALYTICS', 'ORDER']) await open(route, { id: 2000 });
  // Four screens were opened above the tabs; closing three leaves the first, which had been
  // covered by the others.
  for (let times = 0; times < 3; times += 1) {
    phone.screens.goBack();
    await phone.clock.pass(500);
  }
  expect(phone.screens.current()).toBe('CUSTOMER_DETAILS');
  // A screen that was shown again but still frozen would not answer this press.
  await press(phone, 'Edit');
  expect([phone.screens.current(), phone.errors]).toEqual(['CUSTOMER', []]);
});
