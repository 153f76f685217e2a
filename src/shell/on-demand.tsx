import { lazy, Suspense, type ComponentType } from 'react';

/**
 * A screen or an overlay that loads when it is first shown, so that no start of the app waits for
 * it: `onDemand(async () => (await import('@/pages/cart')).CartPage)`.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Loaded = lazy(async () => ({ default: await load() }));
  return function OnDemand(props: Props) {
    return (
      <Suspense>
        <Loaded {...props} />
      </Suspense>
    );
  };
}
