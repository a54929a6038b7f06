import { asked, backEnd, noConnection, press, show } from '@/testing';
import { ThemeMigrationModal } from './ThemeMigrationModal';

test.each([
  ['moved', {}],
  ['may have moved', noConnection],
])('a shop that %s is asked for again: its record says which themes it has', async (_, answer) => {
  backEnd({ 'POST themes/setup-store': answer, 'GET settings/store': { store: { id: 7 } } });
  await show(<ThemeMigrationModal modalVisible closeModal={() => {}} />);
  await press('Start Upgrade');
  expect(asked()).toEqual(['settings/store']);
});
