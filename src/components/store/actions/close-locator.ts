import { router } from 'expo-router';

import { parseQueryString } from '@/utils/query-string';
import { getStaticPathAndSearch, getStaticPathname } from '@/utils/route-path-keeper';
import { backTo } from '@/utils/routing/router-params';
import { routes } from '@/utils/routing/routes';

/** Links choose where the locator leads back to, so it must be a place in the app. */
const isOwnPath = (path: string | undefined): path is string =>
  path !== undefined && /^\/(?![/\\])/.test(path);

/**
 * Leads back to where the guest came from to choose a restaurant. One that was chosen in a dialog
 * leaves the screen beneath as it is.
 */
export function closeLocator(): void {
  const path = getStaticPathname();
  if (!path.startsWith(routes.storeLocator) && path !== routes.deliveryAddress) return;
  const { redirectUrl } = parseQueryString(getStaticPathAndSearch());
  if (path.startsWith(routes.store)) {
    // Beneath lies the finder, which closes too. Where a link has led here, it takes this page's place.
    router.dismissTo(routes.storeLocator);
    router.dismiss();
  } else if (isOwnPath(redirectUrl)) router.dismissTo(backTo(redirectUrl));
  else if (router.canDismiss()) router.dismiss();
  else router.dismissTo(routes.base);
}
