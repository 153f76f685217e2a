import { screen } from '@testing-library/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { OffersDetail } from './offer-detail';

const mockList = {
  offerListItems: [] as object[],
  offersInCart: [],
  sanityOfferListItems: [] as object[],
  loading: false,
  hasFailed: true,
};
jest.mock('@/state/order/offers-list', () => ({ useOffersList: () => ({ ...mockList }) }));
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => ({ loyaltyUserId: 'ann' }) }));
jest.mock('../incentive/details', () => ({ IncentiveDetails: () => 'The offer' }));

const frame = { x: 0, y: 0, width: 360, height: 740 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

function openPage() {
  jest.mocked(useLocalSearchParams).mockReturnValue({ loyaltyEngineId: 'duo' });
  const auth = { isAuthenticated: true, loading: false };
  const { changeApp } = renderInApp(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <OffersDetail />
    </SafeAreaProvider>,
    { auth },
  );
  return (change: Partial<typeof mockList>) => {
    Object.assign(mockList, change);
    changeApp({ auth: { ...auth } });
  };
}

it('calls an offer unavailable only when somebody has said so', () => {
  const changeList = openPage();
  expect(screen.getByText('Reload')).toBeTruthy();
  expect(router.dismiss).not.toHaveBeenCalled();

  changeList({ hasFailed: false });
  expect(router.dismiss).toHaveBeenCalledTimes(1);
});

it('stays, with the code that it shows, when a used offer leaves the list', () => {
  const duo = { loyaltyEngineId: 'duo' };
  mockList.offerListItems = [{ ...duo, __apptype: 'AppSystemwideOffer' }];
  const changeList = openPage();
  changeList({
    offerListItems: [],
    sanityOfferListItems: [{ ...duo, __typename: 'SystemwideOffer' }],
    hasFailed: true,
  });
  expect(screen.root).toHaveTextContent('The offer');
});
