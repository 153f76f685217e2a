/** @jest-environment node */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { gql } from '@apollo/client';
import type { DocumentNode } from 'graphql';

import { logger } from '@/utils/logger';
import * as connectionStatus from '@/utils/network/connection-status';

import { realFetch } from '../../../tools/jest/real-fetch';

import { lacksSession, parseGraphQLErrorCodes } from './errors';
import { Header, setHeaders } from './headers';
import { keepOnlyRequestsOf } from './links/guest-requests';
import { registerRequestContext, type IdentitySession } from './request-context';
import { AFTER_PRESS, POLL } from './request-limits';

interface Received {
  method: string;
  url: URL;
  headers: IncomingMessage['headers'];
  body: { operationName?: string; query?: string; variables?: Record<string, unknown> };
}
type Answer = (request: Received, response: ServerResponse) => void;

const answerWith =
  (body: object, status = 200): Answer =>
  (_request, response) =>
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
const ok = answerWith({ data: { answer: 'yes' } });
const refuseWith = (code: string, message = code) =>
  answerWith({ errors: [{ message, extensions: { code } }] });
/** The server has done its work, but half of the answer gets lost. */
const cutOff: Answer = (_request, response) => {
  response.writeHead(200, { 'content-type': 'application/json', 'content-length': '100' });
  response.write('{"data":', () => response.destroy());
};

let server: Server;
let received: Received[] = [];
/** Answers of the next requests; afterwards every request succeeds. */
let answers: Answer[] = [];
let mockAddress: string;

jest.mock('@/utils/environment/service-addresses', () => ({
  getServiceAddress: (name: string) => `${mockAddress}/${name}`,
}));

jest.mock('@/platform/sha256', () => {
  const { createHash } = jest.requireActual('node:crypto');
  return { sha256: async (text: string) => createHash('sha256').update(text).digest('hex') };
});

let client: (typeof import('./client'))['graphQLClient'];
const { report: reportStatus } = connectionStatus as unknown as {
  report: (isInternetReachable: boolean) => void;
};

jest.mock('@/utils/network/connection-status', () => {
  const listeners: ((status: unknown) => void)[] = [];
  const staticConnectionStatus = { current: {} };
  return {
    staticConnectionStatus,
    announceApiCallNetworkFailure: jest.fn(),
    addNetworkStatusListener: (listener: (status: unknown) => void) => listeners.push(listener),
    report(isInternetReachable: boolean) {
      staticConnectionStatus.current = { isConnected: true, isInternetReachable };
      listeners.forEach((listener) => listener(staticConnectionStatus.current));
    },
  };
});

