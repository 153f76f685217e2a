import { LocationEmptyState } from '@/components/location-empty-state';
import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStoreRequired } from '@/state/store/use-store-required';

import { FloatingViewCartFab } from '../tab/floating-view-cart-fab';

import { MenuSection } from './documents-page';
import { MenuHeaderNavigation } from './header-navigation';
import { MenuSectionPage } from './unified-page';

/** For a guest who has left the finder without a restaurant: no section would ever load. */
function NoRestaurant() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <MenuHeaderNavigation title={formatMessage({ id: 'mainMenu' })} />
      <LocationEmptyState
        title={formatMessage({ id: 'emptyMenuHeading' })}
        message={formatMessage({ id: 'emptyMenuMessage' })}
      />
    </>
  );
}

/** One section of the chosen restaurant's menu, in the generation that the menu is in. */
export function MenuSectionPageById() {
  const { noStoreSelected } = useStoreRequired();
  const isUnified = useEnableUnifiedMenu();
  const section = isUnified ? <MenuSectionPage /> : <MenuSection />;
  return (
    <Box flex={1}>
      {noStoreSelected ? <NoRestaurant /> : section}
      <FloatingViewCartFab safeAreaBottom />
    </Box>
  );
}
