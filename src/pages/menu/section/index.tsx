import { Box } from '@/ruv/components/box';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStoreRequired } from '@/state/store/use-store-required';

import { FloatingViewCartFab } from '../tab/floating-view-cart-fab';

import { MenuSection } from './documents-page';
import { MenuSectionPage } from './unified-page';

/** One section of the chosen restaurant's menu, in the generation that the menu is in. */
export function MenuSectionPageById() {
  useStoreRequired();
  const isUnified = useEnableUnifiedMenu();
  return (
    <Box flex={1}>
      {isUnified ? <MenuSectionPage /> : <MenuSection />}
      <FloatingViewCartFab safeAreaBottom />
    </Box>
  );
}
