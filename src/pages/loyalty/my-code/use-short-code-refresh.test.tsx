import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useShortCodeRefresh } from './use-short-code-refresh';

it('renews the code of the last run once it is known whose it is', () => {
  const generateShortCode = jest.fn();
  const value = { shortCodeState: ShortCodeState.Expired, generateShortCode } as never;
  const { changeApp } = renderHookInApp(useShortCodeRefresh, {
    auth: { user: null },
    network: { isInternetReachable: true },
    providers: [
      function Redemption({ children }) {
        return (
          <InRestaurantRedemptionContext value={value}>{children}</InRestaurantRedemptionContext>
        );
      },
    ],
  });
  expect(generateShortCode).not.toHaveBeenCalled();
  changeApp({ auth: { user: { loyaltyId: 'ann' } } });
  expect(generateShortCode).toHaveBeenCalledTimes(1);
});
