import { onDemand } from '@/shell/on-demand';
import { TabStack } from '@/shell/layouts/tab-stack';

export const unstable_settings = { initialRouteName: 'index' };

const SCREENS = ['index', 'history', 'profile'];

const FloatingViewCartFab = onDemand(
  async () => (await import('@/pages/menu/tab/floating-view-cart-fab')).FloatingViewCartFab,
);

export default function RewardsLayout() {
  return (
    <>
      <TabStack still={SCREENS} />
      <FloatingViewCartFab />
    </>
  );
}
