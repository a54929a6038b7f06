/*
 * Checks message rows from the outside: what they show, what their buttons do and where presses
 * lead. The draw helper puts a message into a chat between customer '501' and shop '900', and
 * tables of cases run through the kinds of message. Later tests cover the age of a story, links to
 * the shop's goods and copying.
 */
import { updateOrders } from '@/features/orders/public';
import { addProduct } from '@/features/products/public';
import * as browser from '@/platform/browser';
import { updateStoreInfo } from '@/state/settings/actions';
import { dispatch, fireEvent, press, screen, show, used, wait, where } from '@/testing';
import type { InstagramMessage } from '../../types';
import { ChatContext } from '../context';
import { MessageRow } from './MessageRow';

/**
 * Shared by the tests below, so an assertion about a call has to allow for earlier ones.
 */
const openImage = jest.fn();
const openMediaHelp = jest.fn();
/**
 * Counts back from now, as the age of a story is measured against the current time: 3,600,000 ms
 * make an hour.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
/**
 * The given fields are spread last and override the defaults. Without a sender of its own the
 * message is the customer's.
 */
const draw = (message: Partial<InstagramMessage>) =>
  show(
    <ChatContext value={{ name: 'Bola', igid: '900', openImage, openMediaHelp }}>
      <MessageRow message={{ message_id: 'm1', from: '501', created_time: '2024-03-05T14:07:00', ...message }} />
    </ChatContext>,
  );
const link = 'https://stories.example/1';

// The columns are the name of the case, the message, the texts it must show and the labels of its
// buttons in order.
test.each<[string, Partial<InstagramMessage>, string[], string[]]>([
  ['a text', { message: ' Hello ' }, ['Hello', '14:07'], []],
  ['a picture', { attachments: { data: [{ image_data: { url: 'x' } }] } }, ['14:07'], ['Open picture']],
  ['a film', { attachments: { data: [{ video_data: { url: 'x' } }] } }, ['14:07'], ['Play video']],
  ['a post', { shares: { data: [{ link: 'x' }] } }, ['14:07'], ['Open picture']],
  ['what only Instagram can show', { is_unsupported: true }, ['Media not supported.', '14:07'], ['Media help']],
  [
    'a mention in a story',
    { story_mention: true, story_is_img: true, story: { mention: { link } } },
    ['Mentioned you in their story', '14:07'],
    ['Open picture'],
  ],
  ['a mention in a story that is gone', { story_mention: true, story: { mention: {} } }, ['Mentioned you in their story'], []],
  ['the shop’s mention', { from: '900', story_mention: true, story: { mention: { link } } }, ['You mentioned Bola in your story'], []],
  [
    'an answer to a story',
    { story_reply: true, story_is_vid: true, message: 'Nice', story: { reply_to: { link } } },
    ['Replied to your story', 'Nice', '14:07'],
    ['Play video'],
  ],
  ['the shop’s answer', { from: '900', story_reply: true, message: 'Nice', story: { reply_to: { link } } }, ["You replied to Bola's story", 'Nice'], []],
  ['something unknown', { message: undefined, attachments: { data: [{}] } }, ['14:07'], []],
])('%s', async (_, message, texts, controls) => {
  await draw(message);
  // Fails if a text is missing and also if it appears twice, which would reveal a time drawn both
  // under a picture and in the bubble.
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  // Compares the whole list, so an extra button fails a case just as a missing one does.
  expect(screen.queryAllByRole('button').map(({ props }) => (props as { accessibilityLabel?: string }).accessibilityLabel)).toEqual(controls);
});

const [image, video] = [{ image_data: { url: 'bag.jpg' } }, { video_data: { url: 'bag.mp4' } }];
// Tells which of several possible addresses a kind of message uses. In the last case the reply's
// own attachment wins over the link of the story.
test.each<[string, Partial<InstagramMessage>, string]>([
  ['a picture', { attachments: { data: [image] } }, 'bag.jpg'],
  ['a picture that was sent from here', { from: '900', attachments: 'own.jpg' }, 'own.jpg'],
  ['a post', { shares: { data: [{ link: 'post.jpg' }] } }, 'post.jpg'],
  ['a mention in a story', { story_mention: true, story_is_img: true, story: { mention: { link } } }, link],
  ['an answer to a story', { story_reply: true, story_is_img: true, story: { reply_to: { link } } }, link],
  ['an answer with a picture of its own', { story_reply: true, story_is_img: true, attachments: { data: [image] }, story: { reply_to: { link } } }, 'bag.jpg'],
])('%s opens large', async (_, message, address) => {
  await draw(message);
  await press('Open picture');
  // Looks at the latest call, since the mock has been called by earlier cases too.
  expect(openImage).toHaveBeenLastCalledWith(address);
});

test('what can’t be shown is explained, and a film is played', async () => {
  await draw({ is_unsupported: true });
  await press('Media help');
  // Holds as long as no earlier test presses the help button; the table above just draws it.
  expect(openMediaHelp).toHaveBeenCalledTimes(1);
  await draw({ attachments: { data: [video] } });
  await press('Play video');
  expect(where()).toEqual(['MESSAGE_VIDEO_VIEWER', { uri: 'bag.mp4' }]);
});

test('the answer to a story of yesterday is grey', async () => {
  const colors = [];
  // One hour on either side of the limit of a day.
  for (const hours of [23, 25]) {
    await draw({ story_reply: true, message: 'Nice', created_time: hoursAgo(hours) });
    // Styles may be nested arrays in which later entries win, so they are flattened and the last
    // colour is taken.
    colors.push((screen.getByText('Replied to your story').props as { style: { color: string }[] }).style.flat(9).findLast(({ color }) => color)?.color);
  }
  // Two different values prove that the colour changed, without fixing which colours they are.
  expect(new Set(colors).size).toBe(2);
});

test('links open; those to the shop’s own goods and orders show them', async () => {
  // The store's address, product 7 and order 12 must be known, or the links below would be drawn
  // without cards.
  dispatch(
    updateStoreInfo({ id: 7, url: 'ada.example' }),
    addProduct({ id: 7, title: 'Bag', quantity: 1, price: 5000 }),
    updateOrders({ 12: { id: 12, order_page: 'https://ada.example/p/12', total: 5000, items: [{ id: 7, name: 'Bag', quantity: 1, price: 5000 }] } }),
  );
  // One link for each outcome: a product, an order and a foreign address without a scheme.
  await draw({ message: 'See https://ada.example/products/7 and https://ada.example/p/12 or www.else.example' });
  expect(screen.getByText('1 item in stock')).toBeTruthy();
  // Replaces the browser before the press, so nothing really opens and the completed address can
  // be read from the call.
  const openInApp = jest.spyOn(browser, 'openInApp').mockResolvedValue(true);
  fireEvent.press(screen.getByText('www.else.example'));
  expect(openInApp).toHaveBeenCalledWith('https://www.else.example');
  expect(screen.getByText('₦5,000.00 • 1 Item')).toBeTruthy();
  await press('Tap to View Order');
  expect(where()).toEqual(['ORDER_DETAILS', { id: 12 }]);
});

test('a text can be copied after a long press', async () => {
  await draw({ message: 'Hello' });
  fireEvent(screen.getByText('Hello'), 'longPress');
  await wait(500);
  await press('Copy text');
  // The copied text begins with a line break, which the bubble itself doesn't show.
  expect(used()).toEqual([['copy', '\nHello']]);
});
