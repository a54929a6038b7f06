/*
 * Mounts the field in a real Formik form under the name `logo` and checks what a press leaves in
 * the form's values and touched flags. The launch button is there in each test, so picking goes by
 * 'Add image' or 'Change image', while 'View image' is the frame round it.
 */
import { Formik, type FormikProps } from 'formik';
import { createRef } from 'react';
import { Text } from 'react-native';
import { pickPhotos } from '@/platform/photos';
import { choosePhotos, press, said, screen, show } from '@/testing';
import { FileInput } from './FileInput';

async function draw(logo: object | undefined, disabled = false) {
  // Read `current` after the press, not before: it then gives the form's state at that moment.
  const form = createRef<FormikProps<{ logo?: object }>>();
  await show(
    <Formik innerRef={form} initialValues={{ logo }} onSubmit={() => {}}>
      <FileInput name="logo" disabled={disabled} launchButton={<Text>Choose</Text>} />
    </Formik>,
  );
  return form;
}

test('a picked photo becomes the value with its content, and its picture shows', async () => {
  choosePhotos('file:///new.jpg');
  const form = await draw(undefined);
  await press('Add image');
  // The field itself asks only for `freeStyleCropEnabled`; the other options are added on the way
  // to `pickPhotos`.
  expect(pickPhotos).toHaveBeenCalledWith({ cropping: true, freeStyleCropEnabled: true, quality: 0.8 });
  expect(form.current?.values.logo).toMatchObject({ uri: 'file:///new.jpg', base64: 'data of file:///new.jpg' });
  expect(form.current?.touched).toEqual({ logo: true });
  expect(screen.getByRole('button', { name: 'Change image' })).toBeTruthy();
});

// Both cases end without an image, and the field returns before it marks itself as touched or sets
// a value.
test.each([
  ['backed out', () => choosePhotos()],
  ['no picker', () => jest.mocked(pickPhotos).mockResolvedValue(undefined)],
])('%s: all stays as it was', async (_, arrange) => {
  arrange();
  const form = await draw({ uri: 'https://files.example/old.jpg' });
  await press('Change image');
  expect(form.current?.values.logo).toEqual({ uri: 'https://files.example/old.jpg' });
  expect(form.current?.touched).toEqual({});
});

test('a picture on show only says that it opens; a disabled field does nothing', async () => {
  await draw({ uri: 'https://files.example/old.jpg' });
  await press('View image');
  expect(said()).toEqual(['Opening image...']);
  // The field reads its address from the value only when it mounts, so the first form is taken off
  // before the second is drawn.
  await show(<></>);
  // An empty `uri` counts as no picture, hence 'Add image' below.
  await draw({ uri: '' }, true);
  await press('Add image');
  expect(pickPhotos).not.toHaveBeenCalled();
});
