import { act, fireEvent, screen } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';
import { Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { usePromoCodeDrawer } from './use-promo-code-drawer';

jest.mock('./use-redeem-promo-code', () => ({ useRedeemPromoCode: () => {} }));

const frame = { x: 0, y: 0, width: 360, height: 740 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

function Page() {
  const { openPromoCodeDrawer, promoCodeDrawer } = usePromoCodeDrawer({ onAdded: () => {} });
  return (
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <RuvProvider theme={theme}>
        <Text onPress={openPromoCodeDrawer}>Open</Text>
        {promoCodeDrawer}
      </RuvProvider>
    </SafeAreaProvider>
  );
}

it("opens a phone's keyboard once the sheet stands, which is too early before", async () => {
  jest.useFakeTimers();
  renderInApp(<Page />, { auth: { isSessionLoading: false } });
  fireEvent.press(screen.getByText('Open'));
  expect(screen.getByTestId('promo-code-input')).not.toHaveProp('autoFocus', true);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(TextInput.prototype.focus).toHaveBeenCalledTimes(1);
});

it('takes the code of a link also into the field that the guest has left open', async () => {
  jest.useFakeTimers();
  const auth = { isSessionLoading: false, user: { loyaltyId: 'ann' } };
  const { changeApp } = renderInApp(<Page />, { auth });
  fireEvent.press(screen.getByText('Open'));
  expect(screen.getByTestId('promo-code-input').props.value).toBe('');

  jest.mocked(useLocalSearchParams).mockReturnValue({ promoCode: 'SHAKE' });
  changeApp({ auth: { ...auth } });
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(screen.getByTestId('promo-code-input').props.value).toBe('SHAKE');
});
