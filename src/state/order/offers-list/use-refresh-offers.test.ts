import { act } from '@testing-library/react-native';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useRefreshOffers } from './use-refresh-offers';

/** The loyalty engine answers when the test says so. */
const answers: (() => void)[] = [];
const mockLoyalty = {
  loyaltyStandardOffersEnabled: true,
  refetchCmsOffers: async () => {},
  queryLoyaltyOffers: () => new Promise<void>((resolve) => void answers.push(resolve)),
};
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => mockLoyalty }));
jest.mock('@/state/cart/use-cart', () => ({ useCart: () => ({ calculateCartTotal: () => 0 }) }));
jest.mock('@/state/menu/documents/main-menu-context', () => ({
  useMainMenuContext: () => ({ activeDayParts: [] }),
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
