// Read at the start, while the first screen's code is on its way, and not when that has come.
import 'react-dom/client';
import { CodeMissing } from './CodeMissing';

/** Fetches code that a browser gets only when it is needed. Without a connection it waits for one; `tell` lets the user know. */
export async function fetchCode<Code>(fetch: () => Promise<Code>, tell: () => void): Promise<Code> {
  try {
    return await fetch();
  } catch (failure) {
    if (navigator.onLine) throw new CodeMissing('The code of a page did not come', { cause: failure });
    tell();
    await new Promise((resolve) => {
      window.addEventListener('online', resolve, { once: true });
    });
    return fetchCode(fetch, tell);
  }
}

const PATIENCE_MS = 300;

/** Goes on when code that is on its way has come, or would keep the user waiting before an empty page. */
export function whenAtHand(code: Promise<void>, go: () => void) {
  const patience = new Promise((resolve) => {
    setTimeout(resolve, PATIENCE_MS);
  });
  void Promise.race([code, patience]).then(go);
}
