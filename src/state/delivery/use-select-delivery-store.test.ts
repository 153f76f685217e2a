import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act } from '@testing-library/react-native';

import {
  useDeliveryRestaurantLazyQuery,
  useGetDeliveryRestaurantsLazyQuery,
  useGetFirstQuoteLazyQuery,
} from '@/generated/graphql-gateway';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useSelectDeliveryStore } from './use-select-delivery-store';

jest.mock('@/generated/graphql-gateway');
jest.mock('@/state/amplitude/log-event');

const getRestaurant = jest.fn();
const getRestaurants = jest.fn();
const getQuote = jest.fn();
const setDeliveryAddress = jest.fn();
const setQuoteId = jest.fn();
const setDeliverySurchargeFee = jest.fn();

const near = { storeId: 'near', latitude: 25.7, longitude: -80.1 };
const lost = { storeId: 'lost', latitude: null, longitude: null };
const wish = {
  address: { addressLine1: '904 Brickell Ave', city: 'Miami', latitude: 1, longitude: 1 },
  phoneNumber: '+13055550100',
  alias: 'Home',
  isNewAddress: true,
  coordinates: { lat: 25.76, lng: -80.19 },
};

const select = (isQuotedFirst = true, more = {}) => {
  const { result } = renderHookInApp(useSelectDeliveryStore, {
    flags: { 'enable-delivery-first-quote-v2': isQuotedFirst },
    order: { setDeliveryAddress, setQuoteId },
    serviceMode: { setDeliverySurchargeFee },
  });
  return act(() => result.current({ ...wish, ...more }));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(useDeliveryRestaurantLazyQuery).mockReturnValue([getRestaurant] as never);
  jest.mocked(useGetDeliveryRestaurantsLazyQuery).mockReturnValue([getRestaurants] as never);
  jest.mocked(useGetFirstQuoteLazyQuery).mockReturnValue([getQuote] as never);
  getRestaurants.mockResolvedValue({ data: { deliveryRestaurants: { nodes: [lost, near] } } });
});

const answer = (quote: string, storeId = 'near') =>
  getQuote.mockResolvedValue({
    data: { firstQuote: { quote, storeId, quoteId: 'q1', deliverySurchargeFeeCents: 0 } },
  });

it('keeps address and quote only once the restaurant is chosen', async () => {
  answer('QUOTE_SUCCESSFUL');
  const result = await select();
  expect(result).toMatchObject({ status: 'QUOTE_SUCCESSFUL', restaurant: near });
  expect(getRestaurants.mock.lastCall[0].variables.input.coordinates.searchRadius).toBe(6);
  expect(getQuote.mock.lastCall[0].variables.storeAddresses).toMatchObject([{ storeId: 'near' }]);
  expect(setQuoteId).not.toHaveBeenCalled();

  if ('keepDelivery' in result) result.keepDelivery();
  expect(setQuoteId).toHaveBeenCalledWith('q1');
  expect(setDeliveryAddress).toHaveBeenCalledWith(
    expect.objectContaining({ alias: 'Home', latitude: 25.76, longitude: -80.19 }),
  );
  // The surcharge of before stays.
  expect(setDeliverySurchargeFee).not.toHaveBeenCalled();
});

it('asks the older way for a restaurant within metres', async () => {
  const found = { quote: 'QUOTE_SUCCESSFUL', restaurant: near, quoteId: 'q2' };
  getRestaurant.mockResolvedValue({ data: { deliveryRestaurant: found } });
  expect(await select(false)).toMatchObject({ status: 'QUOTE_SUCCESSFUL', restaurant: near });
  expect(getRestaurant.mock.lastCall[0].variables.searchRadius).toBeCloseTo(9656.04);
});

it.each([
  ['QUOTE_ERROR', 'near', 'QUOTE_ERROR'],
  ['QUOTE_REQUESTED', 'near', 'QUOTE_UNAVAILABLE'],
  ['QUOTE_SUCCESSFUL', 'unheard-of', 'QUOTE_UNAVAILABLE'],
])('takes %s from %s for %s', async (quote, storeId, status) => {
  answer(quote, storeId);
  expect(await select()).toEqual({ status });
});

it.each([
  ['no restaurant', { data: { deliveryRestaurants: { nodes: [] } } }, {}, 'QUOTE_UNAVAILABLE'],
  ['a refused search', { error: new CombinedGraphQLErrors({}) }, {}, 'QUOTE_UNAVAILABLE'],
  ['a search without an answer', { error: new Error('cut') }, {}, 'QUOTE_ERROR'],
  ['an unknown place', {}, { coordinates: undefined }, 'UNRECOGNIZED_ADDRESS'],
])('asks for no quote after %s', async (_name, found, more, status) => {
  getRestaurants.mockResolvedValue(found);
  expect(await select(true, more)).toEqual({ status });
  expect(getQuote).not.toHaveBeenCalled();
});
