/*
 * Follows the switch of the old template page through a slow answer, three kinds of failure and a
 * success, and checks what is said, sent and shown after each.
 */
import { setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, flip, inTurn, later, open, press, said, screen, sent, status, used, wait, where } from '@/testing';

const change = 'POST customize/theme';

test('on a slow line the switch shows that it was tapped', async () => {
  const answer = later();
  backEnd({ [change]: answer });
  await open('STORE_THEME');
  await flip('Zavlo', true);
  // Waiting shows as a disabled switch, not as one that is already on: the value follows the
  // record, which hasn't changed yet.
  expect(screen.getByRole('switch').props).toMatchObject({ value: false, disabled: true });
  answer.give({ status: true });
  await wait();
  expect(screen.getByText('Awesome!')).toBeTruthy();
});

test('the template is taken once the back end agrees, and can’t be given back', async () => {
  dispatch(setStoreInfo({ id: 7, url_link: 'https://ada.shop.example' }));
  // The four flips below use up these answers in order: an HTTP 422, a refusal within a body, an
  // HTTP 500 and consent. The store's record names no template, so reading it again leaves the
  // switch off.
  backEnd({
    [change]: inTurn(status(422), { status: 403 }, status(500), { status: true }),
    'GET settings/store': { store: { id: 7, url_link: 'https://ada.shop.example' } },
  });
  await open('STORE_THEME');
  await flip('Zavlo', true);
  expect(said()).toEqual(['An error occurred / Please try again']);
  await press('OK');
  await flip('Zavlo', true);
  // Still one message: the refusal in the body added none.
  expect([said().length, screen.getByRole('switch').props.value, screen.queryByText('Customize Storefront')]).toEqual([1, false, null]);
  await wait(500);
  await flip('Zavlo', true);
  // The 500 brings the second message, and the store has been read once over all three failures.
  expect([said().length, asked()]).toEqual([2, ['settings/store']]);
  await wait(500);
  await flip('Zavlo', true);
  expect(sent()).toEqual(Array.from({ length: 4 }, () => [change, { template: 'zavlo' }]));
  await press('Visit your website');
  expect(used()).toEqual([['open', 'https://ada.shop.example']]);
  await press('Close');
  await flip('Zavlo', false);
  // Flipping back sends no fifth request and leaves the switch on.
  expect([sent().length, screen.getByRole('switch').props.value]).toEqual([4, true]);
  await press('Customize Storefront');
  expect(where()).toEqual(['CUSTOMIZATION']);
});
