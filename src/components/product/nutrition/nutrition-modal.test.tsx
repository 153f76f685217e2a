import { render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { IntlContext } from '@/state/intl';
import { UnifiedMenuContext } from '@/state/menu/unified/context';
import type { NutritionDto } from '@/state/menu/unified/menu-entry';
import { createTestMenu, indexTestMenu } from '@/state/menu/unified/test-menu';

import { getAllergenGroups } from './allergen-groups';
import { AllergensDisclaimer } from './allergens-disclaimer';
import { Nutrition } from './nutrition';
import { NutritionModal } from './nutrition-modal';

jest.mock('@/state/content/use-feature-disclaimers', () => ({
  useFeatureDisclaimers: () => ({ featureDisclaimers: null }),
}));

const NUTRITION: Record<string, NutritionDto> = {
  fries: { calories: { def: 300 }, allergens: { gluten: '_3' } },
  salad: {
    calories: { def: 120.26 },
    nutrients: { sodium: 370, fat: 12.345, sugar: 0 },
    allergens: { celery: '_3', milk: '_2', eggs: '_1', soy: '_0' },
  },
};
const indexedMenu = indexTestMenu({
  entries: createTestMenu().entries?.map((entry) => ({
    ...entry,
    nutrition: NUTRITION[entry.id],
  })),
});
const intl = { locale: 'en-US', language: 'en', region: 'US' };

const frame = { x: 0, y: 0, width: 360, height: 800 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

const show = (children: ReactNode) =>
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <RuvProvider theme={theme}>
        <IntlContext value={intl as ComponentProps<typeof IntlContext>['value']}>
          <UnifiedMenuContext
            value={{ indexedMenu } as ComponentProps<typeof UnifiedMenuContext>['value']}
          >
            {children}
          </UnifiedMenuContext>
        </IntlContext>
      </RuvProvider>
    </SafeAreaProvider>,
  );

it('says of a meal what is in the items that were chosen, not in the usual ones', () => {
  show(
    <NutritionModal
      selectedProduct={indexedMenu.get('meal')}
      slotsSelections={{
        'sides-slot': { itemId: 'salad', modifiers: {} },
        'drinks-slot': { itemId: 'cola', modifiers: {} },
      }}
      onDismiss={jest.fn()}
    />,
  );
  for (const text of ['salad', 'cola', '120.3 Cal', '370 mg', '12.3 g']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText(/fries|gluten|^0 g/)).toBeNull();
  expect(screen.getByTestId('allergens')).toHaveTextContent(
    'Contains: celeryMay contain: milkCooked on the same equipment as: eggs',
  );
});

it('tells the allergens of a product of the older menu', () => {
  const allergenGroups = getAllergenGroups({ milk: 3 }, ({ id }) => id);
  const facts = [{ itemName: 'shake', facts: {}, allergenGroups }];
  show(<Nutrition nutritionFacts={facts} onDismiss={jest.fn()} />);
  expect(screen.getByTestId('allergens')).toHaveTextContent('Contains: milk');
});

it.each([
  [
    { fish: '_1', milk: '_3', sesame: '_2', wheat: '_3' },
    'This item contains milk, wheat, may contain sesame, and may be cooked on same equipment as fish. Modifications are not represented in this list.',
  ],
  [{ milk: '_0', soy: null }, 'This item may have allergens.'],
])('sums up %o', (allergens, sentence) => {
  show(<AllergensDisclaimer allergens={allergens} />);
  expect(screen.getByTestId('allergens-disclaimer')).toHaveTextContent(sentence);
});
