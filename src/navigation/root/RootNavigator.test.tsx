/*
 * Runs the whole root navigator against a simulated back end and simulated outside services. The
 * tests sign in, emit links and press buttons, then read the root's routes, the current screen and
 * the recorded outside calls. They cover the choice of the root screen, the course of a staff
 * invitation, the reporting of screens and the information page. Signing in before `start` gives a
 * session that exists at launch; signing in after it plays a change of session.
 */
import { Linking } from 'react-native';
import { saveIdToken } from '@/features/auth/public';
import { setAccountInfo } from '@/state/settings/actions';
import { backEnd, dispatch, later, outside, press, run, said, screen, sent, showAlone, signOut, type, where } from '@/testing';
import { navigateToRoute, navigationRef, openRoute } from '../core/navigate';
import { RootNavigator } from '../RootNavigator';

const signIn = () => dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
/**
 * Only the routes of the root itself, with their parameters; `where` tells the screen that is
 * open, however deep it lies.
 */
const rootRoutes = () => navigationRef.getRootState()!.routes.map(({ name, params }) => [name, params] as const);
/**
 * Counts sign-outs by the resetUser call that reaches the outside services.
 */
const signOuts = () => outside.calls.filter(({ call }) => call === 'resetUser').length;

// The reset comes after the sign-out, so that calls caused by the sign-out are not counted in the
// test.
beforeEach(() => {
  signOut();
  outside.reset();
  backEnd({ '*': {} });
});
const start = () => showAlone(<RootNavigator />);

test('the session decides on the screen, whatever page is open above it', async () => {
  await start();
  expect(rootRoutes()).toEqual([['AUTH', undefined]]);
  await run(() => navigateToRoute('SINGLE_PAGE_INFO', { title: 'No connection', body: [] }));
  expect(where()[0]).toBe('SINGLE_PAGE_INFO');
  await run(signIn);
  // The information page was open above AUTH. One remaining root route shows that it went away
  // with the screen beneath it.
  expect([rootRoutes().length, where()[0]]).toEqual([1, 'HOME_TAB']);
  await run(() => dispatch(setAccountInfo({ deleted_at: '2024-05-05 10:00:00' })));
  expect(rootRoutes()).toEqual([['DELETE_ACCOUNT_SUCCESS', undefined]]);
  await run(() => signOut());
  expect(rootRoutes()).toEqual([['AUTH', undefined]]);
});

test('an invitation signs the present user out once and waits with the newest link', async () => {
  signIn();
  await start();
  // The link signs the user out, which makes the store's listener follow the same link again. By
  // then nobody is signed in, so the invitation just waits and the count stays at 1.
  await run(() => outside.emit('link', 'https://shop.example/?action=VerifyStaff&token=one&email=a@b.c'));
  expect([rootRoutes(), signOuts()]).toEqual([[['VERIFY_STAFF', { action: 'VerifyStaff', token: 'one', email: 'a@b.c' }]], 1]);
  await run(() => outside.emit('link', 'https://shop.example/?action=VerifyStaff&token=two'));
  expect(rootRoutes()).toEqual([['VERIFY_STAFF', { action: 'VerifyStaff', token: 'two' }]]);
  // This uses the invitation up. The third link has another token, so it isn't known as accepted,
  // yet it changes nothing until the next start.
  await run(signIn);
  await run(() => outside.emit('link', 'https://shop.example/?action=VerifyStaff&token=three'));
  expect([rootRoutes()[0]?.[0], signOuts()]).toEqual(['MAIN_TABS_CONTAINER', 1]);
});

test('an invitation that comes over a half-typed form signs nobody out without a question', async () => {
  const follow = () => run(() => outside.emit('link', 'https://shop.example/?action=VerifyStaff&token=seven'));
  signIn();
  await start();
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  await type('Name', 'Ada');
  // The form has changes, so the link is held back until the question is answered.
  await follow();
  await press('Continue Editing');
  expect([where()[0], signOuts()]).toEqual(['CUSTOMER', 0]);
  // The refused link left no trace in the invitation's state, so the same link asks again and can
  // still be taken.
  await follow();
  await press('Discard');
  expect([rootRoutes()[0]?.[0], signOuts()]).toEqual(['VERIFY_STAFF', 1]);
});

test('an invitation counts again at the next start until it was accepted', async () => {
  const link = 'https://shop.example/?action=VerifyStaff&token=four';
  // Unmounting drops what the hook remembers, while the notes on followed and accepted links
  // outlast it, as they would a real restart.
  const restart = async () => {
    screen.unmount();
    await start();
    await run(() => outside.emit('link', link));
    return rootRoutes()[0]?.[0];
  };
  await start();
  await run(() => outside.emit('link', link));
  expect(await restart()).toBe('VERIFY_STAFF');
  // Signing in while the invitation waits is what marks the link as accepted; the next start then
  // passes over it.
  await run(signIn);
  expect(await restart()).toBe('MAIN_TABS_CONTAINER');
});

