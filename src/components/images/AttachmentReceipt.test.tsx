/*
 * Walks the picture box through one form's life: a pick that yields nothing, a pick that yields a
 * photo, the loading of the picture, then viewing it. Each step starts from what the one before
 * left, so their order matters.
 */
import { useState } from 'react';
import { Image } from 'expo-image';
import type { PickedImage } from '@/services/images/types';
import { choosePhotos, press, run, fireEvent, screen, show } from '@/testing';
import { AttachmentReceipt } from './AttachmentReceipt';

/** Keeps what was picked, as the forms do. */
function Form({ onSelectResult }: { onSelectResult: (image: PickedImage) => void }) {
  const [image, setImage] = useState<PickedImage>();
  return (
    <AttachmentReceipt
      multiple={false}
      imageUrl={image}
      onSelectResult={(result) => {
        onSelectResult(result);
        // The box opens the viewer only for a picture that comes in as `imageUrl`. Without this
        // line a tap on it would pick again.
        setImage(result);
      }}
    />
  );
}

test('the first tap picks; then the box opens the picture and the icon on it picks again', async () => {
  const onSelectResult = jest.fn();
  await show(<Form onSelectResult={onSelectResult} />);
  await press('Add image');
  expect(onSelectResult).not.toHaveBeenCalled();

  choosePhotos('file:///new.jpg');
  await press('Add image');
  expect(onSelectResult).toHaveBeenCalledWith(expect.objectContaining({ uri: 'file:///new.jpg', base64: 'data of file:///new.jpg' }));
  // Until the picture has settled, a spinner stands where the button would be.
  expect(screen.queryByRole('button', { name: 'Change image' })).toBeNull();
  // Nothing really loads in a test, so the event is fired by hand.
  await run(() => fireEvent(screen.UNSAFE_getByType(Image), 'load'));
  expect(screen.getByRole('button', { name: 'Change image' })).toBeTruthy();
  await press('View image');
  expect(screen.getByRole('img', { name: 'Image' })).toBeTruthy();
});
