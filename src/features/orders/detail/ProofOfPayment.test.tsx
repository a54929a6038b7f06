import { ActivityIndicator } from 'react-native';
import { download, type LocalFile } from '@/platform/files';
import { press, said, screen, show, wait } from '@/testing';
import { ProofOfPayment } from './ProofOfPayment';

jest.mock('@/platform/files');

test('a proof of payment is seen to be on its way to the album', async () => {
  jest.mocked(download).mockReturnValue(
    new Promise<LocalFile>((resolve) => {
      setTimeout(resolve, 3000, { uri: 'file:///proof.jpg', name: 'payment_proof.jpg' });
    }),
  );
  const spinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;
  await show(<ProofOfPayment url="https://files.example/7.jpg" />);
  await press('Download');
  expect([spinners(), said()]).toEqual([1, []]);
  await wait(4000);
  expect([spinners(), said()]).toEqual([0, ['Downloaded successfully']]);
});
