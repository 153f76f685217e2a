import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { renderHook } from '@testing-library/react-native';

import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { initDatadog } from '@/utils/datadog';
import { StorageKeys } from '@/utils/local-storage/constants';
import { setStaticPath } from '@/utils/route-path-keeper';

import { addLoggingContext, logger } from '.';
import { logUserErrorMessage, useLogUserErrorMessage } from './log-user-error-message';
import { noCircularLogger } from './no-circular-logger';

type Shipped = Record<string, unknown> & { message: string };

const fetchMock = jest.fn<Promise<{ ok: boolean; status: number }>, [string, { body: string }]>();
global.fetch = fetchMock as unknown as typeof fetch;

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
beforeEach(() => fetchMock.mockReset().mockResolvedValue({ ok: true, status: 202 }));

async function shipped(): Promise<Shipped[]> {
  await jest.advanceTimersByTimeAsync(5000);
  return fetchMock.mock.calls.flatMap(([, { body }]) => JSON.parse(body) as Shipped[]);
}

test('records wait for the set-up and leave in their order, with what every record carries', async () => {
  logger.info('first');
  logger.debug('for developers only');
  addLoggingContext({ storeId: '1042' });
  logger.warn({ message: 'second', storeId: 'mine', region: 'XX' });
  expect(await shipped()).toEqual([]);

  NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'guest-1');
  setStaticPath('/menu');
  initDatadog();
  const records = await shipped();
  expect(records.map(({ message, status }) => [message, status])).toEqual([
    ['first', 'info'],
    ['second', 'warn'],
  ]);
  expect(records[1]).toMatchObject({
    storeId: '1042',
    region: 'US',
    brand: 'zu',
    platform: 'android',
    pageLocation: '/menu',
    userId: 'guest-1',
    service: 'zu_app',
    ddtags: 'env:dev',
  });
  expect(fetchMock.mock.calls[0]?.[0]).toMatch(/\/api\/v2\/logs\?.*dd-api-key=pub[0-9a-f]{32}/);
});

test('errors, ids and the levels take the form that the log service expects', async () => {
  const id = '0f8fad5b-d9cb-469f-a165-70867728950e';
  logger.error(Object.assign(new Error(`No order ${id}`), { code: 7 }));
  logger.fatal({ message: 'It ends', error: { reason: 'unknown' } });
  logger.warn({ error: Object.assign(new Error('Aborted'), { name: 'AbortError' }) });
  const loop: Record<string, unknown> = { call: () => 1 };
  loop.self = loop;
  logger.info({ message: 'With a loop', loop });

  const [order, end, last, ...rest] = await shipped();
  expect(order).toMatchObject({
    message: 'No order %uuid%',
    originalMessage: `No order ${id}`,
    status: 'error',
    error: { message: `No order ${id}`, code: 7, stack: expect.any(String) },
  });
  expect(end).toMatchObject({ isFatalError: true, errorData: { reason: 'unknown' } });
  expect(last).toMatchObject({ message: 'With a loop', loop: { self: '[loop]' } });
  expect(rest).toEqual([]);
});

test('no guest’s details leave the device, nor what opens an account or charges a card', async () => {
  const jwt = 'eyJhbGciOiJI.eyJzdWIiOiIx.c2lnbmF0dXJl';
  const answer = {
    data: { me: { email: 'ann@mail.example' } },
    errors: [{ message: 'No points' }],
  };
  const response = { status: 500 } as Response;
  logger.error(new CombinedGraphQLErrors(answer));
  logger.error(new ServerError('Failed', { response, bodyText: JSON.stringify(answer) }));
  logger.info({
    message: `Refused ${jwt}`,
    order: { id: '4111111111111112', payment: { cvv: '123', cardNumber: '4111 1111 1111 1111' } },
    headers: { Authorization: 'Bearer x' },
    error: new Error('Card 4111-1111-1111-1111 declined'),
    refusal: { extensions: { code: 'USER_NOT_FOUND', user: { email: 'ann@mail.example' } } },
    otp: '482913',
    amplitudeSession: '1798012345672',
  });
  const text = JSON.stringify(await shipped());
  expect(text).not.toMatch(/eyJ|"123"|4111 1|4111-1|Bearer|ann@|482913/);
  expect(text).toContain('4111111111111112');
  expect(text).toContain('1798012345672');
  expect(text).toContain('Refused [hidden]');
  expect(text).toContain('"errors":[{"message":"No points"}]');
});

test('a log service that is away gets the records later, one that refuses them never again', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  logger.info('kept');
  await shipped();
  expect(fetchMock).toHaveBeenCalledTimes(2);

  fetchMock.mockResolvedValueOnce({ ok: false, status: 413 });
  logger.info('too long');
  await shipped();
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test('an error text that a guest saw is recorded once for as long as it shows', async () => {
  const { rerender } = renderHook(useLogUserErrorMessage, { initialProps: { message: 'Oops' } });
  rerender({ message: 'Oops' });
  rerender({ message: 'Sorry' });
  rerender({ message: 'Oops' });
  expect(logUserErrorMessage({ message: 'Big', context: { size: 1n } })).toBe('Big');
  void noCircularLogger('warn', { message: 'From below' });

  const records = await shipped();
  expect(records.map(({ message }) => message)).toEqual([
    'User Error Message - Oops',
    'User Error Message - Sorry',
    'User Error Message - Oops',
    'logUserErrorMessage error',
    'From below',
  ]);
  expect(records[0]).toMatchObject({ userErrorMessageContext: { severity: 'unknown' } });
});
