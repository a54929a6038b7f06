import type { ConsoleMessage, Page, Request } from '@playwright/test';

/** The browser reports every refused request by itself; for those to the back end, the sandbox knows better whether they are errors. */
const isKnownToSandbox = (line: ConsoleMessage) =>
  line.text().startsWith('Failed to load resource') && new URL(line.location().url).pathname.startsWith('/api/');
/** The live channel's library sends a moment after it was asked to, also when the connection closes in between. A new one starts anew: nothing is lost. */
const isSentTooLate = (line: ConsoleMessage) => line.text() === 'WebSocket is already in CLOSING or CLOSED state.';
const isAppError = (line: ConsoleMessage) => line.type() === 'error' && !isKnownToSandbox(line) && !isSentTooLate(line);

/** Follows what happens in a page: its errors, and a log of all it says and asks for. */
export function watch(page: Page) {
  const errors: string[] = [];
  const log: string[] = [];
  const say = (line: string) => log.push(line.replaceAll(/http:\/\/[^/\s]*localhost:\d+/g, ''));
  const report = (how: string | number | undefined, request: Request) => {
    if (['fetch', 'xhr'].includes(request.resourceType())) say(`${how} ${request.method()} ${request.url()}`);
  };
  page.on('pageerror', (error) => {
    say(`uncaught: ${error.stack}`);
    errors.push(error.message);
  });
  page.on('console', (line) => {
    say(`${line.type()}: ${line.text()}`);
    // Of the production build's code, a stack tells nothing.
    if (isAppError(line)) errors.push(line.text().split('\n    at ')[0]!);
  });
  // One that ends together with the page has nobody left to ask.
  page.on('requestfinished', (request) => {
    request.response().then(
      (answer) => report(answer?.status(), request),
      () => {},
    );
  });
  page.on('requestfailed', (request) => report(request.failure()?.errorText, request));
  return { errors, log };
}
