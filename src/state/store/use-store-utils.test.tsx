import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import { of, throwError } from 'rxjs';

import { logger } from '@/utils/logger';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import type { Store } from './record';
import { getRestaurantsByStoreNumber } from './restaurant-documents';
import { createTestStore } from './test-store';
import { usePosDataQuery } from './use-pos-data-query';
import { useStoreUtils } from './use-store-utils';

jest.mock('./restaurant-documents');

const UNKNOWN =
  'available deliveryHours diningRoomHours driveThruHours mobileOrderDriveThruHours ' +
  'fastestServiceMode isNonTraditional isOneMenu serviceModeHours dayPartHours isOrderEtaEnabled ' +
  'accessInstructions futureServiceHours orderEtaValue timezone';
const live = {
  __typename: 'Restaurant',
  ...Object.fromEntries(UNKNOWN.split(' ').map((field) => [field, null])),
  localTime: '2026-07-08T12:00:00-04:00',
};

const gateway = { surcharge: 0, isAway: false, hasPrices: true };

/** A gateway with one price per restaurant and kind of service. */
function render<Result, Props>(use: (props: Props) => Result, initialProps: Props) {
  const sent: string[] = [];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ operationName, variables }) => {
      sent.push([operationName, variables.storeId, variables.serviceMode].join(' ').trim());
      if (gateway.isAway || variables.storeId === 'cut') return throwError(() => new Error('cut'));
      if (variables.storeId === 'bad') return of({ errors: [new GraphQLError('bad')] });
      if (operationName === 'GetRestaurant') return of({ data: { restaurant: live } });
      const price = variables.serviceMode === 'delivery' ? 599 : 499;
      const plusV3 = { [variables.storeId as string]: price + gateway.surcharge };
      return of({ data: { plusV3: gateway.hasPrices ? plusV3 : null } });
    }),
  });
  const Gateway = ({ children }: { children: React.ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  let props = initialProps;
  const { result, changeApp } = renderHookInApp(() => use(props), {
    network: { sanityEndpoints: { groq: 'content' } },
    serviceMode: { isDelivery: false },
    providers: [Gateway],
  });
  const rerender = (next: Props, isDelivery = false) => {
    props = next;
    changeApp({ serviceMode: { isDelivery } });
  };
  return { sent, result, rerender };
}

const settle = () => act(async () => {});

beforeEach(() => {
  jest.spyOn(logger, 'error').mockReturnValue(undefined);
});

it('lays the live record over the document', async () => {
  const document = createTestStore({ name: 'Ocean Drive', localTime: 'old', available: false });
  jest.mocked(getRestaurantsByStoreNumber).mockResolvedValue([document]);
  const { result } = render(useStoreUtils, { store: {} as Store });
  await expect(result.current.fetchStore('1101')).resolves.toMatchObject({
    name: 'Ocean Drive',
    localTime: live.localTime,
    available: true,
    diningRoomHours: null,
  });

  await expect(result.current.fetchStore('bad')).resolves.toBeUndefined();
  expect(logger.error).toHaveBeenCalledWith({
    message: "Failed to query 'GetRestaurant' with 'storeId: bad'",
    errors: [expect.objectContaining({ message: 'bad' })],
  });
  await expect(result.current.fetchStore('cut')).rejects.toThrow('cut');
});

it('keeps what it knows of the restaurant when the content service has nothing', async () => {
  const store = createTestStore({ name: 'Ocean Drive', localTime: 'old' });
  const { result } = render(useStoreUtils, { store });
  await settle();
  jest.mocked(getRestaurantsByStoreNumber).mockRejectedValue(new Error('down'));
  const refreshed = { name: store.name, localTime: live.localTime };
  await expect(result.current.fetchStore('1101')).resolves.toMatchObject(refreshed);
  await expect(result.current.fetchStore('2201')).rejects.toThrow('down');
  jest.mocked(getRestaurantsByStoreNumber).mockResolvedValue([]);
  await expect(result.current.fetchStore('1101')).resolves.toMatchObject(refreshed);
  await expect(result.current.fetchStore('2201')).resolves.toBeUndefined();
});

it("never shows one restaurant's prices for another, and asks for each once", async () => {
  const { result, rerender, sent } = render(useStoreUtils, {
    store: createTestStore({ number: 'a' }),
  });
  expect(result.current.prices).toBeNull();
  await settle();
  expect(result.current.prices).toEqual({ a: 499 });

  rerender({ store: createTestStore({ number: 'b' }) });
  expect(result.current.prices).toBeNull();
  await settle();
  expect(result.current.prices).toEqual({ b: 499 });

  rerender({ store: createTestStore({ number: 'b' }) }, true);
  expect(result.current.prices).toBeNull();
  await settle();
  expect(result.current.prices).toEqual({ b: 599 });

  rerender({ store: createTestStore({ number: 'a' }) });
  await settle();
  expect(result.current.prices).toEqual({ a: 499 });
  expect(sent).toEqual(['plusDataV3 a pickup', 'plusDataV3 b pickup', 'plusDataV3 b delivery']);
});

it('renews the prices on demand, and keeps them when that fails', async () => {
  const { result } = render(useStoreUtils, { store: createTestStore({ number: 'd' }) });
  const renew = () => act(async () => void result.current.refetchPosData({ forceRefresh: true }));
  await settle();
  gateway.surcharge = 50;
  await renew();
  expect(result.current.prices).toEqual({ d: 549 });
  gateway.isAway = true;
  await renew();
  expect(result.current).toMatchObject({ prices: { d: 549 }, isPosDataLoading: false });
  Object.assign(gateway, { surcharge: 0, isAway: false });
});

it('gives a caller the prices of any restaurant, and none when the gateway fails', async () => {
  const { result, sent } = render(usePosDataQuery, { lazy: true });
  await settle();
  expect(sent).toEqual([]);
  const ask = (storeNumber?: string) =>
    act(async () => result.current.refetch({ storeNumber, isDelivery: true }));
  expect(await ask('c')).toEqual({ posData: { c: 599 } });
  // Of a till without prices nothing is kept.
  gateway.hasPrices = false;
  expect(await ask('e')).toEqual({ posData: null });
  gateway.hasPrices = true;
  expect(await ask('e')).toEqual({ posData: { e: 599 } });
  expect(await ask('bad')).toEqual({ posData: null, error: expect.any(Error) });
  expect(await ask()).toEqual({ posData: null });
  expect(result.current).toMatchObject({ data: { posData: null }, isLoading: false });
});
