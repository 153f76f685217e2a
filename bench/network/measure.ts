import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { ApolloClient, gql, InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';

import { forgetReadContent, getConfiguredCache } from '@/remote/graphql/cache';
import { registerRequestContext } from '@/remote/graphql/request-context';

import { runningConfig } from '../../tools/jest/app-info';

const REQUESTS = 1500;
const READS = 60;

const median = (values: number[]): number =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

const items = Array.from({ length: 1000 }, (_, at) => ({
  __typename: 'Item',
  _id: `item-${at}`,
  name: { __typename: 'LocaleString', locale: `Flame-grilled burger ${at}` },
  price: 500 + at,
  calories: 300 + at,
  isAvailable: at % 7 > 0,
  image: { __typename: 'Image', asset: { __typename: 'Asset', _id: `image-${at}` } },
}));
const MENU = gql`
  query Menu($storeId: ID) {
    menu(storeId: $storeId) {
      _id
      name {
        locale: en
      }
      price
      calories
      isAvailable
      image {
        asset {
          _id
        }
      }
    }
  }
`;
const ORDER = gql`
  query Order($id: ID) @authRequired {
    order(id: $id) {
      tovarOrderId
      status
    }
  }
`;

async function measureRequests() {
  const answer = JSON.stringify({
    data: { order: { __typename: 'Order', tovarOrderId: '1', status: 'PRICE_SUCCESSFUL' } },
  });
  const server = createServer((request, response) => {
    request.resume();
    request.on('end', () => {
      response.writeHead(200, { 'content-type': 'application/json' }).end(answer);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/graphql`;

  // The chain reads its address when it is built.
  runningConfig.serviceAddresses = { gateway: address };
  const { graphQLClient } = await import('@/remote/graphql/client');
  const session = {
    getIdToken: () => ({ getJwtToken: () => 'token' }),
    getAccessToken: () => ({ payload: { username: 'guest' } }),
  };
  registerRequestContext({ getCurrentSession: async () => session });

  const body = JSON.stringify({ operationName: 'Order', variables: { id: '1' }, query: 'query' });
  const headers = { 'content-type': 'application/json' };
  const bareClient = new ApolloClient({
    cache: new InMemoryCache(),
    link: new BaseHttpLink({ uri: address }),
  });
  const options = { query: ORDER, variables: { id: '1' }, fetchPolicy: 'no-cache' } as const;
  const ways = {
    bare: async () => (await fetch(address, { method: 'POST', headers, body })).json(),
    client: () => bareClient.query(options),
    chain: () => graphQLClient.query(options),
  };
  const times = { bare: [] as number[], client: [] as number[], chain: [] as number[] };
  // By turns, so that both meet the same machine.
  for (let at = 0; at < REQUESTS; at += 1) {
    for (const way of ['bare', 'client', 'chain'] as const) {
      const start = performance.now();
      await ways[way]();
      if (at > REQUESTS / 3) times[way].push(performance.now() - start);
    }
  }
  server.close();
  server.closeAllConnections();
  return {
    bare: median(times.bare),
    client: median(times.client),
    chain: median(times.chain),
  };
}

function measureReads() {
  const cache = getConfiguredCache();
  const text = JSON.stringify({ menu: items });
  const options = { query: MENU, variables: { storeId: '1' } };
  const time = (run: () => unknown) => {
    const start = performance.now();
    run();
    return performance.now() - start;
  };
  const times = {
    parse: [] as number[],
    write: [] as number[],
    first: [] as number[],
    again: [] as number[],
  };
  for (let at = 0; at < READS; at += 1) {
    times.parse.push(time(() => JSON.parse(text)));
    times.write.push(time(() => cache.writeQuery({ ...options, data: { menu: items } })));
    forgetReadContent();
    times.first.push(time(() => cache.readQuery(options)));
    times.again.push(time(() => cache.readQuery(options)));
  }
  if (cache.readQuery<{ menu: object[] }>(options)?.menu.length !== items.length) {
    throw new Error('The menu was not read whole');
  }
  return Object.fromEntries(Object.entries(times).map(([name, values]) => [name, median(values)]));
}

void measureRequests().then((requests) => {
  process.stdout.write(JSON.stringify({ requests, reads: measureReads() }));
  process.exit(0);
});
