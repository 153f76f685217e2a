import { startTrace } from '@/utils/performance/trace-lite';

import { operationNameTracingFetch } from './traced-fetch';

jest.mock('@/utils/performance/trace-lite', () => ({ startTrace: jest.fn() }));

const GATEWAY = 'https://gateway.example/graphql';
const bodyOf = (operationName: string, variables: object = {}) =>
  JSON.stringify({ operationName, variables });

it.each([
  ['any operation', GATEWAY, bodyOf('GetMe'), `${GATEWAY}?operationName=GetMe`, 'GetMe'],
  [
    'a search by its kind',
    GATEWAY,
    bodyOf('GetRestaurants', { input: { filter: 'NEARBY' } }),
    `${GATEWAY}?operationName=GetRestaurants`,
    'GetRestaurants_NEARBY',
  ],
  [
    'orders by their states, in the order of the states',
    GATEWAY,
    bodyOf('GetUserOrders', { statuses: ['UPDATE_SUCCESSFUL', 'INSERT_SUCCESSFUL'] }),
    `${GATEWAY}?operationName=GetUserOrders`,
    'GetUserOrders_INSERT_SUCCESSFUL,UPDATE_SUCCESSFUL',
  ],
  [
    'a GET by its address',
    `${GATEWAY}?operationName=Menu`,
    undefined,
    `${GATEWAY}?operationName=Menu`,
    'Menu',
  ],
  ['nothing without a name', GATEWAY, '{}', GATEWAY, undefined],
])('names %s', async (_what, url, body, sentUrl, trace) => {
  const stop = jest.fn();
  const start = jest.mocked(startTrace).mockReset().mockReturnValue({ stop });
  global.fetch = jest.fn().mockRejectedValue(new Error('fetch failed'));
  await expect(operationNameTracingFetch(url, { body })).rejects.toThrow('fetch failed');
  expect(fetch).toHaveBeenCalledWith(sentUrl, { body });
  expect(start.mock.calls).toEqual(trace ? [[`gql_op_${trace}`]] : []);
  expect(stop).toHaveBeenCalledTimes(trace ? 1 : 0);
});
