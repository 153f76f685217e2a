import { useEffect } from 'react';

import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { useMenuScroll } from '../../helpers/use-menu-scroll';

/** What the first page of either menu does as a page. */
export function useMainMenuPage(): void {
  useRumPageView('main-menu', 'Main Menu');
  useMenuScroll();
  useEffect(() => emitEvent(EventName.SCREEN_RENDER, { screenId: 'menu' }), []);
}
