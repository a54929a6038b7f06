/*
 * The editor's page runs here in a plain browser, without the app around it. The fixture serves
 * the page from memory, gives it the bridge it would find in a web view and records what it
 * reports, while Editor sends it messages in the app's place. Each test starts a text, acts on it
 * through messages, mouse or keyboard, and compares the resulting HTML or the recorded messages.
 * The page must have announced that it is ready before a test begins.
 */
import { expect, test as base, type Page } from '@playwright/test';
import { editorPage } from '../src/components/forms/richText/editorPage';
import type { FromPage, PageSettings, ToPage } from '../src/components/forms/richText/messages';

class Editor {
  /**
   * What the page has reported, oldest first. It is not emptied by start, so a test that starts
   * several texts sees the messages of them all.
   */
  readonly heard: FromPage[] = [];
  constructor(readonly page: Page) {}

  get text() {
    return this.page.locator('#content');
  }
  get html() {
    return this.text.evaluate((element) => element.innerHTML);
  }
  /**
   * The HTML of the newest report of a change, or undefined as long as none has come.
   */
  get lastChange() {
    return this.heard.findLast((message) => message.type === 'change')?.html;
  }

  /**
   * Messages travel as JSON text in a message event on the document, so the page has to parse them
   * itself.
   */
  send(message: ToPage) {
    return this.page.evaluate((data) => {
      document.dispatchEvent(new MessageEvent('message', { data }));
    }, JSON.stringify(message));
  }
  /**
   * Settings go ahead of the text, so it appears under the right rules. The given ones are spread
   * last and win: { disabled: true } replaces the default false and leaves the others as they are.
   */
  async start(html: string, settings: Partial<PageSettings> = {}) {
    await this.send({ type: 'settings', settings: { disabled: false, placeholder: 'Write here', scrollEnabled: true, style: {}, ...settings } });
    await this.send({ type: 'start', html });
  }
}

/** The editor's page, alone and in the place of a phone's web view. */
const test = base.extend<{ editor: Editor }>({
  editor: async ({ page }, run) => {
    const editor = new Editor(page);
    // The function and the bridge that calls it must exist before goto, because the page may
    // report "ready" while it is still loading.
    await page.exposeFunction('hear', (text: string) => {
      editor.heard.push(JSON.parse(text) as FromPage);
    });
    await page.addInitScript(() => {
      Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => (window as unknown as { hear: (text: string) => void }).hear(text) } });
    });
    // One address is answered with the editor's page and every other request is cut off, so no
    // test depends on the network and a picture in a text is bound to fail.
    await page.route('**/*', (route) =>
      route.request().url() === 'http://editor.test/' ? route.fulfill({ contentType: 'text/html', body: editorPage }) : route.abort(),
    );
    await page.goto('http://editor.test/');
    await expect.poll(() => editor.heard.some(({ type }) => type === 'ready')).toBe(true);
    await run(editor);
  },
});

test('stored HTML loses what could run and keeps all else as it was written', async ({ editor, page }) => {
  // Any script that ran would leave its mark in the page's title, which starts out empty; the
  // framed script tries the same on its parent.
  const run = "document.title='run'";
  const pictureFailed = page.waitForEvent('requestfailed');
  // A pair gives the stored HTML and what must be left of it. An entry with one string has to come
  // back unchanged, since shown then defaults to stored.
  const cases = [
    [`<p onclick="${run}">One</p>`, '<p>One</p>'],
    [`<script>${run}</script><b>Two</b>`, '<b>Two</b>'],
    [`<img src="http://editor.test/none.png" onerror="${run}">`, '<img src="http://editor.test/none.png">'],
    [`<a href="javascript:${run}">Three</a>`, '<a>Three</a>'],
    [`<iframe srcdoc="&lt;script&gt;parent.${run}&lt;/script&gt;"></iframe>`, '<iframe></iframe>'],
    ['<o:p data-x="1">Word</o:p><center bgcolor="red">Old</center>'],
    ['<table width="100%" align="left"><tbody><tr><td style="color: red;">Cell</td></tr></tbody></table>'],
    ['<iframe src="https://video.example.com/1" allowfullscreen=""></iframe>'],
    ['<a href="https://example.com" target="_blank" rel="noopener">Link</a><font color="#123456">Grey</font>'],
    ['<style>.a { color: red; }</style><p class="a">Styled</p>'],
  ] as const;
  for (const [stored, shown = stored] of cases) {
    await editor.start(stored);
    expect(await editor.html).toBe(shown);
  }
  // The onerror handler could run only once its picture has failed, so the title is not judged
  // before that.
  await pictureFailed;
  expect(await page.title()).toBe('');
});

