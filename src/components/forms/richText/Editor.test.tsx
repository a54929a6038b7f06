/*
 * Runs the rich text editor inside a Formik form with the web view mocked, so that the tests play
 * the part of the page. `open` renders it and reports the page as ready, `say` delivers further
 * messages from the page, and whatever the editor sends back is collected in `mockSent`, where
 * `last` finds the newest of a type. `say` needs a mounted web view, so `open` has to come first.
 * The tests at the end check link addresses and the bundled HTML cleaner without rendering
 * anything.
 */
import { readFileSync } from 'node:fs';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { OverlayHost } from '@/components/overlays/Overlay';
import { Text } from '@/components/text/Text';
import * as photos from '@/platform/photos';
import { RichTextEditor } from '../RichTextEditor';
import { linkAddress } from './linkAddress';
import type { FromPage, ToPage } from './messages';
import { purifySource } from './purifySource';

jest.mock('@/platform/photos');
const library = jest.mocked(photos);

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockSent: ToPage[] = [];
beforeEach(() => {
  // Without this, `last` could find a message of an earlier test, and the check that no command
  // was run would fail.
  mockSent.length = 0;
});
jest.mock('react-native-webview', () => {
  // Required in here because the factory can't use the file's own imports.
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView: ({ ref, ...props }: { ref: never }) => {
      // Takes the place of the real `postMessage`: the JSON text is parsed again, so the tests can
      // compare whole messages.
      useImperativeHandle(ref, () => ({
        postMessage: (text: string) => {
          mockSent.push(JSON.parse(text) as ToPage);
        },
      }));
      return <View {...props} />;
    },
  };
});
const say = (message: FromPage) =>
  fireEvent(screen.UNSAFE_getByType(WebView), 'message', { nativeEvent: { data: JSON.stringify(message), url: 'about:blank' } });
const last = (type: ToPage['type']) => mockSent.findLast((message) => message.type === type);

async function open() {
  const seen: string[] = [];
  render(
    <OverlayHost>
      <Formik initialValues={{ details: '<p>Stored</p>' }} onSubmit={() => {}}>
        {({ values }) => (
          <>
            <RichTextEditor
              name="details"
              textInputProps={{
                value: '<p>Start</p>',
                placeholder: 'Details',
                onChange: (html) => {
                  // Joins the new HTML with the form's value as last rendered, which shows that
                  // the form had not yet rendered the change when the screen was told.
                  seen.push(`${html} over ${values.details}`);
                },
              }}
            />
            <Text>{`holds ${values.details}`}</Text>
          </>
        )}
      </Formik>
    </OverlayHost>,
  );
  await screen.findByRole('button', { name: 'Bold' });
  // Nothing is sent to the page before this: the first "ready" makes the editing view send its
  // settings and the HTML to start with.
  say({ type: 'ready' });
  return seen;
}

test('starts with the HTML it is given, not with the value of the form, and writes each change there after telling the screen', async () => {
  const seen = await open();
  expect(last('start')).toEqual({ type: 'start', html: '<p>Start</p>' });
  say({ type: 'change', html: '<p>Start!</p>' });
  expect(await screen.findByText('holds <p>Start!</p>')).toBeTruthy();
  expect(seen).toEqual(['<p>Start!</p> over <p>Stored</p>']);
  // The system may throw the page away and reload it.
  say({ type: 'ready' });
  // The second "ready" starts the page again, now with the HTML of the last change and not with
  // the initial one.
  expect(last('start')).toEqual({ type: 'start', html: '<p>Start!</p>' });
});

test('a picked picture goes into the text with its data; backing out changes nothing', async () => {
  await open();
  // The rejection ends in the `catch` of `pickPicture`, so the press sends no command.
  library.pickPhotos.mockRejectedValueOnce(new Error('cancelled'));
  fireEvent.press(screen.getByRole('button', { name: 'Insert picture' }));
  await waitFor(() => expect(library.pickPhotos).toHaveBeenCalledTimes(1));
  expect(last('run')).toBeUndefined();
  library.pickPhotos.mockResolvedValueOnce([{ path: 'file:///a.jpg', data: 'QUJD', mime: 'image/jpeg', size: 3, width: 200, height: 200 }]);
  fireEvent.press(screen.getByRole('button', { name: 'Insert picture' }));
  await waitFor(() => expect(last('run')).toEqual({ type: 'run', command: 'insertImage', value: 'data:image/jpeg;base64,QUJD' }));
  expect(library.pickPhotos).toHaveBeenLastCalledWith(expect.objectContaining({ width: 200, height: 200, cropping: true }));
});

test('a link that was pressed opens outside the app, unless it would run something', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  // Only the https address may reach `Linking`; the other two have to be dropped on the way there.
  for (const address of ['https://example.com/care', 'javascript:alert(1)', 'intent://pay']) say({ type: 'link', address });
  expect(opened.mock.calls).toEqual([['https://example.com/care']]);
});

// A bare host gets https, a mail address gets mailto, and spaces around the text are cut off.
// Undefined means that the text is no usable link.
test.each([
  ['example.com', 'https://example.com'],
  [' https://example.com/a?b=c ', 'https://example.com/a?b=c'],
  ['ada@example.com', 'mailto:ada@example.com'],
  ['tel:+2348012345678', 'tel:+2348012345678'],
  ['javascript:alert(1)', undefined],
  ['two words', undefined],
  ['', undefined],
])('the link "%s" leads to %s', (typed, address) => expect(linkAddress(typed)).toBe(address));

// Compares the whole text, so updating the package fails here until `purifySource` matches the new
// build.
test('the page cleans HTML with the installed version', () => {
  expect(purifySource).toBe(readFileSync(require.resolve('dompurify/dist/purify.min.js'), 'utf8'));
});
