/*
 * Tests the sheets, dialogs and menus by what a user can press and by the callbacks that follow.
 * Handlers made by `note` write to one shared list, so a single comparison checks which callbacks
 * ran, in which order and how often. Fake timers stand in for the animations, and `settle` has to
 * run wherever a test depends on a motion having ended. The height and menu position rules are
 * checked directly, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { Text } from '@/components/text/Text';
import { ActionMenu } from './ActionMenu';
import { BottomModal } from './BottomModal';
import { CenterModal } from './CenterModal';
import { CustomModal } from './CustomModal';
import { FilterModal } from './FilterModal';
import { menuPlace } from './menuPlace';
import { OptionListDialog } from './OptionListDialog';
import { OverlayHost } from './Overlay';
import type { SheetRef } from './Sheet';
import { sheetHeight } from './sheetHeight';

/**
 * Emptied in place before each test, because the handlers keep writing to this same array.
 */
const calls: string[] = [];
const note =
  (name: string) =>
  (...args: unknown[]) => {
    // The arguments follow the name, so `note('choose')` called with "Sales" records "choose
    // Sales".
    calls.push([name, ...args].join(' '));
  };
const draw = (element: ReactElement) => render(<OverlayHost>{element}</OverlayHost>);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** Until whatever moves has come to rest. */
const settle = () =>
  act(() => {
    // Inside `act`, so that state set at the end of a motion is rendered before the test goes on.
    jest.advanceTimersByTime(1000);
  });
const tapOutside = () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
/**
 * Waits first, because a sheet ignores a tap that comes while it is still opening.
 */
const pressOutside = () => {
  settle();
  tapOutside();
};
beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

// The last two columns are the share without and with the keyboard. The first row sets every
// competing option, to show that automatic height wins; the third has no `customHeight`, so it
// falls through to 0.75.
test.each([
  ['fits its content', { hasAutoHeight: true, dense: true, hasCustomHeight: true, customHeight: 0.8 }, undefined, undefined],
  ['takes the share it is given', { hasCustomHeight: true, customHeight: 0.8, dense: true }, 0.8, 0.8],
  ['is given no share after all', { hasCustomHeight: true, isStandardHeight: false }, 0.75, 0.75],
  ['is dense, also above the keyboard', { dense: true }, 0.55, 0.55],
  ['is a standard one', {}, 0.55, 1.15],
  ['is a high one', { isStandardHeight: false }, 0.75, 0.75],
])('height of a sheet that %s', (_, rule, alone, withKeyboard) => {
  expect([sheetHeight(rule, false), sheetHeight(rule, true)]).toEqual([alone, withKeyboard]);
});

test('a sheet reports its closing once, whichever way it is closed', () => {
  const sheet = createRef<SheetRef>();
  draw(<BottomModal ref={sheet} title="Notes" handleModalOpen={note('open')} handleModalClose={note('close')} />);
  // The cross, the backdrop and the ref each get a round on the same sheet, which also shows that
  // it can be opened again.
  for (const close of [() => press('Close'), pressOutside, () => act(() => sheet.current!.close())]) {
    act(() => sheet.current!.open());
    settle();
    close();
    settle();
    expect(screen.queryByText('Notes')).toBeNull();
  }
  // Compared as a whole, so a close reported twice in a round would fail here.
  expect(calls).toEqual(['open', 'close', 'open', 'close', 'open', 'close']);
});

test('the double tap that opens a sheet does not close it again', () => {
  const sheet = createRef<SheetRef>();
  draw(<BottomModal ref={sheet} title="Notes" />);
  act(() => sheet.current!.open());
  // Deliberately not `pressOutside`: the tap must land before the opening has settled.
  tapOutside();
  settle();
  expect(screen.getByText('Notes')).toBeTruthy();
});

test('a sheet may ignore taps outside it', () => {
  const sheet = createRef<SheetRef>();
  draw(<BottomModal ref={sheet} title="Notes" closeOnOverlayTap={false} />);
  act(() => sheet.current!.open());
  pressOutside();
  settle();
  expect(screen.getByText('Notes')).toBeTruthy();
});

