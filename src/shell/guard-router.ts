import { router, type Href } from 'expo-router';
import { routingQueue } from 'expo-router/build/global-state/routing';
import { StackActions, TabActions } from 'expo-router/react-navigation';

import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { dropRouterParams } from '@/utils/routing/router-params';

import { findInTabs, getStack, TABS } from './tab-pages';

const guarded = (href: Href): Href => (typeof href === 'string' ? dropRouterParams(href) : href);

const { dismissTo, navigate } = router;

/**
 * Every way to a page passes here, whoever names it: a screen, a link, or the content's editors. All
 * share the one router object.
 *
 * There is one set of tabs, beneath all else. Whoever names one of its pages from above goes back to
 * it, or each round from the menu to the cart would lay another menu and another cart on top.
 */
for (const way of ['dismissTo', 'navigate', 'push', 'replace'] as const) {
  const go = router[way];
  router[way] = (to, options) => {
    const href = guarded(to);
    // A link that was pressed is a text; `backTo` leads back with an object.
    if (typeof href === 'string' && href.includes('service-mode=')) {
      emitEvent(EventName.SERVICE_MODE_LINKED);
    }
    const place = findInTabs(href);
    if (!place && way !== 'push' && getStack()?.routes.at(-1)?.name === TABS) {
      // A page that took the place of one of theirs would take all the tabs away.
      navigate(href, options);
      return;
    }
    if (!place || (!place.isCovered && way !== 'dismissTo')) {
      go(href, options);
      return;
    }
    const closeAbove = StackActions.popTo(TABS);
    routingQueue.add({ ...closeAbove, target: place.stack });
    if (place.isOpen) {
      // The router finds an open page only within the tab that shows.
      routingQueue.add({ ...TabActions.jumpTo(place.tab), target: place.tabs });
      dismissTo(href, options);
    } else navigate(href, options);
  };
}
