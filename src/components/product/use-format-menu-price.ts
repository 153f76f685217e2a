import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useFormatMoney } from '@/state/ui/money';

/** Words a price of the older menu, in cents. Until prices are known, nothing is said to be free. */
export function useFormatMenuPrice(): (cents: number) => string {
  const { allPricingDependenciesAreSettled: arePricesKnown } = useMenuPricingContext();
  const { formatCurrencyForLocale } = useFormatMoney();
  return (cents) => (cents !== 0 || arePricesKnown ? formatCurrencyForLocale(cents) : '');
}
