import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useUnifiedMenuContext } from '@/state/menu/unified/context';

/** The unified menu for a page of it. One that failed to load is asked for again when the page opens. */
export function useUnifiedMenu() {
  const menu = useUnifiedMenuContext();
  const isFocused = useIsFocused();
  const reloadFailed = useEffectEvent(() => {
    if (menu.hasError) void menu.refetchMenu();
  });
  useEffect(() => {
    if (isFocused) reloadFailed();
  }, [isFocused]);
  return { ...menu, isPending: menu.isLoading || (!menu.rawMenu && !menu.hasError) };
}
