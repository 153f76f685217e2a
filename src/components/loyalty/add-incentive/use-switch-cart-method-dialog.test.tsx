import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';
import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useSwitchCartMethodDialog } from './use-switch-cart-method-dialog';

jest.mock('@/state/cart/use-cart', () => ({ useCart: () => ({ isCartEmpty: true }) }));

it('asks a guest whose order has nothing but a discount, which would be taken twice', () => {
  const code = {
    inRestaurantRedemptionEnabled: true,
    enableOfferRedemption: true,
    inRestaurantRedemptionCart: [],
  } as never;
  const { result } = renderHookInApp(useSwitchCartMethodDialog, {
    providers: [
      ({ children }) => (
        <InRestaurantRedemptionContext value={code}>{children}</InRestaurantRedemptionContext>
      ),
    ],
  });
  expect(result.current.shouldShowSwitchToStoreDialog).toBe(false);
  act(() => void store.dispatch(actions.loyalty.setAppliedOffers([{ id: 'pickup' } as never])));
  expect(result.current.shouldShowSwitchToStoreDialog).toBe(true);
});
