/*
 * Checks when the warning about prices appears and which of its two sections it shows. Each case
 * compares a server subtotal with a requested 500 cents and may add a failure or a running retry.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { PriceMismatchInternalOnly } from './price-mismatch';

// Messages come back as their ids, which is why `MISMATCH` is an id while `FAILURE`, written out
// in the component, is the text itself.
jest.mock('@/state/intl/format-message', () => ({
  useFormatMessage:
    () =>
    ({ id }: { id: string }) =>
      id,
}));
jest.mock('@/components/currency', () => ({ Currency: () => null }));

type Props = ComponentProps<typeof PriceMismatchInternalOnly>;

const MISMATCH = 'priceMismatchDetected';
const FAILURE = 'Pricing Error';

it.each([
  ['the same price', { subTotalCents: 500 }, {}, []],
  ['no price yet', { subTotalCents: 0 }, {}, []],
  ['another price', { subTotalCents: 600 }, {}, [MISMATCH]],
  ['a failure', { subTotalCents: 0 }, { priceOrderFailure: true }, [FAILURE]],
  [
    'a failure that is being mended',
    { subTotalCents: 0 },
    { priceOrderFailure: true, isOrderPricingRetryInProgress: true },
    [],
  ],
  [
    'both',
    { subTotalCents: 600 },
    { priceOrderFailure: true, isOrderPricingRetryInProgress: true },
    [MISMATCH, FAILURE],
  ],
])('tells of %s', (_case, cart, state, titles) => {
  // Both errors are present in every case, so whether their text shows depends on the failure
  // section alone. The last assertion relies on that.
  const orderErrors = { orderInjectionErrors: { isTimeoutError: true, isMenuError: true } };
  render(
    <RuvProvider theme={theme}>
      <PriceMismatchInternalOnly
        requestedAmountCents={500}
        priceOrderFailure={false}
        isOrderPricingRetryInProgress={false}
        serverOrder={{ cart, orderErrors } as Props['serverOrder']}
        {...state}
      />
    </RuvProvider>,
  );
  // The filter keeps the order of this array, so a case expecting both titles has to list the
  // mismatch first.
  const shown = [MISMATCH, FAILURE].filter((title) => screen.queryByText(title));
  expect(shown).toEqual(titles);
  const errors = screen.queryByText('Timeout Error, Menu Error');
  expect(Boolean(errors)).toBe(titles.includes(FAILURE));
});
