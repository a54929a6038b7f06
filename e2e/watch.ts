import type { ConsoleMessage, Page, Request } from '@playwright/test';

/** The browser reports every refused request by itself; for those to the back end, the sandbox knows better whether they are errors. */
const isAppError = (line: ConsoleMessage) =>
  line.type() === 'error' && !(line.text().startsWith('Failed to load resource') && new URL(line.location().url).pathname.startsWith('/api/'));

/** Follows what happens in a page. */
export function watch(page: Page) {
  const seen = { errors: [] as string[], requests: [] as string[], lines: [] as string[] };
  const say = (how: string | number | undefined, request: Request) => seen.requests.push(`${how} ${request.method()} ${request.url().replace(/^http:\/\/[^/]+localhost:\d+/, '')}`);
  page.on('pageerror', (error) => seen.errors.push(error.message));
  page.on('console', (line) => {
    seen.lines.push(`${line.type()}: ${line.text()}`);
    if (isAppError(line)) seen.errors.push(line.text());
  });
  // One that ends together with the page has nobody left to ask.
  page.on('requestfinished', (request) => { request.response().then((answer) => say(answer?.status(), request), () => {}); });
  page.on('requestfailed', (request) => say(request.failure()?.errorText, request));
  return seen;
}
