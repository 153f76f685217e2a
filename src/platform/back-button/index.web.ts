import { useEffect, useEffectEvent } from 'react';

/** The layer has come up by then, and the router has recorded the page beneath. */
const SETTLED_AFTER_MS = 300;

/**
 * Lets the browser's "back" close a layer, which is no page of its own: without this it would leave
 * the page beneath, or the app. The layer gets an entry like the page's, so that the router sees no
 * change when it goes.
 */
export function useBackToClose(onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    let hasEntry = false;
    const onBack = () => {
      if (!hasEntry) return;
      hasEntry = false;
      close();
    };
    const timer = setTimeout(() => {
      window.history.pushState({ ...window.history.state, isLayer: true }, '');
      hasEntry = true;
    }, SETTLED_AFTER_MS);
    window.addEventListener('popstate', onBack);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('popstate', onBack);
      // Closed in another way: its entry goes too, unless the guest is on another page already.
      if (hasEntry && window.history.state?.isLayer) window.history.back();
    };
  }, []);
}