test('an invitation that can’t be accepted, for want of an address, can be left for the sign-in', async () => {
  await start();
  // This link has no email, unlike the one in the next test.
  await run(() => outside.emit('link', 'https://shop.example/?action=VerifyStaff&token=six'));
  await press('Sign in');
  expect(rootRoutes()).toEqual([['AUTH', undefined]]);
});

test('an invitation that gets no answer can be left for the sign-in, and is not accepted twice', async () => {
  const link = 'https://shop.example/?action=VerifyStaff&token=five&email=a@b.co';
  const answer = later();
  // The login never gets its answer, so the session stays signed out to the end of the test.
  backEnd({ 'POST auth/staff/verify': answer, 'POST auth/login': later() });
  await start();
  await run(() => outside.emit('link', link));
  const accept = async () => {
    for (const label of ['Create Password', 'Confirm Password']) await type(label, 'password');
    await press('Submit');
  };
  await accept();
  await press('Sign in');
  expect(rootRoutes()).toEqual([['AUTH', undefined]]);
  // The answer comes after the user has left. It must neither sign anybody in nor show a message.
  await run(() => answer.give({ access_token: 'STAFF', expires_in: 60 }));
  expect([rootRoutes(), said()]).toEqual([[['AUTH', undefined]], []]);
  // Leaving did not mark the link as accepted, so it opens the form again. The second submit goes
  // straight to the login, which is why the verification was sent only once.
  await run(() => outside.emit('link', link));
  await accept();
  expect(sent().map(([call]) => call)).toEqual(['POST auth/staff/verify', 'POST auth/login']);
});

test('every screen but the first is reported by its name, each time that it changes', async () => {
  // One change of screen gives two records: the tracked event with its parameters, and the tag
  // with the bare name.
  const reported = () => outside.calls.filter(({ call, args }) => call === 'tagScreen' || String(args[0]).startsWith('screen_view')).map(({ args }) => args);
  signIn();
  await start();
  expect(reported()).toEqual([]);
  await run(() => openRoute('ORDER_DETAILS', { id: 1 }));
  // Another order on the same route: the name is unchanged, so nothing new is reported.
  await run(() => openRoute('ORDER_DETAILS', { id: 2 }));
  await run(() => openRoute(' DELETE_ACCOUNT'));
  expect(reported()).toEqual([
    ['screen_view_order_details', { screen_name: 'ORDER_DETAILS' }],
    ['ORDER_DETAILS'],
    ['screen_view_ delete_account', { screen_name: ' DELETE_ACCOUNT' }],
    [' DELETE_ACCOUNT'],
  ]);
});

test('a recording that fails never disturbs the way through the app', async () => {
  signIn();
  await start();
  // The tag fails after the event was sent. reportScreen catches the error and reports it as an
  // event of its own, cut to 100 characters, so the test looks only for a part of the text.
  outside.fail('uxCam.tagScreen');
  await run(() => openRoute('CHANGE_PASSWORD'));
  expect(where()[0]).toBe('CHANGE_PASSWORD');
  expect(outside.calls).toContainEqual({
    service: 'appsFlyer',
    call: 'logEvent',
    args: ['zavlo_analytics_error', { error: expect.stringContaining('tagScreen failed') }],
  });
});

test('the information page flows texts and links together and needs none of what it may be given', async () => {
  // Replaced so that no address is really opened and the calls can be read.
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const answer = jest.fn();
  await start();
  await run(() =>
    navigateToRoute('SINGLE_PAGE_INFO', {
      title: 'No connection',
      subtitle: '',
      cta: 'Learn More',
      handleCta: answer,
      body: [
        { type: 0, data: 'Try ' },
        { type: 1, data: 'https://help.example', placeholder: 'this' },
        { type: 1, data: 'mailto:help@example.com' },
      ],
    }),
  );
  await press('this');
  // A link without a placeholder is labelled with its own address.
  await press('mailto:help@example.com');
  expect(opened.mock.calls.flat()).toEqual(['https://help.example', 'mailto:help@example.com']);
  await press('Learn More');
  expect(answer).toHaveBeenCalledTimes(1);
  await press('Back');
  expect(where()[0]).not.toBe('SINGLE_PAGE_INFO');
  // Here the body is a plain string and the styles are strings as well; the page must still open
  // and show its title.
  await run(() => openRoute('SINGLE_PAGE_INFO', { title: 'A link', body: 'text', bodyStyle: 'x', containerStyle: 'x' }));
  expect(screen.getByText('A link')).toBeTruthy();
});
