import { formatCalorieRange, isItem, isPicker, isSection } from '@/state/menu/menu-utils';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useFormatMoney } from '@/state/ui/money';

import type { MenuListing } from './menu-listing';

interface TilePrices {
  price?: string;
  calories?: string;
}

/** Words what the restaurant asks for an object of the older menu, and its calories. */
export function useTilePrices(): (menuObject: MenuListing) => TilePrices {
  const { getPricingAndAvailability, getCalories } = useMainMenuContext();
  const { formatCurrencyForLocale } = useFormatMoney();
  const formatCalories = useFormatCalories();

  const wordCalories = (menuObject: MenuListing): string => {
    const calories = getCalories(menuObject);
    if (!calories) return '';
    if (isItem(menuObject) || isPicker(menuObject)) return formatCalories(calories.default);
    return formatCalorieRange({ ...calories, formatFn: formatCalories });
  };
  return (menuObject) => {
    if (isSection(menuObject)) return {};
    const { price } = getPricingAndAvailability(menuObject._id) ?? {};
    const cents = price?.default || price?.min;
    return {
      price: cents ? formatCurrencyForLocale(cents) : undefined,
      calories: wordCalories(menuObject),
    };
  };
}
