import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { MoneyContext } from '@/state/ui/money';

import { Currency } from './currency';

const show = (props: ComponentProps<typeof Currency>) => {
  const formatCurrencyForLocale = (cents: number) => `$${(cents / 100).toFixed(2)}`;
  render(
    <RuvProvider theme={theme}>
      <MoneyContext
        value={{ formatCurrencyForLocale } as ComponentProps<typeof MoneyContext>['value']}
      >
        <Currency testID="price" {...props} />
      </MoneyContext>
    </RuvProvider>,
  );
};

it.each([
  [{}, '$0.00'],
  [{ amount: 150, prefix: '+', suffix: ' each' }, '+$1.50 each'],
  [{ amount: 150, prefix: '+', hideCurrencySymbol: true }, '+1.50'],
])('shows and reads out %o', (props, text) => {
  show(props);
  expect(screen.getByLabelText(text)).toHaveTextContent(text);
});

it("lets a caller name it, and shows no price that isn't known yet", () => {
  show({ amount: 150, textProps: { accessibilityLabel: 'Total' } });
  expect(screen.getByLabelText('Total')).toHaveTextContent('$1.50');
  screen.unmount();
  show({ amount: 150, prefix: '+', isLoading: true });
  expect(screen.queryByText(/\d|\+/)).toBeNull();
});
