/*
 * Drives the screen against a scripted back end and checks what is sent, said and shown. `looks`
 * answers a plain load, and tests replace the calls they are about. Answers wrapped in `inTurn`
 * are used up one per request, so their order mirrors the requests: opening reads the layout once,
 * and a save reads it again before sending. `later` holds an answer back until the test gives it.
 */
import { setStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  choosePhotos,
  dispatch,
  field,
  flip,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  press,
  pressBackButton,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';

/**
 * What the first save of a website without a layout sends as its colour.
 */
const green = { R: 0, G: 148, B: 68 };
/**
 * A colour arrives as JSON text, and its channels may be numbers or text.
 */
const colors = [
  { id: 1, color: '{"R":200,"G":10,"B":0}' },
  { id: 2, color: '{"R":0,"G":"148","B":68}' },
];
/**
 * `theme_color` matches the second colour, though other channels are text here than there. `other`
 * is no part of the website and must not turn up in a save.
 */
const layout = {
  theme_color: { red: '0', green: 148, blue: 68 },
  hero_banner: { banner_image: 'https://files/old.jpg', banner_title: 'Welcome' },
  newsletter: { status: false, heading: 'News' },
  about_us: { status: true, message: 'We sew' },
  other: 'kept elsewhere',
};
/**
 * A colour list, a layout and a customised shop: enough for the form to appear.
 */
const looks = {
  'GET customize/colors': { status: true, colors },
  'GET customize/layout': { status: true, layout },
  'GET settings/store': { store: { id: 7, meta: { has_customized: true } } },
};
const save = 'POST customize/save';
/**
 * Takes the last save, whatever was sent after it. It throws if nothing has been saved.
 */
const saved = () => (sent().findLast(([call]) => call === save)![1] as { config: object }).config;
const failed = 'Updating store information failed. Please try again';

// The shop counts as customised, so a missing layout is a failed load and not a new website.
beforeEach(() => {
  dispatch(setStoreInfo({ id: 7, meta: { has_customized: true } }));
});

test('what is typed, chosen and switched is saved as one, with exactly its nine parts', async () => {
  const answer = later();
  backEnd({ ...looks, [save]: inTurn(status(403), answer, { success: true }) });
  await open('CUSTOMIZATION');
  await press(/^Newsletter/);
  await type('Heading', 'Weekly');
  // This button belongs to the open sheet: it closes it and sends nothing.
  await press('Save');
  await flip(/^Newsletter/, true);
  await press(/^Products Listing/);
  await press('Random Order');
  await press('Save');
  await press(/^Store theme colour/);
  await press('Colour 1');
  await press('Apply');
  await press('Save');
  expect(said()).toEqual(['You do not have enough permission required to customize your store']);
  await pressTwice('Save');
  // Parts that the layout lacks are sent as empty objects. `toEqual` passes over keys that are
  // undefined.
  const expected = {
    theme_color: { red: 200, green: 10, blue: 0 },
    hero_banner: layout.hero_banner,
    newsletter: { status: true, heading: 'Weekly' },
    custom_message: {},
    about_us: layout.about_us,
    return_policy: {},
    social_links: {},
    product_listing: 'random_order',
  };
  // Two saves in all: the refused one, and a single one for the double press.
  expect([sent().length, saved()]).toEqual([2, expected]);
  expect(screen.getByRole('button', { name: /^Banner/ })).toBeDisabled();
  // The answer differs from what was sent, and the form must take over the answer's text.
  answer.give({ success: true, layout: { ...expected, about_us: { status: true, message: 'We sew and sell' } } });
  await wait();
  expect([said().at(-1), asked().at(-1)]).toEqual(['Store customization updated successfully', 'settings/store']);
  await press(/^About us/);
  expect(field('Content')).toHaveProp('value', 'We sew and sell');
  await press('Save');
  // The answer has become the saved state, so leaving asks no question.
  await pressBackButton();
  expect(stack()).toEqual(['HOME_TAB']);
});

test('a new banner goes up before the rest, with what others have saved meanwhile; without its address nothing is saved', async () => {
  const upload = 'POST customize/uploadbanner';
  // Without a stored picture the page offers "Add banner".
  const bare = { ...layout, hero_banner: { banner_title: 'Welcome' } };
  const theirs = { ...bare, about_us: { status: true, message: 'We sew and sell' } };
  // The layout is read four times: on opening, before the first save, before the second, and once
  // more after the second upload, when somebody else's text has come in.
  backEnd({
    ...looks,
    'GET customize/layout': inTurn(...[bare, bare, bare, theirs].map((kept) => ({ layout: kept }))),
    [save]: { success: true, layout },
    [upload]: inTurn({ success: true }, { success: true, image_url: 'https://files/new.jpg' }),
  });
  await open('CUSTOMIZATION');
  choosePhotos('shop.png');
  await press('Add banner');
  await press('Save');
  // The first upload succeeds but gives no address. That counts as a failed save, so the upload is
  // the only thing sent.
  expect([said(), sent().map(([call]) => call)]).toEqual([[failed], [upload]]);
  await press('Save');
  expect(sent()[1]).toEqual([upload, { banner_image: '{"name":"banner_image.png","data":"data of shop.png"}', type: 'create' }]);
  // The new address joins the old title. Green is sent as the text '148', so the channels come
  // from the colour list and not from the layout, where it is a number.
  expect(saved()).toMatchObject({
    hero_banner: { banner_image: 'https://files/new.jpg', banner_title: 'Welcome' },
    theme_color: { red: 0, green: '148', blue: 68 },
    about_us: theirs.about_us,
  });
});

test('left while it is saved and opened again, the screen shows what was saved', async () => {
  const answer = later();
  const changed = { ...layout, about_us: { status: false, message: 'We sew' } };
  // The three layouts are for the first opening, the check before the save, and the second
  // opening.
  backEnd({ ...looks, 'GET customize/layout': inTurn({ layout }, { layout }, { layout: changed }), [save]: answer });
  await open('CUSTOMIZATION');
  await flip('About us section', false);
  await press('Save');
  await pressBackButton();
  await press('Leave');
  await open('CUSTOMIZATION');
  // The second load waits behind the save that is still under way, so there is no form yet.
  expect(screen.queryByText('Save')).toBeNull();
  answer.give({ success: true, layout: changed });
  await wait();
  expect(screen.getByRole('switch', { name: 'About us section' })).not.toBeChecked();
});

test('a save that broke is told of once, loads the shop again and loses no change without a question', async () => {
  backEnd({ ...looks, [save]: inTurn(status(500), noConnection) });
  await open('CUSTOMIZATION');
  await flip('Return Policy', true);
  await press('Save');
  // The list has exactly one entry: the form adds no message of its own to the general one.
  expect([said(), asked().at(-1)]).toEqual([[expect.stringMatching(/^Oops/)], 'settings/store']);
  await press('Save');
  expect(said().at(-1)).toBe(failed);
  // The flipped switch is still unsaved after both failures, so going back asks first.
  await pressBackButton();
  expect([said().at(-1), where()[0]]).toEqual([expect.stringMatching(/^Discard Changes/), 'CUSTOMIZATION']);
});

// Each case holds its name, the answers it replaces and the exact messages expected. One expects
// none, as only the page itself then shows the failure.
test.each<[string, object, string[]]>([
  ['the colours are refused', { 'GET customize/colors': { status: 403 } }, ['An error occurred / Could not connect to server']],
  ['the colours can’t be asked for', { 'GET customize/colors': status(404) }, ['An error occurred / Please try again']],
  ['the colours break', { 'GET customize/colors': status(500) }, []],
  ['the layout breaks', { 'GET customize/layout': status(500) }, ['Something went wrong']],
  ['a customised website has none', { 'GET customize/layout': { status: true } }, [expect.stringMatching(/^Oops, a 'Zav' on the road/)]],
  ['that of a customised website is empty', { 'GET customize/layout': { status: true, layout: {} } }, [expect.stringMatching(/^Oops, a 'Zav' on the road/)]],
  ['there are no colours', { 'GET customize/colors': { status: true } }, [expect.stringMatching(/^Oops, a 'Zav' on the road/)]],
  ['a colour can’t be read', { 'GET customize/colors': { colors: [{ id: 1, color: 'red' }] } }, [expect.stringMatching(/^Oops, a 'Zav' on the road/)]],
])('%s: nothing can be saved, but tried again', async (_, answers, words) => {
  backEnd({ ...looks, ...answers });
  await open('CUSTOMIZATION');
  expect([said(), screen.queryByText('Save')]).toEqual([words, null]);
  backEnd(looks);
  // Some failures are told in a dialog, which has to be closed before the page can be pressed.
  if (screen.queryByText('OK')) await press('OK');
  await press('Try again');
  expect(screen.getByText('Save')).toBeTruthy();
});

test('a shop that is not known yet may have a website: without its layout nothing can be saved', async () => {
  // An empty shop record doesn't count as a new website, so the missing layout stays a failure.
  dispatch(setStoreInfo({}));
  backEnd({ ...looks, 'GET customize/layout': { status: true } });
  await open('CUSTOMIZATION');
  expect(screen.queryByText('Save')).toBeNull();
});

test('left while it loads, the screen says nothing', async () => {
  // This answer is never given: the screen is left while the request is still open.
  backEnd({ ...looks, 'GET customize/layout': later() });
  await open('CUSTOMIZATION');
  await pressBackButton();
  expect([stack(), said()]).toEqual([['HOME_TAB'], []]);
});

test('back from the launch leads to the tabs, not to the steps before it', async () => {
  backEnd(looks);
  await openBlank('STORE_SETUP');
  await open('CUSTOMIZATION', { launch_website_task: true });
  await pressBackButton();
  // STORE_SETUP is gone from the stack as well, which a plain step back would have left there.
  expect(stack()).toEqual(['HOME_TAB']);
});

test('what is typed into a part that came empty is saved, and again with the next save', async () => {
  // Empty parts may come as a list or as null, and both must be usable as objects.
  const bare = { ...layout, newsletter: [], about_us: null, product_listing: null };
  const typed = { ...bare, newsletter: { heading: 'Weekly', subheading: 'All that is new' } };
  // The answer to the save names the return policy alone. The newsletter must then stay as it was
  // sent, or the next save would lose it.
  backEnd({
    ...looks,
    'GET customize/layout': inTurn(...[bare, bare, typed, typed].map((kept) => ({ layout: kept }))),
    [save]: { success: true, layout: { return_policy: { status: false } } },
  });
  await open('CUSTOMIZATION');
  await press(/^Newsletter/);
  await type('Heading', 'Weekly');
  await type('Content', 'All that is new');
  await press('Save');
  await press('Save');
  await flip('Return Policy', true);
  await press('Save');
  // Going through JSON shows what really travels: texts set on a list instead of an object would
  // vanish here.
  expect(JSON.parse(JSON.stringify(saved()))).toMatchObject({
    newsletter: { heading: 'Weekly', subheading: 'All that is new' },
    about_us: {},
    product_listing: 'new_products',
  });
});

test('the first save of a new website launches it', async () => {
  // A known shop with nothing in `meta` counts as new, so it may open without a layout.
  dispatch(setStoreInfo({ id: 7, meta: {} }));
  backEnd({ ...looks, 'GET customize/layout': { status: true }, [save]: { success: true } });
  await open('CUSTOMIZATION', { launch_website_task: true });
  await press('Save');
  expect(saved()).toMatchObject({ theme_color: { red: green.R, green: green.G, blue: green.B }, product_listing: 'new_products' });
  // The success screen takes the place of this one, and no message is shown.
  expect([stack(), said()]).toEqual([['HOME_TAB', 'CUSTOMIZATION_SUCCESS'], []]);
});

test('a save changes nothing but what was changed here: what others have written since stays, and so does all when that can’t be known', async () => {
  const theirs = { ...layout, about_us: { status: true, message: 'We sew and sell' }, newsletter: { status: false, heading: 'Weekly' } };
  // The second answer fails the check before the first save, so nothing is sent. The next try
  // reads what others have written.
  backEnd({ ...looks, 'GET customize/layout': inTurn({ layout }, noConnection, { layout: theirs }), [save]: { success: true, layout: theirs } });
  await open('CUSTOMIZATION');
  await flip(/^Newsletter/, true);
  await press('Save');
  expect([sent(), said().at(-1)]).toEqual([[], expect.stringMatching(/^Your website could not be saved/)]);
  await press('Save');
  // Merging goes by single values: the newsletter's status is from here, its heading from the
  // others.
  expect(saved()).toMatchObject({ about_us: theirs.about_us, newsletter: { status: true, heading: 'Weekly' }, hero_banner: layout.hero_banner });
});

test('a shop that is online has a website, whatever its record leaves out', async () => {
  // `online` alone is enough here: there is no `meta` to tell that the website was customised.
  dispatch(setStoreInfo({ id: 7, online: 1 }));
  backEnd({ ...looks, 'GET customize/layout': { status: true } });
  await open('CUSTOMIZATION');
  expect(screen.queryByText('Save')).toBeNull();
});
