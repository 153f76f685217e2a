import { logger } from '@/utils/logger';
import { NetworkConnectionError } from '@/utils/network/errors';

import { fetch, GraphQLError } from './fetch';
import { GroqError, groqQuery } from './groq-query';

const send = jest.fn();
const answerWith = (body: unknown, status = 200, type = 'application/json') =>
  send.mockResolvedValue({
    status,
    ok: status < 300,
    statusText: status === 404 ? 'Not Found' : '',
    headers: { get: () => type },
    json: async () => body,
    text: async () => String(body),
  });
const ENDPOINT = 'https://content.example/v1/data/query/dev_zu_us';

beforeEach(() => {
  global.fetch = send;
  send.mockReset();
});

it('asks in one line, with its parameters as JSON', async () => {
  answerWith({ result: [{ name: 'Main Street' }] });
  const query = `
    *[_type == "restaurant" &&
      number == $storeNumber]
  `;
  await expect(groqQuery(ENDPOINT, query, { storeNumber: '42' })).resolves.toEqual([
    { name: 'Main Street' },
  ]);
  const [url, init] = send.mock.calls[0];
  expect(init.method).toBe('GET');
  expect(url).toContain('%24storeNumber=%2242%22');
  expect(new URL(url).searchParams.get('query')).toBe(
    '*[_type == "restaurant" &&number == $storeNumber]',
  );
});

it('sends a question in the body that is too long for an address', async () => {
  answerWith({ result: null });
  const longest = 'q'.repeat(7500 - `${ENDPOINT}?query=`.length);
  await groqQuery(ENDPOINT, longest);
  await groqQuery(ENDPOINT, `${longest}q`, { a: 1 });
  expect(send.mock.calls.map(([, { method }]) => method)).toEqual(['GET', 'POST']);
  expect(send.mock.calls[1]).toEqual([
    ENDPOINT,
    expect.objectContaining({ body: JSON.stringify({ params: { a: 1 }, query: `${longest}q` }) }),
  ]);
});

it.each([
  [
    'a query that can’t be read',
    { error: { description: 'expected ]' } },
    400,
    GroqError,
    'Error executing Sanity query: expected ]',
  ],
  [
    'an answer with errors',
    { errors: [{ message: 'one' }, { message: 'two' }] },
    200,
    GraphQLError,
    'GraphQLError occurred: one\ntwo',
  ],
  ['a failure without a word', {}, 500, Error, 'Response not successful: Received status code 500'],
  ['a wrong address', {}, 404, Error, 'Not Found'],
])('fails for %s', async (_what, body, status, type, message) => {
  const log = jest.spyOn(logger, 'error').mockClear();
  answerWith(body, status);
  const failure = await groqQuery(ENDPOINT, '*').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(type);
  expect(failure).toMatchObject({ message });
  expect(send).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledTimes(1);
});

it.each([
  ['a sign-in page', () => answerWith('<html>Welcome to our hotel', 200, 'text/html')],
  ['no answer at all', () => send.mockReturnValue(new Promise(() => {}))],
])('takes %s for a bad connection', async (_what, prepare) => {
  jest.useFakeTimers();
  prepare();
  const failure = fetch(ENDPOINT).catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(6250 + 5 * 20_000);
  expect(await failure).toBeInstanceOf(NetworkConnectionError);
  expect(send).toHaveBeenCalledTimes(5);
});
