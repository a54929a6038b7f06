/*
 * Follows a purchase from the sheet through coupon, payment page and status screen, against a back
 * end with set answers. The tests compare the bodies that were sent, the prices on view and the
 * stack of screens. Several answers come in turn, so the order of presses in a test must match the
 * order of its answers. Others are held back to show what happens when the merchant acts first.
 */
import {
  asked,
  backEnd,
  field,
  fireEvent,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  pressBackButton,
  pressTwice,
  run,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';

const theme = { id: 12, name: 'classic', price: '25000' };
const coupon = 'POST themes/marketplace/12/coupon';
const purchase = 'POST themes/marketplace/12/purchase';
/**
 * The shop owns nothing here, and the single theme isn't marked as bought, so a check before the
 * purchase finds nothing.
 */
const lists = { 'GET themes': { data: [] }, 'GET themes/marketplace': { data: [] }, 'GET themes/marketplace/12': theme };
/** Those that are shown of the theme. */
const prices = () => ['N0', 'N1', 'N20,000', 'N25,000'].filter((price) => screen.queryByText(price) !== null);
const enter = (code: string) => type('Coupon Code', code);
/**
 * The bodies of the purchases alone, in the order sent; coupon checks and activations are filtered
 * out.
 */
const bought = () =>
  sent()
    .filter(([call]) => call === purchase)
    .map(([, body]) => body);

/**
 * Goes by way of the hub, so that a screen lies beneath the preview to return to.
 */
async function openSheet() {
  await open('NEW_STORE_THEME', { index: '1' });
  await open('MORE_THEME_PREVIEW', { id: 12 });
  await press('Purchase Theme');
}

test('a purchase carries the code whose price is shown, and no other', async () => {
  const slow = later();
  backEnd({
    ...lists,
    [purchase]: status(422, { message: 'Sold out' }),
    [coupon]: inTurn({ status: 403 }, { status: 'error', message: 'No such code' }, { data: { discounted_amount: '20000' } }, {}, slow, {
      data: { discounted_amount: 0 },
    }),
  });
  await openSheet();
  // No code has been typed yet, so there is nothing to apply.
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await enter('half');
  await press('Apply');
  await press('OK');
  await press('Apply');
  expect(said()).toEqual(['Ooops / An unexpected error occured', 'Ooops / No such code']);
  await press('OK');
  // Two quick presses make one check. A second one would use up the next answer and upset the rest
  // of the sequence.
  await pressTwice('Apply');
  expect([said().at(-1), prices()]).toEqual(['Coupon Applied', ['N20,000', 'N25,000']]);
  await press('Purchase Theme');
  // One changed letter is another code: the reduced price goes, and the purchase carries no
  // coupon.
  await enter('halF');
  await press('Purchase Theme');
  await press('Apply');
  await press('Purchase Theme');
  // The first body has the accepted code. The second follows the edit, the third a check whose
  // answer named no amount, so both are empty.
  expect(bought()).toEqual([{ coupon_code: 'half' }, {}, {}]);

  // This check is the one held back. While it runs the purchase button is busy, and the count
  // stays at 3.
  await press('Apply');
  await press('Purchase Theme');
  expect(bought()).toHaveLength(3);
  await enter('FREE');
  // The answer belongs to the code typed before FREE. Its price of 1 must not appear, which is why
  // N1 is among the prices looked for.
  slow.give({ data: { discounted_amount: 1 } });
  await wait();
  expect(prices()).toEqual(['N25,000']);
  await press('Apply');
  // A reduced price of 0 is still a price: it is shown as N0, and the code goes along with the
  // purchase.
  expect([prices(), field('Coupon Code').props.value]).toEqual([['N0', 'N25,000'], 'FREE']);
  await press('Purchase Theme');
  expect(bought().at(-1)).toEqual({ coupon_code: 'FREE' });
});

test('one that costs nothing leads to the shop’s own themes, with nothing empty behind them', async () => {
  await open('THEME_PURCHASE_STATUS', { id: 12 });
  // Without a type the status screen removes itself, so nobody can go back to a blank page.
  expect([where(), stack().includes('THEME_PURCHASE_STATUS')]).toEqual([['NEW_STORE_THEME', { index: '0' }], false]);
});

/**
 * Plays the message that the payment page posts. The url is the same for success and failure, so
 * the data alone decides.
 */
const post = (data: string) => run(() => fireEvent(screen.getByLabelText('Payment'), 'message', { nativeEvent: { data, url: 'https://pay.example/done' } }));

test('paid for, the theme is put on the website; whoever leaves the payment finds the lists new', async () => {
  backEnd({ ...lists, [purchase]: { data: { authorization_url: 'https://pay.example/1' } }, 'POST themes/12/activate': {} });
  await openSheet();
  await press('Purchase Theme');
  // The payment page has taken the preview's place.
  expect([stack(), where()[1]]).toEqual([['HOME_TAB', 'NEW_STORE_THEME', 'PAYSTACK_WEBVIEW'], { url: 'https://pay.example/1', themePurchasedId: 12 }]);
  await open('PAYSTACK_WEBVIEW');
  const before = asked().length;
  await post('success');
  // Both the list and the single theme are fetched again after the payment.
  expect([stack().at(-1), asked().slice(before).sort()]).toEqual(['THEME_PURCHASE_STATUS', ['themes', 'themes/marketplace/12']]);
  await open('THEME_PURCHASE_STATUS');
  // Not before the payment was looked for: until it is booked, the shop doesn't have the theme.
  await press('Apply');
  expect(sent()).toHaveLength(1);
  // The answers never show the theme as bought, yet the activation goes out once the search has
  // had its time. The hub then changes from tab '1' to tab '0'.
  await wait(6000);
  expect([sent().at(-1), stack(), where()[1]]).toEqual([['POST themes/12/activate'], ['HOME_TAB', 'NEW_STORE_THEME'], { index: '0' }]);
});

// Undefined stands for the system's back button, which has to end in the same place as the button
// on the page.
test.each([['I’ll Do This Later'], [undefined]])('the theme can wait: %s', async (button) => {
  backEnd(lists);
  await open('NEW_STORE_THEME', { index: '1' });
  await open('PAYSTACK_WEBVIEW', { url: 'https://pay.example/1', themePurchasedId: 12 });
  await post('success');
  await open('THEME_PURCHASE_STATUS');
  await (button ? press(button) : pressBackButton());
  expect(stack()).toEqual(['HOME_TAB', 'NEW_STORE_THEME']);
});

test.each([
  ['Try Again', ['HOME_TAB', 'NEW_STORE_THEME'], undefined],
  ['Contact Support', ['HOME_TAB'], 'showConversations'],
])('a failed payment says so, and “%s” leads on', async (button, left, chat) => {
  backEnd(lists);
  await open('NEW_STORE_THEME', { index: '1' });
  await open('PAYSTACK_WEBVIEW', { url: 'https://pay.example/1', themePurchasedId: 12 });
  // The capital letter matters: 'Success' is not 'success' and is treated as a failure.
  await post('Success');
  expect([said(), stack()]).toEqual([['An unknown error occurred / Please contact support'], ['HOME_TAB', 'NEW_STORE_THEME', 'THEME_PURCHASE_STATUS']]);
  await open('THEME_PURCHASE_STATUS');
  // For the alert, which lies above the screen.
  await pressBackButton();
  await press(button);
  // The failed payment's page is already gone, so trying again closes one screen. Support closes
  // two, which leaves only the home tab.
  expect(stack()).toEqual(left);
  expect(outside.calls.findLast(({ service }) => service === 'supportChat')?.call).toBe(chat);
});

test('a theme that costs nothing is there at once', async () => {
  backEnd({ ...lists, [purchase]: inTurn(noConnection, {}, { data: {} }) });
  await openSheet();
  const before = asked().length;
  const loads = () =>
    asked()
      .slice(before)
      .filter((path) => path === 'themes').length;
  // Looked for before, and again after: without an answer, or a clear one, it may have gone through.
  for (const count of [1, 2, 3]) {
    // Every press loads the list twice, once before and once after, so the count runs 2, 4, 6. The
    // third answer has data but no url and completes the purchase.
    await press('Purchase Theme');
    expect(loads()).toBe(2 * count);
  }
  await open('THEME_PURCHASE_STATUS');
  expect([stack(), where()[1]]).toEqual([['HOME_TAB', 'NEW_STORE_THEME'], { index: '0' }]);
});

test('whoever goes back while the purchase begins is not taken to the payment', async () => {
  const answer = later();
  backEnd({ ...lists, [purchase]: answer });
  await openSheet();
  await press('Purchase Theme');
  await goBack();
  answer.give({ data: { authorization_url: 'https://pay.example/1' } });
  await wait();
  // The url arrives too late to be followed: the list stays on top.
  expect(stack()).toEqual(['HOME_TAB', 'NEW_STORE_THEME']);
});

test('a theme that was paid for meanwhile is not sold again, though the payment was booked after its page was left', async () => {
  // The first two answers don't have the theme yet, so the purchase is sent. The third has it,
  // after the payment page was left.
  const bought = { 'GET themes': inTurn({ data: [] }, { data: [] }, { data: [{ ...theme, has_purchased: true }] }) };
  backEnd({ ...lists, ...bought, [purchase]: { data: { authorization_url: 'https://pay.example/1' } } });
  await openSheet();
  // Bought by a colleague, or on a page that the app no longer knows of.
  await press('Purchase Theme');
  await open('PAYSTACK_WEBVIEW');
  await goBack();
  await open('MORE_THEME_PREVIEW', { id: 12 });
  // Gives the wait that began on leaving the payment page time to find the theme; the open preview
  // then turns into that of an owned theme.
  await wait(10_000);
  expect([sent().length, where()[0]]).toEqual([1, 'MY_THEME_PREVIEW']);
});
