import { act, screen } from '@testing-library/react-native';
import { router, useRoute } from 'expo-router';
import { DeviceEventEmitter } from 'react-native';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { MenuHeaderNavigation } from './header-navigation';

jest.mock('expo-router', () => ({
  router: { back: jest.fn(), canGoBack: () => true, dismissTo: jest.fn() },
  useIsFocused: () => true,
  useRoute: jest.fn(),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));
jest.mock('@/components/product/delivery-fees-stripe/delivery-fees-stripe', () => ({
  DeliveryFeesStripe: () => null,
}));

const pressPhonesBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

test("the phone's back leads from a linked section to the menu, else to where the guest was", () => {
  jest.mocked(useRoute).mockReturnValue({ path: '/menu/section/burgers' } as never);
  renderInApp(<MenuHeaderNavigation title="Burgers" />);
  pressPhonesBack();
  expect(router.dismissTo).toHaveBeenCalledWith('/menu');
  expect(router.back).not.toHaveBeenCalled();
  screen.unmount();

  jest.mocked(useRoute).mockReturnValue({} as never);
  renderInApp(<MenuHeaderNavigation title="Burgers" />);
  pressPhonesBack();
  expect(router.back).toHaveBeenCalledTimes(1);
});
