import { useEffect } from 'react';

import { goBackOrHome } from '@/utils/routing/go-back-or-home';

/** For links that should open the app and change nothing in it. */
export default function NoopPage() {
  useEffect(() => {
    // When the link has just opened the app, the router is ready only after this.
    const timer = setTimeout(goBackOrHome, 0);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
