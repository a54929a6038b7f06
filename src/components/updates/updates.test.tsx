/*
 * Tests the way from a check for updates to the end of an install, with the outside services
 * replaced by `outside`. A test sets the answer to the check, draws the card or the offer, and
 * then plays the part of the update service by emitting statuses and progress. What the user would
 * see is read from the screen, and what the app asked of the services from the recorded calls.
 * Many steps depend on time, so the waits are part of what is tested.
 */
import { AppState } from 'react-native';
import type { DownloadProgress, SyncStatus, UpdatePackage } from '@/platform/outside/updates';
import { banners } from '@/services/feedback';
import { act, fireEvent, outside, press, run, said, screen, show, showHook, wait } from '@/testing';
import { OTAUpdateCard } from './OTAUpdateCard';
import { UpdateOffer } from './UpdateOffer';
import { useCheckForUpdate, useQuickCheckForUpdate } from './useCheckForUpdate';

/**
 * Written out and not imported, so that a change of the wording in the app shows up here.
 */
const FAILED = 'An unexpected error occurred while checking for updates. Please try again later';
/**
 * Emits a status as the update service would, then lets 350 ms pass before the test looks at the
 * screen.
 */
const tell = async (status: SyncStatus) => {
  await run(() => outside.emit('update.status', status));
  await wait(350);
};
const progress = (receivedBytes: number, totalBytes: number) =>
  act(() => outside.emit('update.progress', { receivedBytes, totalBytes } satisfies DownloadProgress));
/**
 * The arguments of each recorded call to one service, in order: "updates.sync" finds entries with
 * service "updates" and call "sync".
 */
const calls = (name: string) => outside.calls.filter(({ service, call }) => `${service}.${call}` === name).map(({ args }) => args);
const isBusy = () => screen.getByRole('button', { name: 'Update Now' }).props.accessibilityState?.disabled as boolean;

/**
 * Joins the hook to the card as a screen would, so the tests cover both together.
 */
function Home() {
  const { show, showModal, setShowModal, update, descriptionArray } = useCheckForUpdate();
  return <OTAUpdateCard show={show} showModal={showModal} setShowModal={setShowModal} update={update} descriptionArray={descriptionArray} />;
}
/**
 * Without an argument the check answers undefined, which stands for no update. The empty tree in
 * between makes `Home` mount anew when a test calls this twice.
 */
const open = async (found?: Partial<UpdatePackage>) => {
  outside.answer('updates.check', found && { description: '', isMandatory: false, ...found });
  await show(<></>);
  await show(<Home />);
};

/**
 * The second note has no description, which the page must bear.
 */
const news = { data: [{ title: 'new order form', description: 'It is faster' }, { title: 'Only a title' }] };
/**
 * A package carries its notes as JSON inside a text, so the tests have to write them that way.
 */
const written = (description: unknown) => JSON.stringify(description);

// Each row gives the package found and what should follow; whatever a row leaves out is expected
// not to happen. Only a mandatory update with readable news opens the page by itself, and only a
// silent mandatory one installs without a press.
test.each<[string, Partial<UpdatePackage> | undefined, { card?: boolean; opens?: boolean; installs?: boolean }]>([
  ['no update', undefined, {}],
  ['one without a description', { isMandatory: true }, { card: true }],
  ['one that is not written as agreed', { description: 'Bug fixes', isMandatory: true }, { card: true }],
  ['one that describes nothing', { description: 'null', isMandatory: true }, { card: true }],
  ['one with news', { description: written(news) }, { card: true }],
  ['one with news that must be installed', { description: written({ ...news, silent: null }), isMandatory: true }, { card: true, opens: true }],
  ['a silent one that must be installed', { description: written({ ...news, silent: true }), isMandatory: true }, { installs: true }],
  ['a silent one', { description: written({ ...news, silent: true }) }, {}],
])('the check finds %s', async (_, found, { card = false, opens = false, installs = false }) => {
  await open(found);
  // The page opens by itself after a delay: it must be absent after 9900 ms and, where expected,
  // present 600 ms later.
  await wait(9900);
  expect(screen.queryByText("What's New")).toBeNull();
  await wait(600);
  // The card lies behind the open page and may count as hidden, so hidden elements are searched as
  // well.
  const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
  expect([isShown('New App Update is Available'), isShown("What's New")]).toEqual([card, opens]);
  expect(calls('updates.sync')).toEqual(installs ? [[{ isImmediate: false }]] : []);
  // Every row expects exactly one event, as a check that finds nothing is counted too.
  expect(calls('appsFlyer.logEvent')).toEqual([['zavlo_ota_update_checked_on_more', undefined]]);
});

