import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFoodware } from '@/state/content/use-foodware';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isCartEntryReorderable } from '@/state/order/reorder/reorderable';

/** Leaves the lines that can be ordered by themselves, and are shown. */
export function useReorderableLines() {
  const { isFoodware } = useFoodware();
  const excluded = useFlag(LaunchDarklyFlag.ENABLE_MENU_REORDERING_AVAILABILITY_OVERRIDE);
  return (lines: readonly GatewayLine[]): GatewayLine[] =>
    lines.filter((line) =>
      isCartEntryReorderable(line, {
        sanityIdsExcludedFromReordering: excluded,
        isFoodware: ({ sanityId, isExtra }) =>
          isFoodware({ sanityId, isExtra: isExtra ?? undefined }),
      }),
    );
}
