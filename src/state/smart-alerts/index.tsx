import { useState, type ReactNode } from 'react';

import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

export interface SmartAlertsContextValue {
  /** The time at the chosen restaurant, about once a minute. */
  currentStoreDate: string | undefined;
  setCurrentStoreDate: (date: string | undefined) => void;
}

export const [SmartAlertsContext, useSmartAlertsContext] =
  createStrictContext<SmartAlertsContextValue>('SmartAlertsContext');

/** Tells a guest when the restaurant is about to close. Its rules are still to come. */
export function SmartAlertsProvider({ children }: { children: ReactNode }) {
  const [currentStoreDate, setCurrentStoreDate] = useState<string>();
  const value = useMemoAll<SmartAlertsContextValue>({ currentStoreDate, setCurrentStoreDate });
  return <SmartAlertsContext.Provider value={value}>{children}</SmartAlertsContext.Provider>;
}