test('a check that fails is only counted', async () => {
  outside.fail('updates.check', new Error('offline'));
  await open();
  expect(calls('appsFlyer.logEvent')).toEqual([['zavlo_ota_update_check_failed_on_more', { error: '{"message":"offline"}' }]]);
  // The user didn't ask for this check, so its failure brings neither a message nor a card.
  expect([said(), screen.queryByText('New App Update is Available')]).toEqual([[], null]);
});

// The first check runs on mounting and fails; the second is made through the same mounted hook,
// which shows that the failure left it usable.
test('a quick check passes over a failure and can be made again', async () => {
  outside.fail('updates.check');
  const check = await showHook(useQuickCheckForUpdate);
  expect(check.current.updateExists).toBe(false);
  outside.reset();
  outside.answer('updates.check', { description: '', isMandatory: false });
  await run(check.current.checkForUpdate);
  expect(check.current.updateExists).toBe(true);
});

test('the card opens only where there is something to read', async () => {
  await open();
  // Valid JSON, but its data is no list, so the card appears and a press opens nothing.
  await open({ description: written({ data: 'none' }) });
  await press('New App Update is Available');
  expect(screen.queryByText("What's New")).toBeNull();
  await open({ description: written(news) });
  await press('New App Update is Available');
  expect(screen.getByText('New Order Form')).toBeTruthy();
  await press('Close');
  expect(screen.queryByText("What's New")).toBeNull();
});

describe('installing', () => {
  test('from the card shows how far it is, and a failure leads back', async () => {
    await open({ description: written(news), isMandatory: true });
    await press('New App Update is Available');
    // A mandatory update offers no way to close the page.
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    // Fired directly, so that the busy button can be seen before any status arrives.
    fireEvent.press(screen.getByRole('button', { name: 'Update Now' }));
    expect(isBusy()).toBe(true);
    await tell('downloading');
    expect(screen.getByText('0%')).toBeTruthy();
    // Two thirds are 66.67 percent, which must be rounded down.
    progress(2, 3);
    expect(screen.getByText('66%')).toBeTruthy();
    await tell('failure');
    expect(banners.items()).toMatchObject([{ message: FAILED, type: 'danger' }]);
    // The banner is there at once, but the progress page gives way only after the 2000 ms waited
    // for below.
    expect(screen.getByText('Updating Zavlo')).toBeTruthy();
    await wait(2000);
    expect(isBusy()).toBe(false);
  });

  test('ends with a notice when the app is left meanwhile, even for a moment', async () => {
    // Collects the listeners added from here on, so the test can call them with states of its own.
    const listening = jest.spyOn(AppState, 'addEventListener').mockClear();
    await open({ description: written(news) });
    await press('New App Update is Available');
    fireEvent.press(screen.getByRole('button', { name: 'Update Now' }));
    await tell('downloading');
    // "active" follows at once, which proves that coming back doesn't call off the notice.
    for (const state of ['background', 'active'] as const) for (const [, listener] of listening.mock.calls) listener(state);
    // Longer than the 2000 ms after which the notice is sent and the page closes.
    await wait(2500);
    expect(calls('push.notifyLater')).toEqual([['Update Installation Failed', expect.stringContaining('closed or minimized'), 1]]);
    expect(screen.queryByText('Updating Zavlo')).toBeNull();
  });

  test('from the offer comes back to it when it fails', async () => {
    const dismiss = jest.fn();
    await show(<UpdateOffer isVisible handleDismiss={dismiss} />);
    await wait(350);
    await press('Update Now');
    await tell('downloading');
    expect(screen.getByText('Updating Zavlo')).toBeTruthy();
    await tell('failure');
    // These statuses come when the offer is back on the screen; each adds its own message and
    // leaves the offer in place.
    await tell('upToDate');
    await tell('inProgress');
    expect(said()).toEqual([FAILED, 'Your app is already up to date!', 'A sync is already in progress.']);
    await press("I'll do this later");
    // The link has only opened the question so far; the dismissal must wait for "Okay".
    expect(dismiss).not.toHaveBeenCalled();
    await press('Okay');
    expect(dismiss).toHaveBeenCalledTimes(1);
  });
});
