import { useCallback, useRef, useState } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';

/** What the guest has to agree to before another restaurant takes over the cart. */
export interface StoreChangeQuestion {
  /** What the restaurant can't make; none when only the change itself is asked about. */
  unavailableCartEntries: readonly CartEntry[];
  answer: (isAgreed: boolean) => void;
}

/** Asks the guest and gives the answer. A newer question replaces one that is still open. */
export function useStoreChangeQuestion() {
  const [storeChangeQuestion, setQuestion] = useState<StoreChangeQuestion | null>(null);
  const open = useRef<StoreChangeQuestion>(null);

  const askAboutStoreChange = useCallback(
    (unavailableCartEntries: readonly CartEntry[]) =>
      new Promise<boolean>((resolve) => {
        open.current?.answer(false);
        open.current = {
          unavailableCartEntries,
          answer(isAgreed) {
            open.current = null;
            setQuestion(null);
            resolve(isAgreed);
          },
        };
        setQuestion(open.current);
      }),
    [],
  );
  return { storeChangeQuestion, askAboutStoreChange };
}
