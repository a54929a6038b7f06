/*
 * Works the favicon page through the whole customisation screen, with set answers from the back
 * end and a set choice of photo. Each test starts on the open favicon page of a website that has
 * none.
 */
import { outside } from '@/platform/outside/standIn';
import { backEnd, choosePhotos, inTurn, later, noConnection, open, press, pressBackButton, said, screen, sent, wait } from '@/testing';

const upload = 'POST customize/uploadasset';
const save = 'POST customize/save';
/**
 * What was reported about failed uploads: the second argument of each call that names this event.
 */
const told = () => outside.calls.filter(({ args: [event] }) => event === 'zavlo_image_upload_error').map(({ args }) => args[1]);

beforeEach(async () => {
  // The favicon has an address but is switched off, so the page has to open with the upload box.
  backEnd({
    'GET customize/colors': { colors: [] },
    'GET customize/layout': { layout: { favicon: { status: false, url: 'https://files/none.png' } } },
    'GET settings/store': { store: { id: 7 } },
    [save]: { success: true },
  });
  await open('CUSTOMIZATION');
  await press(/^Upload Favicon/);
});

test('a favicon goes up at once and is saved with the website', async () => {
  // Held back until `give` is called, so that the state during the upload can be looked at.
  const answer = later();
  backEnd({ [upload]: answer });
  choosePhotos('icon.png');
  await press('Upload Favicon');
  expect(screen.getByText('Uploading favicon...')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // The website's own button waits for it, too, and shows it.
  await pressBackButton();
  expect(screen.getByRole('button', { name: 'Save' })).toBeBusy();
  await press(/^Upload Favicon/);
  answer.give({ success: true, image_url: 'https://files/icon.png' });
  await wait();
  expect(screen.getByText('Preview Favicon')).toBeTruthy();
  await press('Save');
  // The first request is the upload, whose record is a JSON text inside the body; the second is
  // the save.
  expect(JSON.parse((sent()[0]![1] as { favicon: string }).favicon)).toEqual({ data: 'data of icon.png', name: expect.stringMatching(/^\d\d:\d\d:\d\d GMT/) });
  expect(screen.queryByText('Preview Favicon')).toBeNull();
  expect(sent()[1]).toMatchObject([save, { config: { favicon: { status: true, url: 'https://files/icon.png' } } }]);
});

test('a failed upload leaves the favicon as it was, and is told and counted', async () => {
  // The first answer claims success but brings no address, which counts as a failure just like the
  // lost connection after it.
  backEnd({ [upload]: inTurn({ success: true }, noConnection) });
  choosePhotos('icon.png');
  for (let time = 0; time < 2; time += 1) await press('Upload Favicon');
  expect([said(), told()]).toEqual([
    Array.from({ length: 2 }, () => 'Uploading image failed. Please try again'),
    [{ response: '{"success":true}' }, { error: '' }],
  ]);
  expect(screen.queryByText('Preview Favicon')).toBeNull();
});
