/*
 * Covers the page of a sent campaign, its report, and the dialogs for deleting and resending. The
 * page is opened by its route, while the dialogs are rendered directly with a mocked close. One
 * SMS campaign with three different outcomes serves as the record throughout.
 */
import { updateStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, noConnection, open, outside, press, said, screen, sent, show, status, type, wait, where } from '@/testing';
import type { MessagingCampaign } from '../../types';
import { DeleteCampaign, ResendCampaign } from './CampaignQuestions';

/**
 * An SMS that nevertheless has a banner and markup, and one recipient without a name.
 */
const sale: MessagingCampaign = {
  id: 7,
  name: 'payday sale',
  type: 'sms',
  status: 'completed',
  content: '<b>50%</b>',
  banner: 'https://files.example/b.png',
  created_at: '2024-12-01 09:05:00',
  recipients: ['0803', '0805', '0807'],
  entries: [
    { customer_name: 'Ada', recipient: '0803', status: 'success' },
    { customer_name: null, recipient: '0805', status: 'failed' },
    { customer_name: 'Chi', recipient: '0807', status: 'donotdisturb' },
  ],
};

test('what became of a campaign is told for each recipient', async () => {
  backEnd({ 'GET campaign/7': { campaign: sale } });
  // The id is text here and a number in the next test; both have to lead to campaign/7.
  await open('CAMPAIGN_DETAILS', { id: '7' });
  // Each getByText throws when its text is missing, so the length merely gathers the three checks.
  // The time 09:05 is shown without leading zeros, as 9:5.
  expect([screen.getByText('1/12/2024 at 9:5'), screen.getByText('Sent'), screen.getByText('SMS')]).toHaveLength(3);
  // The record has a banner, but an SMS must not show it.
  expect(screen.queryByRole('button', { name: 'View image' })).toBeNull();
  await press('View Report');
  expect([screen.getByText('Recipients(3)'), screen.getByText('Campaign Status: All (3)')]).toHaveLength(2);
  await press('Select Campaign Status');
  await press('Failed');
  // Failed takes in both 'failed' and 'donotdisturb', hence two of the three.
  expect([screen.getByText('Campaign Status: Failed (2)'), screen.queryByText('Ada')]).toEqual([expect.anything(), null]);
  // Ada was reached, so the search finds nobody among the failed.
  await type('Search recipients/customers', 'ada');
  expect(screen.getByText('No records found')).toBeTruthy();
});

test.each([
  ['is gone', status(404), 'Campaign no longer exists'],
  ['can’t be loaded', noConnection, 'An error occured while fetching campaign'],
])('a campaign that %s closes its screen', async (_, answer, text) => {
  backEnd({ 'GET campaign/7': answer });
  await open('CAMPAIGN_DETAILS', { id: 7 });
  await wait(1500);
  // Either way the merchant ends on the home tab with exactly one message.
  expect([where(), said()]).toEqual([['HOME_TAB'], [text]]);
});

test('a campaign is deleted, or sent again to those whom it did not reach', async () => {
  backEnd({ 'POST campaign/7/retry': {}, 'DELETE campaign/7': status(204), 'GET campaign': { campaigns: [] } });
  // Both kinds of credits add up to the 70 that the dialog has to show.
  dispatch(updateStoreInfo({ message_credits: 50, purchased_messaging_credits: 20 }));
  const close = jest.fn();
  await show(<ResendCampaign campaign={sale} isVisible close={close} />);
  // Only the recipient marked 'failed' is counted, so the cost is 1 × 4 credits.
  expect(screen.getByText("You're about to resend this campaign to 1 customers and this will cost 4 messaging credits.\n\nAvailable credits: 70")).toBeTruthy();
  await press('Purchase messaging credits');
  expect(outside.calls).toContainEqual(expect.objectContaining({ call: 'sendMessage', args: ['Hello Zavlo, I need more messaging credits for my store.'] }));
  await press('Yes, resend campaign');
  // Takes the place of the first dialog, which stayed visible because the mocked close changes
  // nothing.
  await show(<DeleteCampaign campaign={sale} isVisible close={close} />);
  await press('Yes, Delete');
  expect(sent()).toEqual([['POST campaign/7/retry', {}], ['DELETE campaign/7']]);
  expect(said()).toEqual(['Success / Campaign retry queued', 'Success / Campaign deleted successfully']);
  // Once for the way to the chat and once for the resend; the deletion adds no call.
  expect(close).toHaveBeenCalledTimes(2);
});
