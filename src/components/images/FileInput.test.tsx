import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Formik, type FormikProps } from 'formik';
import { createRef } from 'react';
import { Text } from 'react-native';
import { pickPhotos } from '@/platform/photos';
import { toasts } from '@/services/feedback';
import { FileInput } from './FileInput';

jest.mock('@/platform/photos');
const pick = jest.mocked(pickPhotos);
const picked = { path: 'file:///new.jpg', data: 'QQ==', mime: 'image/jpeg', size: 1, width: 1, height: 1 };

function draw(logo: object | undefined, disabled = false) {
  const form = createRef<FormikProps<{ logo?: object }>>();
  render(
    <Formik innerRef={form} initialValues={{ logo }} onSubmit={() => {}}>
      <FileInput name="logo" disabled={disabled} launchButton={<Text>Choose</Text>} />
    </Formik>,
  );
  return form;
}
const press = (name: string) => act(async () => { fireEvent.press(screen.getByRole('button', { name })); });

beforeEach(() => { pick.mockReset(); });

test('a picked photo becomes the value with its content, and its picture shows', async () => {
  pick.mockResolvedValue([picked]);
  const form = draw(undefined);
  await press('Add image');
  expect(pick).toHaveBeenCalledWith({ cropping: true, freeStyleCropEnabled: true, quality: 0.8 });
  expect(form.current?.values.logo).toMatchObject({ uri: 'file:///new.jpg', base64: 'QQ==' });
  expect(form.current?.touched).toEqual({ logo: true });
  expect(screen.getByRole('button', { name: 'Change image' })).toBeTruthy();
});

test.each([
  ['backed out', () => pick.mockRejectedValue({ code: 'E_PICKER_CANCELLED' })],
  ['no picker', () => pick.mockResolvedValue(undefined)],
])('%s: all stays as it was', async (_, arrange) => {
  arrange();
  const form = draw({ uri: 'https://files.example/old.jpg' });
  await press('Change image');
  expect(form.current?.values.logo).toEqual({ uri: 'https://files.example/old.jpg' });
  expect(form.current?.touched).toEqual({});
});

test('a picture on show only says that it opens; a disabled field does nothing', async () => {
  draw({ uri: 'https://files.example/old.jpg' });
  await press('View image');
  expect(toasts.items().at(-1)?.content).toBe('Opening image...');
  screen.unmount();
  draw({ uri: '' }, true);
  await press('Add image');
  expect(pick).not.toHaveBeenCalled();
});
