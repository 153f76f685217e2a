import { useState, type ReactNode } from 'react';

import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import type { DrinkCategory } from '@/state/menu/unified/classify';

import { ProductCustomizationDrinksTabs } from './drinks-tabs';
import { SlideInView, type FlowDirection } from './slide-in-view';

interface Props<Drink> {
  drinks: readonly Drink[];
  getCategory: (drink: Drink) => DrinkCategory;
  /** Its tab is the first to be open. */
  chosen?: Drink;
  /** As analytics knows the tab. */
  getEventName: (category: DrinkCategory) => string;
  onTabPress?: () => void;
  children: (drinks: Drink[]) => ReactNode;
}

/** The drinks of a meal, a tab for each kind. */
export function DrinksByCategory<Drink>({
  drinks,
  getCategory,
  chosen,
  getEventName,
  onTabPress,
  children,
}: Props<Drink>) {
  const categories = [...new Set(drinks.map(getCategory))].toSorted((one, other) => one - other);
  const [shown, setShown] = useState<{ category?: DrinkCategory; direction?: FlowDirection }>(
    () => ({ category: chosen && getCategory(chosen) }),
  );
  // At another time of day a kind may be gone.
  const category = categories.find((one) => one === shown.category) ?? categories[0];
  if (category === undefined) return null;

  const handleDrinksTabChange = (next: DrinkCategory) => {
    onTabPress?.();
    setShown({ category: next, direction: next >= category ? 'forward' : 'backward' });
    const component = ClickEventComponentNames.PRODUCT_DRINKS_CATEGORY_VIEW;
    logButtonClick({ attributes: { component, name: getEventName(next) } });
  };
  return (
    <>
      <ProductCustomizationDrinksTabs
        categories={categories}
        activeTab={category}
        onTabPress={handleDrinksTabChange}
      />
      <SlideInView key={category} direction={shown.direction}>
        {children(drinks.filter((drink) => getCategory(drink) === category))}
      </SlideInView>
    </>
  );
}
