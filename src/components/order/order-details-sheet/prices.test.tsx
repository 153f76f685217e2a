import { screen } from '@testing-library/react-native';

import type { OrderFragment } from '@/generated/graphql-gateway';
import '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { OrderPricesDetails } from './prices';

it('lists everything that the total is made of', () => {
  const cart = {
    subTotalCents: 1198,
    taxCents: 84,
    fees: [
      { name: 'order', totalCents: 35 },
      { name: 'bag', totalCents: 10 },
    ],
  };
  renderInApp(<OrderPricesDetails serverOrder={{ cart } as unknown as OrderFragment} />, {
    flags: { 'enable-fees-on-order-receipt': true },
    money: { formatCurrencyForLocale: (cents: number) => `${cents} ¢` },
  });
  const amounts = screen.getAllByText(/¢$/).map(({ props }) => parseInt(props.children, 10));
  expect(amounts).toEqual([1198, 35, 10, 84]);
  expect(screen.getByText('Restaurant Fee')).toBeVisible();
});