test('what is typed, formatted and linked is reported as the whole HTML', async ({ editor, page }) => {
  await editor.start('<p>Adire</p>');
  await editor.text.click();
  await page.keyboard.press('End');
  await page.keyboard.type(' bag');
  await expect.poll(() => editor.lastChange).toBe('<p>Adire bag</p>');

  await page.keyboard.press('Shift+Home');
  // A button of the app takes the focus.
  await editor.text.blur();
  // The selection was made before the focus left, so the command has to act on the remembered one:
  // the whole line becomes bold.
  await editor.send({ type: 'run', command: 'bold' });
  await expect.poll(() => editor.lastChange).toBe('<p><b>Adire bag</b></p>');
  expect(editor.heard).toContainEqual({ type: 'active', commands: expect.arrayContaining(['bold']) as string[] });

  await editor.start('');
  // Nothing is selected, so the address itself becomes the text of the link. In the attribute &
  // turns into &amp; and the quotation mark into &quot;, while in the text the quotation mark
  // stays as it is.
  await editor.send({ type: 'run', command: 'createLink', value: 'https://example.com/?a=1&b="' });
  await expect.poll(() => editor.lastChange).toBe('<a href="https://example.com/?a=1&amp;b=&quot;">https://example.com/?a=1&amp;b="</a>');
  await editor.send({ type: 'run', command: 'selectAll' });
  await page.keyboard.press('Delete');
  // An emptied text is reported as an empty string, with no leftover tags that would make it look
  // filled.
  await expect.poll(() => editor.lastChange).toBe('');
});

test('a line that becomes a list, or none again, keeps the cursor', async ({ editor, page }) => {
  await editor.start('');
  await editor.text.click();
  await page.keyboard.type('Adire');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Ankara');
  await page.keyboard.press('ArrowLeft');
  // The cursor stands before the last "a" of "Ankara". The first turn makes the line a list and
  // types "x", giving "Ankarxa"; the second undoes the list and types "y", giving "Ankarxya". A
  // cursor that jumped would put a letter elsewhere.
  for (const letter of 'xy') {
    await editor.text.blur();
    await editor.send({ type: 'run', command: 'insertUnorderedList' });
    await page.keyboard.type(letter);
  }
  expect(await editor.text.innerText()).toBe('Adire\nAnkarxya');
});

test('a text only to read leads nowhere and takes no typing', async ({ editor, page }) => {
  // Both the link and the form point to another address on the same host, so following either
  // would show in the page's URL.
  await editor.start('<a href="http://editor.test/away">Away</a><form action="/away"><button>Send</button></form>', { disabled: true });
  await page.getByRole('link', { name: 'Away' }).click();
  await page.getByRole('button', { name: 'Send' }).click();
  await page.keyboard.type('x');
  expect(page.url()).toBe('http://editor.test/');
  expect(editor.lastChange).toBeUndefined();
});

test('a link in a text that is only read is told of, and none leads away', async ({ editor, page }) => {
  const html = '<a href="https://example.com/care">Care</a>';
  await editor.start(html);
  await editor.text.getByText('Care').click();
  await editor.start(html, { disabled: true });
  await editor.text.getByText('Care').click();
  // Both clicks are in the record, so a single message shows that the link was reported when the
  // text was read only, and not while it could be edited.
  await expect.poll(() => editor.heard.filter(({ type }) => type === 'link')).toEqual([{ type: 'link', address: 'https://example.com/care' }]);
  expect(page.url()).toBe('http://editor.test/');
});
