import { fireEvent, screen } from '@testing-library/react-native';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { AddToCartButton } from './add-to-cart-button';

jest.mock('./use-product-takeover', () => ({ useProductTakeover: () => ({}) }));

it.each([
  ['can be lowered to what the order still takes', 1, [[2]]],
  ["isn't asked for when the order takes no more", 0, []],
])('the quantity %s', (_name, maxQuantity, changes) => {
  const setProductQuantity = jest.fn();
  const page = { productQuantity: 3, setProductQuantity };
  const rest = { productName: 'fries', price: '$6.00', isEdit: false, onPress: () => true };
  renderInApp(<AddToCartButton {...rest} {...{ page, maxQuantity }} isLimitReached />, {
    providers: [({ children }) => <RuvProvider theme={theme}>{children}</RuvProvider>],
  });
  expect(screen.getByText('Limit Reached')).toBeVisible();
  for (const minus of screen.queryAllByLabelText('One fries less')) fireEvent.press(minus);
  expect(setProductQuantity.mock.calls).toEqual(changes);
});
