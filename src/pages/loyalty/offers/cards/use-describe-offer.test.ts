import { actions, store } from '@/state/global-state';
import { getConfigValue } from '@/utils/environment/get-config-value';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useDescribeOffer } from './use-describe-offer';

jest.mock('@/state/loyalty/marquell/use-loyalty-marquell', () => ({
  useLoyaltyMarquell: () => ({
    data: { seasonalPromoConfig: { configOffers: [{ _id: 'seasonal' }] } },
    loading: false,
  }),
}));

const [dataset] = getConfigValue({ key: 'marquellOfferIds', defaultValue: [] });
const offers = ['plain', 'seasonal', dataset!.QUARTERLY_FREE_GRANDEL].map((cmsId) => ({ cmsId }));

it.each([
  ['a member', 'ACTIVE', true, 3],
  ['a former member', 'INACTIVE', true, 1],
  ['a member while the partnership rests', 'ACTIVE', false, 1],
])('shows the retail partner’s offers to its members only: %s', (_who, status, isOpen, shown) => {
  const partnerUserData = [{ partner: 'MARQUELL', status }];
  store.dispatch(actions.loyalty.setUser({ id: 'ann', points: 0, partnerUserData } as never));
  const flags = { 'enable-marquell-plus-integration': isOpen };
  const { result } = renderHookInApp(useDescribeOffer, { flags });
  expect(offers.filter(result.current.isShownToGuest)).toHaveLength(shown);
});
