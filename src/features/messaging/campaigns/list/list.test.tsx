/*
 * Tests the campaign lists from the messaging screen: answers of the back end are set, the tab is
 * opened, and what stands on the screen is checked after typing and pressing. openTab brings up
 * the tab with or without the connection to Instagram, which decides whether campaigns can be made
 * there. A test sets its answer for the campaigns before it calls openTab.
 */
import { RefreshControl } from 'react-native';
import { setMetaIntegration } from '@/features/integrations/public';
import { updateStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, fireEvent, goBack, noConnection, open, press, screen, signIn, type, wait, where } from '@/testing';

const sale = { id: 7, name: 'Sale', type: 'email', status: 'completed', recipients_count: 1, created_at: '2024-03-05 14:07:00' };
/**
 * Counts the requests for campaigns so far. A test compares two readings, so it needn't know how
 * many loads the opening takes.
 */
const campaignLoads = () => asked().filter((path) => path === 'campaign').length;

/** Opens the campaigns of a shop that is connected with Instagram, or of another. */
async function openTab(isConnected: boolean) {
  backEnd({ 'GET settings/store': { store: { id: 4, message_credits: 50, purchased_messaging_credits: '20' } }, '*': noConnection });
  // The amount starts at 0, so the 50 that the first test expects shows that the answer above has
  // arrived.
  dispatch(updateStoreInfo({ message_credits: 0 }));
  if (isConnected) dispatch(setMetaIntegration({ scopes: ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'] }));
  await open('MESSAGING');
  await press('Campaigns');
}

test('campaigns are searched, and opened', async () => {
  backEnd({ 'GET campaign': { campaigns: [sale, { ...sale, id: 8, name: 'Lace', type: 'sms', recipients_count: 0 }] } });
  await openTab(false);
  expect([
    screen.getByText('1 Customer | Sent'),
    screen.getByText('0 Customers | Sent'),
    screen.getByText('20'),
    screen.getByText('Allocated credits: 50'),
  ]).toHaveLength(4);
  await type('Search by campaigns...', 'none of them');
  expect(screen.getByText('No campaigns match your search terms')).toBeTruthy();
  // Capitals find "Lace" too, and "Sale" has to go.
  await type('Search by campaigns...', 'LACE');
  expect(screen.queryByText('Sale')).toBeNull();
  // Another amount, as a number this time: the 7 on the screen proves that a refresh fetches the
  // credits and not just the campaigns.
  backEnd({ 'GET settings/store': { store: { id: 4, purchased_messaging_credits: 7 } } });
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await wait();
  expect(screen.getByText('7')).toBeTruthy();
  await press(/Lace/);
  expect(where()).toEqual(['CAMPAIGN_DETAILS', expect.objectContaining({ id: 8 })]);
});

test('a shop that is connected makes campaigns; staff need the right to', async () => {
  backEnd({ 'GET campaign': { campaigns: [] } });
  await openTab(true);
  expect([screen.getByText("You haven't created a campaign"), screen.getByRole('button', { name: 'New campaign' })]).toHaveLength(2);
  // Read once the tab is open, so that the return from the form has to add exactly one load.
  const before = campaignLoads();
  await press('Create your first campaign');
  expect(where()).toEqual(['CAMPAIGN']);
  await goBack();
  expect(campaignLoads()).toBe(before + 1);
  // Whoever may view messages but not manage them loses both ways into the form: the button in the
  // empty list and the one in the header.
  signIn({ messaging: { view: true, manage: false } });
  await openTab(true);
  expect([screen.queryByText('Create your first campaign'), screen.queryByRole('button', { name: 'New campaign' })]).toEqual([null, null]);
});

// A failed load leaves no rows, just as a shop without campaigns does. The list has to tell the
// two apart and show the failure.
test('campaigns that can’t be loaded are not taken for none', async () => {
  backEnd({ 'GET campaign': noConnection });
  await openTab(false);
  await wait(1500);
  expect([screen.getByText('Your campaigns could not be loaded'), screen.queryByText('There are no campaigns at the moment')]).toEqual([
    expect.anything(),
    null,
  ]);
});
