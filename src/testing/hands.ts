import { act, fireEvent, screen } from '@testing-library/react-native';
import { notifyManager } from '@tanstack/react-query';
import { BackHandler, ScrollView } from 'react-native';

// News of a query would wait for a timer, and time stands still.
notifyManager.setScheduler(queueMicrotask);

/** Longer than what keeps a second press from counting, and than a sheet takes to open or close. */
const AFTER_A_PRESS_MS = 500;

/** Until everything that waits only for answers at hand is done. Counted in turns: a busy machine takes longer for each. */
async function settled() {
  for (let turn = 0; turn < 50; turn += 1) await new Promise(setImmediate);
}

/** Lets this much time pass for the app, and everything happen that can. */
export async function wait(milliseconds = 0) {
  await act(async () => {
    await settled();
    await jest.advanceTimersByTimeAsync(milliseconds);
    await settled();
  });
  // What was drawn now may draw its rest right after.
  await act(() => jest.advanceTimersByTimeAsync(0));
}

/** What else happens to the app, such as a call of what a hook gives, with all that follows. */
export async function run(step: () => unknown) {
  await act(async () => {
    void step();
  });
  await wait();
}

interface Which {
  /** Needed only where controls of two kinds share a name. */
  role?: string;
  /** Which of several with that name, from 0. The first, when left out: "Save" often stands both above and below a form. */
  at?: number;
}
const pressable = /^(button|link|checkbox|radio|switch|tab|menuitem|combobox|option)$/;

function control(name: string | RegExp, { role = '', at = 0 }: Which) {
  const found = screen.getAllByRole(role || pressable, { name })[at];
  if (!found) throw new Error(`There are fewer than ${at + 1} controls named ${name}`);
  return found;
}

/** Presses the control with this name, whatever it is: a button, a tab, a row, a switch. */
export async function press(name: string | RegExp, which: Which = {}) {
  const found = control(name, which);
  const { role, accessibilityRole = role, value } = found.props as { role?: string; accessibilityRole?: string; value?: boolean };
  if (accessibilityRole === 'switch') fireEvent(found, 'valueChange', !value);
  else fireEvent.press(found);
  await wait(AFTER_A_PRESS_MS);
}

/** Does what lies behind a row that is drawn aside, as a screen reader offers it: `pressBehind('Delete', /^VAT/)`. */
export async function pressBehind(actionName: string, row: string | RegExp) {
  fireEvent(control(row, {}), 'accessibilityAction', { nativeEvent: { actionName } });
  await wait(AFTER_A_PRESS_MS);
}

/** Presses it a second time before anything is redrawn. */
export async function pressTwice(name: string | RegExp, which: Which = {}) {
  const found = control(name, which);
  act(() => {
    for (let time = 0; time < 2; time += 1) fireEvent.press(found);
  });
  await wait(AFTER_A_PRESS_MS);
}

/** The field with this label; `at` chooses among several. */
export function field(label: string | RegExp, at = 0) {
  const found = screen.getAllByLabelText(label)[at];
  if (!found) throw new Error(`There are fewer than ${at + 1} fields labelled ${label}`);
  return found;
}

/** Puts a text into a field, in place of what it holds. */
export async function type(label: string | RegExp, text: string, at = 0) {
  fireEvent.changeText(field(label, at), text);
  await wait();
}

/** Turns a switch on or off. */
export async function flip(name: string | RegExp, isOn: boolean) {
  fireEvent(screen.getByRole('switch', { name }), 'valueChange', isOn);
  await wait();
}

/** Scrolls the list in view to its end, where the next page is asked for. */
export async function scrollToEnd() {
  const nativeEvent = { contentOffset: { x: 0, y: 600 }, contentSize: { width: 400, height: 1500 }, layoutMeasurement: { width: 400, height: 900 } };
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView).at(-1)!, { nativeEvent });
  await wait();
}

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
let listeners: Listener[] = [];
BackHandler.addEventListener = (_, listener) => {
  listeners.push(listener);
  return {
    remove: () => {
      listeners = listeners.filter((other) => other !== listener);
    },
  };
};

/** The phone's own button: whoever listened last is asked first, until one has done something. */
export async function pressBackButton() {
  act(() => {
    listeners.toReversed().some((listener) => listener({ type: 'hardwareBackPress' } as never));
  });
  await wait(AFTER_A_PRESS_MS);
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
