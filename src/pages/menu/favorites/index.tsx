import { useStoreRequired } from '@/state/store/use-store-required';

import { MenuTabsWrap } from '../tab/menu-tabs-wrap';
import { FavoritesCardList } from './favorites-card-list';

export function FavoritesScreen() {
  useStoreRequired();
  return (
    <MenuTabsWrap>
      <FavoritesCardList />
    </MenuTabsWrap>
  );
}
