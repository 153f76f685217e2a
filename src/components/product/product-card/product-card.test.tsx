import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { MoneyContext } from '@/state/ui/money';

import { ListCardGroup } from './list-card-group';
import { PriceAndCalories } from './price-and-calories';
import { FLIP_TO_DEFAULT_TIME_MS, ProductCard, type ProductCardProps } from './product-card';

const formatCurrencyForLocale = (cents: number) =>
  `${cents < 0 ? '-' : ''}$${Math.abs(cents / 100).toFixed(2)}`;
const show = (children: ReactNode) =>
  render(
    <RuvProvider theme={theme}>
      <MoneyContext
        value={{ formatCurrencyForLocale } as ComponentProps<typeof MoneyContext>['value']}
      >
        {children}
      </MoneyContext>
    </RuvProvider>,
  );

const press = jest.fn();
const choose = jest.fn();
const showCard = (props: Partial<ProductCardProps> = {}) =>
  show(
    <ProductCard
      productProps={{ name: ' Pickles ' }}
      options={[
        { label: 'None', value: '0' },
        { label: 'Extra', labelSuffix: '+$0.50', value: '1' },
      ]}
      selectedOption={{ _key: '1' }}
      onOptionPress={choose}
      onProductPress={press}
      {...props}
    />,
  );
const tap = () => fireEvent.press(screen.getByText('Pickles'));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it('asks on its back how much it shall be, and turns again with the answer or without one', () => {
  showCard();
  tap();
  expect(press).not.toHaveBeenCalled();
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('Extra +$0.50');
  fireEvent.press(screen.getByText('None'));
  expect(choose).toHaveBeenCalledWith('0');
  tap();
  act(() => jest.advanceTimersByTime(FLIP_TO_DEFAULT_TIME_MS - 1));
  expect(screen.queryByText('Pickles')).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('Pickles')).toBeOnTheScreen();
});

it.each([{ isFlippable: false }, { options: [] }, { onOptionPress: undefined }])(
  'is one button when there is nothing to ask: %o',
  (props) => {
    showCard(props);
    tap();
    expect(press).toHaveBeenCalledTimes(1);
    expect(screen.getByText('Pickles')).toBeOnTheScreen();
  },
);

it.each([
  [{ price: 150, calories: '80 Cal' }, '+$1.50 | 80 Cal'],
  [{ price: 150, showPriceUpcharge: false }, '$1.50'],
  [{ price: -150 }, '-$1.50'],
  [{ price: 0, calories: '80 Cal' }, '80 Cal'],
  [{ price: 150, calories: '0 - 80 Cal' }, '+$1.500 - 80 Cal'],
])('writes %o as "%s"', (props, text) => {
  const { root } = show(<PriceAndCalories {...props} />);
  expect(root).toHaveTextContent(text);
});

it('opens what belongs to a card below its row', () => {
  show(
    <ListCardGroup
      items={['a', 'b', 'c', 'd']}
      selectedRow={0}
      ItemCustomizationComponent={<ProductCard productProps={{ name: 'Ice' }} />}
      renderItem={({ item, index, rowIndex }) => (
        <ProductCard key={item} productProps={{ name: `${item}${rowIndex}${index}` }} />
      )}
    />,
  );
  const names = screen.getAllByText(/\w+/).map(({ props }) => String(props.children));
  expect(names).toEqual(['a00', 'b01', 'c02', 'Ice', 'd10']);
});
