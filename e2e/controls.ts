import type { Page } from '@playwright/test';

/**
 * What is wrong with the controls that can be seen: each has a name that a screen reader can say and room for a finger, and none takes its
 * neighbour's taps. One may stand on another, as a cross on a picture.
 */
export const wrongControls = (page: Page) =>
  page.evaluate(() => {
    const FINGER = 44;
    const found: string[] = [];
    const roles = ['button', 'link', 'checkbox', 'radio', 'tab', 'combobox', 'menuitem'];
    /** What can be seen of it, which may have scrolled away in part. */
    const seenOf = (element: Element) => {
      let { left, top, right, bottom } = element.getBoundingClientRect();
      for (let outer = element.parentElement; outer; outer = outer.parentElement) {
        if (getComputedStyle(outer).overflow === 'visible') continue;
        const box = outer.getBoundingClientRect();
        [left, top, right, bottom] = [Math.max(left, box.left), Math.max(top, box.top), Math.min(right, box.right), Math.min(bottom, box.bottom)];
      }
      return { left, top, right, bottom, x: (left + right) / 2, y: (top + bottom) / 2 };
    };
    type Box = ReturnType<typeof seenOf>;
    const standsOn = ({ x, y }: Box, { left, top, right, bottom }: Box) => x > left && x < right && y > top && y < bottom;

    const controls = [...document.querySelectorAll(roles.map((role) => `[role=${role}]`).join())]
      .map((element) => ({ element, box: seenOf(element), name: element.getAttribute('aria-label') ?? element.textContent }))
      .filter(({ element, box }) => !element.closest('[aria-hidden=true]') && element.contains(document.elementFromPoint(box.x, box.y)));
    for (const [index, { element, box, name }] of controls.entries()) {
      if (!/[\p{L}\p{N}]/u.test(name)) found.push(`no name: ${element.outerHTML.slice(0, 200)}`);
      const { width, height } = element.getBoundingClientRect();
      // Not of links inside a text, of the editor's tools, nine of which stand side by side, and of the browser's stand-in for a phone's own header.
      const isTight = element.matches('[dir=auto], [role=toolbar] *, a');
      if (!isTight && Math.min(width, height) < FINGER - 1) found.push(`too small: ${name}, ${Math.round(width)} by ${Math.round(height)}`);
      for (const other of controls.slice(index + 1)) {
        const across = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
        const down = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
        // The empty rim of an icon may reach over.
        if (Math.min(across, down) > 5 && !standsOn(box, other.box) && !standsOn(other.box, box)) found.push(`overlapping: ${name} and ${other.name}`);
      }
    }
    return found;
  });
