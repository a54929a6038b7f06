/*
 * Runs the two beta dialogs against a faked back end. Both tests are about order: no opt-in before
 * the end of the text, and a notice that closes while the install is still under way.
 */
import { useState } from 'react';
import { backEnd, later, open, press, said, screen, scrollToEnd, sent, show, wait, where } from '@/testing';
import { HowZavloBetaTestingWorks } from './HowZavloBetaTestingWorks';
import { TemporaryAccessNoticeModal } from './TemporaryAccessNoticeModal';

test('only a merchant who has read to the end can join', async () => {
  backEnd({ 'POST themes/opt-in': {} });
  const joined = jest.fn();
  await show(<HowZavloBetaTestingWorks isModalVisible closeModal={() => {}} showBottomButton optInSuccess={joined} />);
  await press('Scroll Down');
  // The button that stands in for Opt-in must not send anything.
  expect(sent()).toEqual([]);
  await scrollToEnd();
  await press('Opt-in');
  expect([sent(), joined.mock.calls.length]).toEqual([[['POST themes/opt-in', { status: true }]], 1]);
});

test('a theme is lent, and the notice has gone before the answer', async () => {
  const answer = later();
  backEnd({ 'GET themes/marketplace/12': { id: 12, name: 'classic' }, 'GET themes': { data: [] }, 'POST themes/12/install': answer });
  function Screen() {
    // Holds the visibility as a parent does. With a fixed prop the notice would stay open and the
    // check for its absence would fail.
    const [isVisible, setVisible] = useState(true);
    return <TemporaryAccessNoticeModal isModalVisible={isVisible} closeModal={() => setVisible(false)} themeId={12} purcahseThemneWithCoupon={() => {}} />;
  }
  await show(<Screen />);
  await press('Continue with Beta Test');
  // The install has no answer yet: the notice is already gone, the page that follows not yet
  // there.
  expect([screen.queryByText('Temporary Access Notice'), screen.queryByText('Awesome!')]).toEqual([null, null]);
  answer.give({});
  await wait(500);
  expect(screen.getByText('You can start testing classic and give us feedback. Thank you!')).toBeTruthy();
  await press('Okay');
  expect([where(), said()]).toEqual([['NEW_STORE_THEME', { index: '0' }], []]);
  await open('HOME_TAB');
});
