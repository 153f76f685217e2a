import { FloatingViewCartFab } from '@/pages/menu/tab/floating-view-cart-fab';
import { TabStack } from '@/shell/layouts/tab-stack';

export const unstable_settings = { initialRouteName: 'index' };

const SCREENS = ['index', 'history', 'profile'];

export default function RewardsLayout() {
  return (
    <>
      <TabStack still={SCREENS} />
      <FloatingViewCartFab />
    </>
  );
}
