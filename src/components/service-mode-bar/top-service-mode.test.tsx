import { fireEvent, screen } from '@testing-library/react-native';
import { router, usePathname } from 'expo-router';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { TopServiceModeView } from './top-service-mode';

it('leads from the cart to another address, and back to the cart', () => {
  jest.mocked(usePathname).mockReturnValue('/cart');
  renderInApp(
    <RuvProvider theme={theme}>
      <TopServiceModeView heading="Delivery" icon="delivery" isInCart />
    </RuvProvider>,
    {
      serviceMode: { isDelivery: true, serviceMode: null },
      store: { noStoreSelected: true },
      smartAlerts: { tsmSmartAlert: { message: 'Closing soon', linkUrl: '/delivery-address' } },
    },
  );
  for (const [pressed, more] of [
    ['Closing soon', {}],
    ['Delivery', { isChange: 'true' }],
  ] as const) {
    fireEvent.press(screen.getByText(pressed));
    expect(router.navigate).toHaveBeenLastCalledWith({
      pathname: '/delivery-address',
      params: { redirectUrl: '/cart', ...more },
    });
  }
});
