/** Other addresses may run code in this page's name. */
const PAGE = /^https?:/i;
const OTHER_APP = /^(mailto|tel|sms):/i;

/** The sample shops' own addresses exist nowhere: the sandbox has a page for each. */
const findable = (url: string) => url.replace(/^https:\/\/([\w-]+)\.shop\.example/, `${window.location.origin}/outside/shop/$1`);

function openTab(url: string): boolean {
  const tab = window.open(findable(url), '_blank');
  // The page must not reach back into the app.
  if (tab) tab.opener = null;
  return tab !== null;
}

/** A browser can't show a page inside the app: it gets a tab of its own. */
export const openInApp = async (url: string): Promise<boolean> => PAGE.test(url) && openTab(url);

export const canOpen = async (url: string): Promise<boolean> => PAGE.test(url) || OTHER_APP.test(url);

export async function openExternally(url: string): Promise<boolean> {
  if (!OTHER_APP.test(url)) return openInApp(url);
  window.location.assign(url);
  return true;
}
