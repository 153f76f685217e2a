import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Text } from '@/ruv/components/text';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import type { MenuItemOption } from '@/state/menu/documents/menu-data';
import {
  comboOf,
  itemOf,
  modifierOf,
  slotOf,
  stepperOf,
} from '@/state/menu/documents/test-menu-objects';

import { renderInApp } from '../../../../../tools/jest/render-in-app';
import { chooseModifiers, chooseSlotItem, startConfiguration } from '../configuration';
import { ProductWizardContext, type ProductWizard } from '../context';

import { ItemModifiers } from './item-modifiers';

const dips: MenuItemOption = {
  ...stepperOf('dips'),
  maxAmount: 2,
  options: ['garlic', 'honey', 'smoke'].map((id, at) => modifierOf(id, { default: at === 0 })),
};
const bites = itemOf('bites', { options: [dips] });
const strips = itemOf('strips', { options: [dips] });
const meal = comboOf('meal', [slotOf('side', [bites, strips])]);

function Side() {
  const [held, change] = useState(() => startConfiguration(meal)!);
  const wizard: Partial<ProductWizard> = {
    ...held,
    menuObject: meal,
    selectModifiers: (...choice) => change((before) => chooseModifiers(before, ...choice)),
  };
  return (
    <ProductWizardContext value={wizard as ProductWizard}>
      <ItemModifiers slotKey="slot_0" />
      <Text onPress={() => change((before) => chooseSlotItem(meal, before, 'slot_0', strips))}>
        strips
      </Text>
      <Text testID="chosen">{JSON.stringify(held.userSelections.modifiers.slot_0)}</Text>
    </ProductWizardContext>
  );
}

it('forgets the dips of one side when another one is chosen', () => {
  renderInApp(<Side />, {
    money: { formatCurrencyForLocale: String },
    providers: [({ children }) => <RuvProvider theme={theme}>{children}</RuvProvider>],
  });
  const take = (dip: string, quantity: string) => {
    fireEvent.press(screen.getByText(dip));
    // The dips that come with it show their quantity before.
    fireEvent.press(screen.getAllByText(quantity).at(-1)!);
  };
  take('smoke', '2');
  expect(screen.getByTestId('chosen')).toHaveTextContent('{"dips":{"smoke":2}}');
  fireEvent.press(screen.getByText('strips'));
  take('honey', '1');
  expect(screen.getByTestId('chosen')).toHaveTextContent('{"dips":{"garlic":1,"honey":1}}');
});
