import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

const REPEAT_DELAY_MS = 100;

/** What screen readers are to say of the cart. A text that is the same as before is said again. */
export function useAnnouncer() {
  const [a11yMessage, setA11yMessage] = useState('');
  const announceA11yCartMessage = useStableCallback((text: string): void => {
    setA11yMessage('');
    setTimeout(() => setA11yMessage(text), REPEAT_DELAY_MS);
  });
  return { a11yMessage, announceA11yCartMessage };
}
