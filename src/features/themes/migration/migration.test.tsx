/*
 * Checks what the migration page does after its request: the store's record is read again whether
 * the answer came or was lost, and no second move is sent while that reading is still open.
 */
import { asked, backEnd, later, noConnection, press, sent, show } from '@/testing';
import { ThemeMigrationModal } from './ThemeMigrationModal';

// The first column completes the test's title, the second is the back end's answer.
test.each([
  ['moved', {}],
  ['may have moved', noConnection],
])('a shop that %s is asked for again: its record says which themes it has', async (_, answer) => {
  backEnd({ 'POST themes/setup-store': answer, 'GET settings/store': { store: { id: 7 } } });
  await show(<ThemeMigrationModal modalVisible closeModal={() => {}} />);
  await press('Start Upgrade');
  expect(asked()).toEqual(['settings/store']);
});

test('after a lost answer nobody moves a shop again before its record tells whether it has moved', async () => {
  // Is never given an answer, so the page stays busy; the second press then has to leave the count
  // of sent requests at one.
  const record = later();
  backEnd({ 'POST themes/setup-store': noConnection, 'GET settings/store': record });
  await show(<ThemeMigrationModal modalVisible closeModal={() => {}} />);
  await press('Start Upgrade');
  await press('Migrating Your Store…');
  expect(sent()).toHaveLength(1);
});
