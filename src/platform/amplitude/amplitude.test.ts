import { Analytics } from '.';

jest.mock('@/platform/sync-storage', () => {
  const stored = new Map<string, string>();
  const getItem = (key: string) => stored.get(key) ?? null;
  return { createSyncStorage: () => ({ getItem, setItem: stored.set.bind(stored) }) };
});

interface Batch {
  api_key: string;
  events: { event_type: string; user_id?: string; device_id?: string; session_id: number }[];
}

const batches: Batch[] = [];
let status = 200;
const names = () => batches.map(({ events }) => events.map(({ event_type }) => event_type));

beforeEach(() => {
  jest.useFakeTimers();
  batches.length = 0;
  status = 200;
  global.fetch = jest.fn(async (_address, { body }: { body: string }) => {
    batches.push(JSON.parse(body) as Batch);
    return { ok: status === 200, status };
  }) as never;
});

const start = (analytics: Analytics) => {
  analytics.init('key', 'guest-1', { appVersion: '8.0.0' });
  analytics.setDeviceId('device-1');
};
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

test('events from before the start leave with the others, and nothing leaves during a press', async () => {
  const analytics = new Analytics();
  analytics.track('Early');
  start(analytics);
  analytics.track('Late');
  expect(batches).toEqual([]);
  await pass(500);
  expect(names()).toEqual([['session_start', 'Early', 'Late']]);
  const { user_id, device_id, session_id } = batches[0]!.events[1]!;
  expect([user_id, device_id, session_id]).toEqual([
    'guest-1',
    'device-1',
    analytics.getSessionId(),
  ]);
});

test("a guest's refusal holds at once, and from the first event of the next run", async () => {
  const analytics = new Analytics();
  start(analytics);
  analytics.track('Waiting');
  analytics.setOptOut(true);
  analytics.track('After');

  const nextRun = new Analytics();
  nextRun.track('Early');
  start(nextRun);
  await pass(60_000);
  expect(batches).toEqual([]);

  nextRun.setOptOut(false);
  nextRun.track('Tracked again');
  await pass(500);
  expect(names()).toEqual([['Tracked again']]);
});

test('while the service is away its events wait, within bounds and with fewer and fewer attempts', async () => {
  status = 503;
  const analytics = new Analytics();
  start(analytics);
  for (let count = 0; count < 1000; count += 1) analytics.track(`Event ${count}`);
  await pass(10 * 60_000);
  expect(batches.length).toBeLessThan(20);

  status = 200;
  batches.length = 0;
  await pass(10 * 60_000);
  const delivered = names().flat();
  expect(delivered).toHaveLength(500);
  expect(delivered.at(-1)).toBe('Event 999');
});

test('a batch that the service refuses is not sent again, and one odd event costs no other', async () => {
  const analytics = new Analytics();
  start(analytics);
  const loop: Record<string, unknown> = {};
  loop.itself = loop;
  analytics.track('Loop', loop);
  status = 400;
  await pass(500);
  expect(names()).toEqual([['session_start', 'Loop']]);
  await pass(60_000);
  expect(batches).toHaveLength(1);
});

test('a browser that keeps little alive for a closing page still takes a large batch', async () => {
  const { fetch } = global;
  global.fetch = jest.fn((address: string, init: { body: string; keepalive: boolean }) =>
    init.keepalive && Buffer.byteLength(init.body) > 65_536
      ? Promise.reject(new TypeError('Failed to fetch'))
      : fetch(address, init),
  ) as never;
  const analytics = new Analytics();
  start(analytics);
  for (let count = 0; count < 45; count += 1) analytics.track('Clic', { text: 'é'.repeat(1000) });
  await pass(500);
  expect(names().flat()).toHaveLength(46);
});
