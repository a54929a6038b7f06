export const returnAddress = () => `${window.location.origin}/outside/returned`;

const LOOK_EVERY_MS = 100;

/** Where the page in the window is; nothing while it is on another service's. */
function placeOf(page: Window): string {
  try {
    return page.location.href;
  } catch {
    return '';
  }
}

/** A browser shows the page in a window of its own, and lets it be opened only in the tap's own turn. */
export function openAuthSession(address: string, comesBackTo = returnAddress()): Promise<string | undefined> {
  const page = window.open(address, '_blank', 'popup,width=420,height=760');
  if (!page) return Promise.reject(new Error('The window was blocked'));
  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const place = page.closed ? '' : placeOf(page);
      const hasReturned = place.startsWith(comesBackTo);
      if (!hasReturned && !page.closed) return;
      clearInterval(timer);
      page.close();
      resolve(hasReturned ? place : undefined);
    }, LOOK_EVERY_MS);
  });
}
