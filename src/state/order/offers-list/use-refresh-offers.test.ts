import { act } from '@testing-library/react-native';

import { selectors, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useRefreshOffers } from './use-refresh-offers';

/** The loyalty engine answers when the test says so. */
const answers: (() => void)[] = [];
let mockSubtotal = 0;
const mockLoyalty = {
  offersCooldown: { isActive: false },
  loyaltyStandardOffersEnabled: true,
  refetchCmsOffers: async () => {},
  queryLoyaltyOffers: () => new Promise<void>((resolve) => void answers.push(resolve)),
};
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => mockLoyalty }));
jest.mock('@/state/cart/use-cart', () => ({
  useCart: () => ({ calculateCartTotal: () => mockSubtotal }),
}));

const at = (number: string) => ({
  auth: { user: null, loading: false },
  store: { store: { number } },
  serviceMode: { serviceMode: 'TAKEOUT' as never },
});
const answer = (request: number) => act(async () => answers[request]!());

it('has the list when the newest request is answered, whichever answer comes last', async () => {
  const { result, changeApp } = renderHookInApp(useRefreshOffers, at('1101'));
  const refresh = () => act(async () => void result.current.refreshOffers());

  await refresh();
  await refresh();
  await answer(0);
  expect(result.current.hasAnswered).toBe(false);
  await answer(1);
  expect(result.current.hasAnswered).toBe(true);

  await refresh();
  changeApp(at('1102'));
  await refresh();
  await answer(3);
  await answer(2);
  expect(result.current.hasAnswered).toBe(true);
});

it('asks again after the pause between two offers, and with another sum in the cart', async () => {
  const isOutdated = () => selectors.loyalty.selectShouldRefetchOffers(store.getState());
  const { result, changeApp } = renderHookInApp(useRefreshOffers, at('1101'));
  const open = () => act(async () => result.current.refreshOutdatedOffers());
  const pause = (isActive: boolean) => {
    mockLoyalty.offersCooldown = { isActive };
    changeApp({});
  };
  answers.length = 0;
  await open();
  pause(true);
  await open();
  expect(answers).toHaveLength(1);
  pause(false);
  expect(isOutdated()).toBe(true);
  await open();
  expect(answers).toHaveLength(2);

  mockSubtotal = 1598;
  changeApp({});
  expect(answers).toHaveLength(2);
  await open();
  await open();
  expect(answers).toHaveLength(3);
});