test('a centred dialog never closes itself', () => {
  const props = {
    isModalVisible: true,
    handleModalDismiss: note('dismiss'),
    modalTitle: 'Delete?',
    modalBody: (
      <>
        All of <Text>it</Text>
      </>
    ),
    modalButtonTitle: 'Delete',
    handleModalButtonPress: note('delete'),
    hasSecondaryButton: true,
    secondaryButtonTitle: 'No, Cancel',
    handleSecondaryButtonPress: note('keep'),
    hasSecondaryText: true,
    secondaryText: 'Later',
    handleSecondaryTextPress: note('later'),
  };
  draw(<CenterModal {...props} />);
  // Only "Close" leads to a dismissal here; the second "dismiss" below comes from the backdrop.
  for (const name of ['Delete', 'No, Cancel', 'Later', 'Close']) press(name);
  pressOutside();
  settle();
  expect(calls).toEqual(['delete', 'keep', 'later', 'dismiss', 'dismiss']);
  expect(screen.getByText('Delete?')).toBeTruthy();

  calls.length = 0;
  // While loading, the main button must ignore its press, and without `dismissable` the backdrop
  // must report nothing.
  screen.rerender(
    <OverlayHost>
      <CenterModal {...props} modalButtonLoading dismissable={false} hasDismissButton={false} />
    </OverlayHost>,
  );
  press('Delete');
  pressOutside();
  expect(calls).toEqual([]);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test.each([
  [
    'filter',
    <FilterModal
      key=""
      isModalVisible
      filterOptions={[{ id: 1, label: 'Sales' }]}
      setFilterRoleByValue={note('choose')}
      handleModalDismiss={note('dismiss')}
    />,
  ],
  [
    'status',
    <CustomModal key="" isModalVisible filterOptions={[{ label: 'Sales' }]} changeOrderStatus={note('choose')} handleModalDismiss={note('dismiss')} />,
  ],
])('the %s dialog gives the label, then asks to be hidden; a tap outside does nothing', (_, dialog) => {
  // `isModalVisible` stays true throughout, so "Cancel" can still be pressed after the choice has
  // asked for the dialog to be hidden.
  draw(dialog);
  pressOutside();
  press('Sales');
  press('Cancel');
  expect(calls).toEqual(['choose Sales', 'dismiss', 'dismiss']);
});

test('a choice that takes its time is made once, and the dialog waits for it', async () => {
  // Replaced by the promise's own `resolve` once `choose` runs, which lets the test decide when
  // the choice ends.
  let finish = () => {};
  const choose = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  draw(
    <OptionListDialog
      isModalVisible
      labels={[
        { key: '1', label: 'Sales' },
        { key: '2', label: 'Stock' },
      ]}
      handleChoice={choose}
      handleModalDismiss={note('dismiss')}
    />,
  );
  for (const name of ['Sales', 'Sales', 'Stock']) press(name);
  // Three presses on two options give one call, and no dismissal while the promise is pending.
  expect([choose.mock.calls, calls]).toEqual([[['Sales']], []]);
  // The async `act` lets what awaits the promise run before the next check.
  await act(async () => finish());
  expect(calls).toEqual(['dismiss']);
});

test('a menu says that it opens, runs the chosen action and closes; a disabled one stays closed', () => {
  // Builds the same tree each time, so the rerender changes nothing but `disabled`.
  const menu = (disabled: boolean) => (
    <OverlayHost>
      <ActionMenu label="Today" disabled={disabled} doBeforeShowingMenu={note('opens')} items={[{ title: 'This week', action: note('week') }]} />
    </OverlayHost>
  );
  render(menu(true));
  press('Today');
  expect(screen.queryByText('This week')).toBeNull();
  screen.rerender(menu(false));
  press('Today');
  fireEvent.press(screen.getByRole('menuitem', { name: 'This week' }));
  expect(calls).toEqual(['opens', 'week']);
  // No time is advanced before this, so the menu must be gone from the query right after the
  // choice.
  expect(screen.queryByText('This week')).toBeNull();
});

// At the right edge, 300 is pulled back to 360 - 8 - 160 = 192. Near the bottom, 724 + 200 would
// pass 792, so the menu goes above, at 700 - 4 - 200 = 496.
test.each([
  ['under its anchor', { x: 16, y: 100 }, { left: 16, top: 124 }],
  ['inside the right edge', { x: 300, y: 100 }, { left: 192, top: 124 }],
  ['above its anchor near the bottom', { x: 16, y: 700 }, { left: 16, top: 496 }],
])('a menu stands %s', (_, at, place) => {
  expect(menuPlace({ ...at, width: 80, height: 20 }, { width: 160, height: 200 }, { width: 360, height: 800 })).toEqual(place);
});
