import { useEffect, useRef, type RefObject } from 'react';

/** Whether the screen is still there, for answers that come after the guest may have left it. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
