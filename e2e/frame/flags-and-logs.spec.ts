/*
 * Drives the whole app in a browser beside a sandbox that answers for its services. The first test
 * follows flags both ways: values stored in the page's localStorage and events posted back. The
 * second reads the log records that arrive. Both call openApp first and poll for what comes in
 * later.
 */
import { expect, openApp, test } from '../fixtures';

const FLAGS = 'TOVAR::LAUNCH_DARKLY_FLAGS';

test('flags come from their service, and a change reaches the open app', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  // The function runs in the browser, so both keys are passed in rather than closed over.
  const stored = (key: string) =>
    page.evaluate(
      ([entry, flag]) =>
        (JSON.parse(localStorage.getItem(entry!) ?? '{}') as Record<string, unknown>)[flag!],
      [FLAGS, key],
    );
  expect(await stored('reset-cart-timeout-hrs')).toBe(48);

  await page.request.post(`${sandbox.url}/__control/flags`, {
    data: { 'reset-cart-timeout-hrs': 12 },
  });
  await expect.poll(() => stored('reset-cart-timeout-hrs')).toBe(12);

  const events = () =>
    sandbox
      .received('flags')
      .filter(({ path }) => path === '/mobile')
      .flatMap(({ body }) => body as { kind: string; context: Record<string, unknown> }[]);
  await expect.poll(events).toContainEqual(
    expect.objectContaining({
      kind: 'identify',
      context: expect.objectContaining({ anonymous: true, host: 'NATIVE_APP' }),
    }),
  );
});

test('what the app logs arrives at the log service', async ({ page, sandbox }) => {
  await openApp(page);
  const records = () =>
    sandbox
      .received('logs')
      .filter(({ path }) => path === '/api/v2/logs')
      .flatMap(({ body }) => body as Record<string, unknown>[]);
  await expect.poll(records).toContainEqual(
    expect.objectContaining({
      message: 'The app has started',
      status: 'info',
      service: 'zu_app',
      deviceId: expect.stringMatching(/^[0-9a-f]{16}$/),
    }),
  );
});
