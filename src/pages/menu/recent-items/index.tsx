import { useAuthContext } from '@/state/auth';
import { useStoreRequired } from '@/state/store/use-store-required';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { MenuTabsWrap } from '../tab/menu-tabs-wrap';
import { withMenuEmptyState } from '../tab/with-menu-empty-state';
import { RecentOrderCardList } from './recent-order-card-list';

const MenuRecentItemsPage = withMenuEmptyState(function MenuRecentItemsPage() {
  useRumPageView('menu-recents', 'Menu Recents Items');
  const { isAuthenticated } = useAuthContext();
  // The next guest begins with an empty list.
  return <RecentOrderCardList key={String(isAuthenticated)} />;
});

/** What the guest had lately, to have it again. */
export function MenuRecentItemsScreen() {
  useStoreRequired();
  return (
    <MenuTabsWrap>
      <MenuRecentItemsPage />
    </MenuTabsWrap>
  );
}
