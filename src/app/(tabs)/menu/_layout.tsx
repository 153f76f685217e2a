import { FloatingViewCartFab } from '@/pages/menu/tab/floating-view-cart-fab';
import { TabStack } from '@/shell/layouts/tab-stack';

export const unstable_settings = { initialRouteName: 'index' };

const SCREENS = ['index', 'favorites', 'recent-items'];

export default function MenuLayout() {
  return (
    <>
      <TabStack still={SCREENS} />
      <FloatingViewCartFab />
    </>
  );
}
