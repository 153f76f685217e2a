import { renderAsync } from '@testing-library/react-native';

import { Freeze } from '@/platform/screen-containers/freeze';
import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';

import { useFirstShortCode } from './use-first-short-code';

it('asks for a code again at a visit that finds none, as the next guest does', async () => {
  jest.useFakeTimers();
  const generateShortCode = jest.fn();
  const value = { shortCodeState: ShortCodeState.None, generateShortCode } as never;
  const Page = () => {
    useFirstShortCode(true);
    return null;
  };
  const show = (isInSight: boolean) => (
    <InRestaurantRedemptionContext value={value}>
      <Freeze freeze={!isInSight}>
        <Page />
      </Freeze>
    </InRestaurantRedemptionContext>
  );
  const { rerenderAsync } = await renderAsync(show(true));
  await jest.advanceTimersByTimeAsync(0);
  expect(generateShortCode).toHaveBeenCalledTimes(1);
  await rerenderAsync(show(false));
  await rerenderAsync(show(true));
  await jest.advanceTimersByTimeAsync(0);
  expect(generateShortCode).toHaveBeenCalledTimes(2);
});
