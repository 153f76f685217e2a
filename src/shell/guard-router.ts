import { router, type Href } from 'expo-router';

import { dropRouterParams } from '@/utils/routing/router-params';

/**
 * Every way to a page passes here, whoever names it: a screen, a link, or the content's editors. All
 * share the one router object.
 */
const guarded = (href: Href): Href => (typeof href === 'string' ? dropRouterParams(href) : href);

for (const way of ['dismissTo', 'navigate', 'push', 'replace'] as const) {
  const go = router[way];
  router[way] = (href, options) => go(guarded(href), options);
}
