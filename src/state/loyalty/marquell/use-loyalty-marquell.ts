import { useEffect } from 'react';

import { useFeatureMarquellUiLazyQuery } from '@/generated/sanity-graphql';
import { actions, selectors, store, useAppSelector } from '@/state/global-state';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { MarquellContent } from './partner-offers';

const FIRST_PAUSE_MS = 5_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

let pause = FIRST_PAUSE_MS;
let notBefore = 0;

/**
 * The retail partner's content, loaded once for all screens. After a failure the next screen tries
 * again, but not at once.
 */
export function useLoyaltyMarquell(): { data?: MarquellContent; loading: boolean } {
  const { loyaltyMarquellUI, loyaltyMarquellUILoading: loading } = useAppSelector(
    selectors.loyalty.selectLoyaltyMarquell,
  );
  const [run] = useFeatureMarquellUiLazyQuery();

  const load = useStableCallback(async () => {
    const { loyaltyMarquellUI: known, loyaltyMarquellUILoading: isLoading } =
      selectors.loyalty.selectLoyaltyMarquell(store.getState());
    if (known || isLoading || Date.now() < notBefore) return;
    store.dispatch(actions.loyalty.setLoyaltyMarquellUILoading(true));
    const { data } = await run({ variables: { featureMarquellUIId: 'marquell-singleton' } });
    if (!data) {
      notBefore = Date.now() + pause;
      pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
    }
    store.dispatch(actions.loyalty.setLoyaltyMarquellUI(data ?? null));
    store.dispatch(actions.loyalty.setLoyaltyMarquellUILoading(false));
  });
  useEffect(() => void load(), [load]);

  return { data: loyaltyMarquellUI?.Marquell ?? undefined, loading };
}
