import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStoreRequired } from '@/state/store/use-store-required';

import { MenuTabsWrap } from '../menu-tabs-wrap';

import { MainMenuPage } from './documents-page';
import { MainMenuPageV2 } from './unified-page';

/** The menu of the chosen restaurant, in the generation that it is in. */
export function MenuScreen() {
  useStoreRequired();
  const isUnified = useEnableUnifiedMenu();
  return <MenuTabsWrap>{isUnified ? <MainMenuPageV2 /> : <MainMenuPage />}</MenuTabsWrap>;
}
