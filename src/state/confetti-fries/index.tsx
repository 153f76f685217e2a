import { useState, type ReactNode } from 'react';

import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

interface ConfettiFriesAnimation {
  /** False while a celebration is to come or shows. */
  isAnimationComplete: boolean;
  triggerAnimation: () => void;
  setIsAnimationComplete: (isComplete: boolean) => void;
}

const [ConfettiFriesAnimationContext, useConfettiFriesAnimation] =
  createStrictContext<ConfettiFriesAnimation>('ConfettiFriesAnimationContext');
export { useConfettiFriesAnimation };

/** Who has something to celebrate, and the list over which it shows, are far apart. */
export function ConfettiFriesAnimationProvider({ children }: { children: ReactNode }) {
  const [isAnimationComplete, setIsAnimationComplete] = useState(true);
  const value = useMemoAll({
    isAnimationComplete,
    setIsAnimationComplete,
    triggerAnimation: () => setIsAnimationComplete(false),
  });
  return (
    <ConfettiFriesAnimationContext.Provider value={value}>
      {children}
    </ConfettiFriesAnimationContext.Provider>
  );
}