beforeAll(async () => {
  server = createServer((request, response) => {
    let text = '';
    request.on('data', (chunk) => (text += chunk));
    request.on('end', () => {
      const call: Received = {
        method: request.method ?? '',
        url: new URL(request.url ?? '', mockAddress),
        headers: request.headers,
        body: text ? JSON.parse(text) : {},
      };
      received.push(call);
      (answers.shift() ?? ok)(call, response);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  mockAddress = `http://localhost:${(server.address() as AddressInfo).port}`;
  global.fetch = fetched;
  // The address is read when the chain is built.
  ({ graphQLClient: client } = jest.requireActual<typeof import('./client')>('./client'));
});

afterAll(() => new Promise((resolve) => server.close(resolve)));

const soon = setImmediate;
const fetched = jest.fn(realFetch);
const TOKEN = 'eyJhbGciOi.eyJzdWIiOi.first';
const sessionWith = (token: string, username = 'ana'): IdentitySession => ({
  getIdToken: () => ({ getJwtToken: () => token }),
  getAccessToken: () => ({ payload: { username } }),
});
const refresh = jest.fn();

beforeEach(() => {
  received = [];
  answers = [];
  connectionStatus.staticConnectionStatus.current = { isConnected: true, type: 'wifi' };
  // No wait between two attempts.
  jest.spyOn(global, 'setTimeout').mockImplementation(((run: () => void) => soon(run)) as never);
  refresh.mockReset().mockResolvedValue(sessionWith('second'));
  registerRequestContext({
    getCurrentSession: async () => sessionWith(TOKEN),
    forceRefreshGetCurrentSession: refresh,
    getStoreLocalTime: () => '2026-12-22T18:00:00-05:00',
  });
  setHeaders(Header.LANGUAGE, 'en');
});

const query = (name: string, directive = '') =>
  gql(`query ${name}($input: Input) ${directive} { answer(input: $input) }`);
const mutation = (name: string) => gql(`mutation ${name} { answer }`);
const ask = (document: DocumentNode, variables = {}, context = {}) =>
  client.query({ query: document, variables, context, fetchPolicy: 'no-cache' });
const sentNames = () => received.map(({ url }) => url.searchParams.get('operationName'));

it('sends to the gateway who asks, in which language and at which time', async () => {
  setHeaders(Header.LANGUAGE, 'fr');
  const input = { __typename: 'Input', lines: [{ __typename: 'Line', id: 1, note: null }] };
  const { data } = await ask(query('GetMe', '@authRequired'), { input });

  expect(data).toEqual({ answer: 'yes' });
  const [call] = received;
  expect(call).toMatchObject({
    method: 'POST',
    headers: {
      authorization: `Bearer ${TOKEN}`,
      'x-ui-language': 'fr',
      'x-ui-platform': 'app',
      'x-user-datetime': '2026-12-22T18:00:00-05:00',
    },
    body: { operationName: 'GetMe', variables: { input: { lines: [{ id: 1, note: null }] } } },
  });
  expect(call?.body.query).not.toContain('authRequired');
  expect(sentNames()).toEqual(['GetMe']);

  await ask(query('GetRestaurant'));
  const restaurantTime = new Date(received[1]?.headers['x-user-datetime'] as string);
  expect(Math.abs(restaurantTime.getTime() - Date.now())).toBeLessThan(60_000);
});

it('keeps what needs a guest on the phone while nobody is signed in', async () => {
  registerRequestContext({ getCurrentSession: async () => null });
  const warn = jest.spyOn(logger, 'warn');
  const error = jest.spyOn(logger, 'error');
  await expect(ask(query('GetMe', '@authRequired'))).rejects.toThrow(
    'Fetch query [GetMe] cancelled.',
  );
  expect(received).toHaveLength(0);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(error).not.toHaveBeenCalled();
});

describe('when the gateway refuses the token', () => {
  it.each([
    ['an ordinary query', query('GetMe', '@authRequired')],
    ['a query that goes out by its hash', query('StoreMenu', '@useCache')],
  ])('renews it once and sends %s again', async (_kind, document) => {
    answers = [refuseWith('UNAUTHENTICATED')];
    await expect(ask(document)).resolves.toMatchObject({ data: { answer: 'yes' } });
    expect(refresh).toHaveBeenCalledTimes(1);
    expect(received.map(({ headers }) => headers.authorization)).toEqual([
      `Bearer ${TOKEN}`,
      'Bearer second',
    ]);
    expect(received[1]?.method).toBe(received[0]?.method);
  });

  it('gives up when it refuses the new one, or when there is none', async () => {
    const log = jest.spyOn(logger, 'error');
    answers = [refuseWith('UNAUTHENTICATED'), refuseWith('UNAUTHENTICATED')];
    await expect(ask(query('GetMe'))).rejects.toThrow('UNAUTHENTICATED');
    expect(refresh).toHaveBeenCalledTimes(1);
    expect(received).toHaveLength(2);

    refresh.mockRejectedValue(new Error('Signed out elsewhere'));
    answers = [refuseWith('UNAUTHENTICATED', 'Token expired')];
    const failure = await ask(query('GetMe')).catch((error: unknown) => error);
    expect(parseGraphQLErrorCodes(failure)).toMatchObject([
      { errorCode: 'UNAUTHENTICATED', message: 'Token expired' },
    ]);
    expect(lacksSession(failure)).toBe(true);
    expect(JSON.stringify(log.mock.calls)).not.toContain(TOKEN);
  });
});

it('logs an answer’s errors by operation and gives the guest the server’s own words', async () => {
  const log = jest.spyOn(logger, 'error').mockClear();
  answers = [refuseWith('PAYMENTS_ERROR', 'Declined')];
  await expect(ask(query('Pay'))).rejects.toThrow(/^Declined$/);
  expect(log).toHaveBeenCalledTimes(1);
  expect(log.mock.calls[0]?.[0]).toMatchObject({
    message: 'GraphQL error calling Pay: Declined',
    operationName: 'Pay',
  });
});

it('sends cached queries by their hash, and in full when the gateway doesn’t know it', async () => {
  const document = gql('query StoreMenu @useCache { answer: answer_LANG_ }');
  await ask(document);
  expect(received[0]?.method).toBe('GET');
  const { searchParams } = received[0]!.url;
  expect(searchParams.has('query')).toBe(false);
  const hash = JSON.parse(searchParams.get('extensions') ?? '{}').persistedQuery.sha256Hash;

  answers = [refuseWith('PERSISTED_QUERY_NOT_FOUND')];
  await ask(document);
  expect(received).toHaveLength(3);
  expect(received[2]).toMatchObject({
    method: 'POST',
    body: { extensions: { persistedQuery: { sha256Hash: hash } } },
  });
  expect(received[2]?.body.query).toContain('answer_LANG_');
  expect(received[2]?.body.query).not.toContain('useCache');
});

describe('when the network fails', () => {
  const times = (count: number, answer: Answer) => Array.from({ length: count }, () => answer);

  it.each([
    ['a query whose answer was cut off', query('GetMe'), [cutOff, cutOff], 3],
    ['a query that the gateway failed', query('GetMe'), [answerWith({}, 500)], 1],
    ['a mutation that may have been carried out', mutation('CommitOrder'), [cutOff], 1],
    ['a mutation that may be repeated', mutation('PriceOrder'), [cutOff], 2],
    // Four repeats by default; then the queue tries once more, with as many.
    ['a query that never gets through', query('GetMe'), times(10, cutOff), 10],
  ])('sends %s as often as it may', async (_what, document, failures, count) => {
    answers = [...failures];
    reportStatus(true);
    const isQuery = document.loc?.source.body.startsWith('query');
    const result = isQuery ? ask(document) : client.mutate({ mutation: document });
    await result.catch(() => undefined);
    expect(received).toHaveLength(count);
  });

  const log = jest.spyOn(logger, 'info');
  beforeEach(() => log.mockClear());
  const untilWaiting = async (count: number) => {
    const isQueued = ([record]: unknown[]) => JSON.stringify(record).includes('to the queue');
    while (log.mock.calls.filter(isQueued).length < count) await new Promise(soon);
  };

  it('sends what waited once, the newest first', async () => {
    reportStatus(false);
    answers = times(5, cutOff);
    const settled: Promise<unknown>[] = [];
    const names = ['First', 'PriceOrder', 'Third'];
    for (const [at, name] of names.entries()) {
      const isChange = name === 'PriceOrder';
      settled.push(isChange ? client.mutate({ mutation: mutation(name) }) : ask(query(name)));
      await untilWaiting(at + 1);
    }
    // A poll asks the same again soon, and would only push the others out.
    await expect(ask(query('First'), {}, POLL)).rejects.toBeDefined();
    // A press is wanted now or not at all, even when other requests can wait for the same answer.
    await expect(ask(query('First'), {}, AFTER_PRESS)).rejects.toBeDefined();
    fetched.mockClear();

    reportStatus(true);
    await Promise.all(settled);
    const sent = fetched.mock.calls
      .map(([url]) => new URL(url as string).searchParams.get('operationName'))
      // The logger posts its records meanwhile.
      .filter(Boolean);
    expect(sent).toEqual(names.toReversed());
  });

  const UPDATE_ME = gql('mutation UpdateMe($name: String) { answer(name: $name) }');
  const save = (name: string) => client.mutate({ mutation: UPDATE_ME, variables: { name } });
  const savedNames = () => received.map(({ body }) => body.variables?.name).filter(Boolean);
  const silence: Answer = () => undefined;

  it('never lets an older profile win over a newer one, nor a lost answer hold it up', async () => {
    const { setInterval } = global;
    jest
      .spyOn(global, 'setInterval')
      .mockImplementation(((run: () => void) => setInterval(run, 1000)) as never);
    reportStatus(true);
    answers = [silence, cutOff];
    await Promise.all([save('first'), save('second'), ask(query('GetMe'))]);
    expect(savedNames()).toEqual(['first', 'first', 'second']);
    jest.mocked(global.setInterval).mockRestore();
  });

  it('ends what a guest has left behind instead of doing it in another’s name', async () => {
    reportStatus(false);
    answers = [cutOff];
    const waiting = save('Ana');
    await untilWaiting(1);
    const next = save('Ana B.');
    await new Promise(soon);
    keepOnlyRequestsOf(null);
    for (const left of [waiting, next]) await expect(left).rejects.toThrow('its guest has left');

    // A session may also run out, and somebody else sign in.
    reportStatus(true);
    answers = [refuseWith('UNAUTHENTICATED')];
    refresh.mockResolvedValue(sessionWith('second', 'ben'));
    received = [];
    await expect(save('Ana')).rejects.toThrow('UNAUTHENTICATED');
    expect(savedNames()).toEqual(['Ana']);
  });
});

it('asks what follows a change also when its answer is lost, and makes no failure of what is made', async () => {
  const me = client.watchQuery({ query: query('GetMe'), fetchPolicy: 'network-only' });
  const watching = me.subscribe({ error: () => undefined });
  while (received.length < 1) await new Promise(soon);
  const change = () =>
    client.mutate({
      mutation: mutation('SaveDeliveryAddress'),
      refetchQueries: ['GetMe'],
      awaitRefetchQueries: true,
    });
  answers = [cutOff];
  await expect(change()).rejects.toBeDefined();
  while (received.length < 3) await new Promise(soon);
  answers = [ok, refuseWith('INTERNAL_SERVER_ERROR')];
  await expect(change()).resolves.toMatchObject({ data: { answer: 'yes' } });
  while (received.length < 5) await new Promise(soon);
  const saved = ['SaveDeliveryAddress', 'GetMe'];
  expect(sentNames()).toEqual(['GetMe', ...saved, ...saved]);
  watching.unsubscribe();
});

describe('the content service', () => {
  const GET_SECTION = gql`
    query GetSection($id: ID) {
      section(id: $id) {
        __typename
        name {
          __typename
          locale: en
          localeRaw: enRaw
        }
        title_LANG_
      }
    }
  `;
  const askContent = (variables = {}) =>
    ask(GET_SECTION, variables, { uri: `${mockAddress}/content/graphql` });

  it('is asked in the guest’s language, without the guest’s token', async () => {
    answers = [answerWith({}, 500), answerWith({ data: { section: null } })];
    setHeaders(Header.LANGUAGE, 'fr');
    await askContent({ id: 'sides' });
    // Any failure of it is worth another try.
    expect(received).toHaveLength(2);
    const { method, url, headers } = received[1]!;
    expect(method).toBe('GET');
    expect(url.pathname).toBe('/content/graphql');
    expect(headers.authorization).toBeUndefined();
    expect(Object.fromEntries(url.searchParams)).toEqual({
      operationName: 'GetSection',
      variables: '{"id":"sides"}',
      query: 'query GetSection($id:ID){section(id:$id){name{locale:fr localeRaw:frRaw}titlefr}}',
    });
  });

  it('gets long questions in the body', async () => {
    answers = [answerWith({ data: { section: null } })];
    const id = 'x'.repeat(7500);
    await askContent({ id });
    expect(received[0]).toMatchObject({ method: 'POST', body: { variables: `{"id":"${id}"}` } });
    expect(sentNames()).toEqual(['GetSection']);
  });
});
