import { useDeferredValue, useEffect, useRef, useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isPressOver } from '@/utils/network/press-limit';

import { useCheckoutContext } from '../state/context';

interface Press {
  /** The method that it has chosen. */
  id: string;
  /** In milliseconds. */
  at: number;
}

/**
 * Goes on with the method that a press has chosen, once the page knows of it and nothing loads. When
 * that takes too long the press is over, and the guest finds the method chosen.
 */
export function useWhenSettled(goOnWith: (id: string) => void): (press: Press) => void {
  const { isCheckoutLoading } = useCheckoutContext();
  const [latest, setPress] = useState<Press>();
  // A late provider hands on the choice a render later. Before that, another method would pay.
  const press = useDeferredValue(latest);
  const done = useRef<Press | undefined>(undefined);
  const goOn = useStableCallback(goOnWith);
  useEffect(() => {
    if (!press || press === done.current || isCheckoutLoading) return;
    done.current = press;
    if (!isPressOver(press.at)) goOn(press.id);
  }, [press, isCheckoutLoading, goOn]);
  return setPress;
}
