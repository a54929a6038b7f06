import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';
import { said } from '@/testing';
import { copyToClipboard, shareText } from './sharing';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
const clipboard = jest.mocked(setStringAsync);

test('copying says so only when it worked', async () => {
  clipboard.mockResolvedValueOnce(true);
  await copyToClipboard('https://ada.shop.example', 'Store link copied successfully');
  clipboard.mockRejectedValueOnce(new Error('No permission'));
  await copyToClipboard('https://ada.shop.example', 'Store link copied successfully');
  expect(said()).toEqual(['Store link copied successfully', 'Could not copy. Please try again']);
});

test('a share sheet that fails is told, one that is dismissed is not', async () => {
  const sheet = jest.spyOn(Share, 'share');
  sheet.mockResolvedValueOnce({ action: Share.dismissedAction });
  await shareText('Order 12');
  sheet.mockRejectedValueOnce(new Error('No app to share with'));
  await shareText('Order 12');
  expect(said()).toEqual(['No app to share with']);
});
