/*
 * Checks when the adapter calls the reporter, and what its hooks let through. The reporter is
 * mocked, so the second test takes the hooks out of the options given to `init` and runs them on
 * made-up reports. Both tests share `env` and the mocks, and their order matters: the first needs
 * `SENTRY_DSN` unset, the second sets it and leaves it so.
 */
import { captureException, init, type ReactNativeOptions } from '@sentry/react-native';
import { env } from '@/platform/env';
import { crashReports } from './sentry';

// The reporter itself needs a phone; what the adapter gives it decides what leaves the phone.
jest.mock('@sentry/react-native', () => ({ init: jest.fn(), captureException: jest.fn(), reactNavigationIntegration: () => ({}) }));

test('without an address the reporter is never started or called', () => {
  crashReports.start();
  crashReports.captureException(new Error('Lost'));
  expect(init).not.toHaveBeenCalled();
  expect(captureException).not.toHaveBeenCalled();
});

test('reports, measurements and the steps before them carry no token and nothing that was sent', () => {
  env.SENTRY_DSN = 'https://key@reports.example/1';
  crashReports.start();
  const { beforeSend, beforeSendTransaction, beforeBreadcrumb } = jest.mocked(init).mock.lastCall![0] as Required<ReactNativeOptions>;

  // An object that contains itself, as the reporter's working data may. Walking into it would
  // never end.
  const cycle = { scope: {} };
  cycle.scope = cycle;
  const url = 'https://graph.example/me?fields=id&access_token=EAAB';
  const report = {
    message: `Failed: ${url}`,
    exception: { values: [{ type: 'Error', value: 'GET /callback?code=4/0Ade failed' }] },
    request: { url, method: 'POST', headers: { Authorization: 'Bearer abc' }, data: '{"password":"hunter2"}', query_string: 'token=xyz' },
    breadcrumbs: [{ category: 'xhr', data: { url, status_code: 500 } }],
    extra: { error: { status: 500, config: { headers: { Authorization: 'Bearer abc' }, body: '{"bvn":"222"}' } } },
    spans: [{ description: `GET ${url}`, data: { 'http.query': '?signature=f00' } }],
    sdkProcessingMetadata: cycle,
  };
  for (const hook of [beforeSend, beforeSendTransaction]) {
    const { sdkProcessingMetadata, ...sent } = hook(report as never, {}) as unknown as typeof report;
    // The very same object has to come back, uncopied. It is also split off because
    // `JSON.stringify` throws on a cycle.
    expect(sdkProcessingMetadata).toBe(cycle);
    expect(JSON.stringify(sent)).not.toMatch(/EAAB|4\/0Ade|abc|hunter2|xyz|222|f00/);
    expect(sent.message).toBe('Failed: https://graph.example/me?fields=id&access_token=…');
    // Only the private fields go: `status` stays beside the `config` that loses its headers and
    // body.
    expect(sent.extra.error.status).toBe(500);
  }

  // `arguments` is dropped for being an object, before anything walks into its cycle, and `body`
  // for its name.
  const step = beforeBreadcrumb({ message: `Asked ${url}`, data: { url, method: 'GET', arguments: [cycle], body: 'hunter2' } });
  expect(step).toEqual({ message: expect.not.stringContaining('EAAB'), data: { url: expect.not.stringContaining('EAAB'), method: 'GET' } });
});
