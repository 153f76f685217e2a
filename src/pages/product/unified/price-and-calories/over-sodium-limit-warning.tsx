import { SodiumFlag } from '@/components/product/nutrition/sodium-flag';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { isOverSodiumLimit } from '@/state/menu/calories/sodium';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { isCombo, isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { SlotsSelections } from '@/state/menu/unified/slot-selections';

import { computeComboSodium } from '../combo-sodium';
import { useProductWizardContext } from '../context';

/** What is chosen on an item doesn't count, the items of a meal do. */
export function hasExcessSodium(
  menu: IndexedMenu,
  product: MenuEntryDto,
  slotsSelections: SlotsSelections,
): boolean {
  if (isItem(product)) return isOverSodiumLimit(product.nutrition?.nutrients?.sodium ?? 0);
  return isCombo(product) && isOverSodiumLimit(computeComboSodium(menu, product, slotsSelections));
}

export function OverSodiumLimitWarning() {
  const { indexedMenu } = useUnifiedMenuContext();
  const isMobile = useIsMobileBreakpoint();
  const { selectedProduct, slotsSelections } = useProductWizardContext();
  if (!hasExcessSodium(indexedMenu, selectedProduct, slotsSelections)) return null;
  return <SodiumFlag size={isMobile ? '20px' : '26px'} />;
}
