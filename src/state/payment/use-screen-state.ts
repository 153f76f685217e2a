import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** What the payment screens tell one another: what was typed there, and for what. */
export function useScreenState() {
  const [isQuickPayMethodSelected, setIsQuickPayMethodSelected] = useState(false);
  const [cardAddedForQuickPay, setCardAddedForQuickPay] = useState('');
  const [cardAddedForReload, setCardAddedForReload] = useState('');

  const forgetScreens = useStableCallback(() => {
    setIsQuickPayMethodSelected(false);
    setCardAddedForQuickPay('');
    setCardAddedForReload('');
  });

  return {
    /** The guest chooses a card for the till: the order's method and the default stay. */
    isQuickPayMethodSelected,
    setIsQuickPayMethodSelected,
    /** The id of a card that is yet to become the till's; empty when none is. */
    cardAddedForQuickPay,
    setCardAddedForQuickPay,
    /** The id of the card that was last entered to load the gift card; empty when none was. */
    cardAddedForReload,
    setCardAddedForReload,
    forgetScreens,
  };
}
