import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Image } from 'expo-image';
import { OverlayHost } from '@/components/overlays/Overlay';
import { pickPhotos } from '@/platform/photos';
import type { PickedImage } from '@/services/images/types';
import { AttachmentReceipt } from './AttachmentReceipt';

jest.mock('@/platform/photos');
const photo = { path: 'file:///new.jpg', data: 'QQ==', mime: 'image/jpeg', size: 1, width: 1, height: 1 };
const press = (name: string) => act(async () => { fireEvent.press(screen.getByRole('button', { name })); });

/** Keeps what was picked, as the forms do. */
function Form({ onSelectResult }: { onSelectResult: (image: PickedImage) => void }) {
  const [image, setImage] = useState<PickedImage>();
  return (
    <OverlayHost>
      <AttachmentReceipt
        multiple={false}
        imageUrl={image}
        onSelectResult={(result) => {
          onSelectResult(result);
          setImage(result);
        }}
      />
    </OverlayHost>
  );
}

test('the first tap picks; then the box opens the picture and the sign on it picks again', async () => {
  jest.mocked(pickPhotos).mockResolvedValueOnce([]).mockResolvedValue([photo]);
  const onSelectResult = jest.fn();
  render(<Form onSelectResult={onSelectResult} />);
  await press('Add image');
  expect(onSelectResult).not.toHaveBeenCalled();
  screen.unmount();

  render(<Form onSelectResult={onSelectResult} />);
  await press('Add image');
  expect(onSelectResult).toHaveBeenCalledWith(expect.objectContaining({ uri: 'file:///new.jpg', base64: 'QQ==' }));
  expect(screen.queryByRole('button', { name: 'Change image' })).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  expect(screen.getByRole('button', { name: 'Change image' })).toBeTruthy();
  await press('View image');
  expect(screen.getByRole('img', { name: 'Image' })).toBeTruthy();
});
