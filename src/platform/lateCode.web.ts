// Sets up the loading that is wrapped here.
import 'expo';

type LoadCode = (path: string) => Promise<void>;

/**
 * The browser fetches a screen's code when the screen is first opened. One opened without a connection loads until there is one,
 * where the whole app would fail otherwise; `tell` lets the user know what it waits for.
 */
export function awaitConnectionForCode(tell: () => void): void {
  const bundler = globalThis as { __loadBundleAsync?: LoadCode };
  const load = bundler.__loadBundleAsync;
  if (!load) return;
  bundler.__loadBundleAsync = async function loadOnceConnected(path) {
    try {
      await load(path);
    } catch (failure) {
      if (navigator.onLine) throw failure;
      tell();
      await new Promise((resolve) => { window.addEventListener('online', resolve, { once: true }); });
      await loadOnceConnected(path);
    }
  };
}
