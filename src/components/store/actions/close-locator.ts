import { router } from 'expo-router';

import { parseQueryString } from '@/utils/query-string';
import { getStaticPathAndSearch, getStaticPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

/** Links choose where the locator leads back to, so it must be a place in the app. */
const isOwnPath = (path: string | undefined): path is string =>
  path !== undefined && /^\/(?![/\\])/.test(path);

/** Leads back to where the guest came from to choose a restaurant. */
export function closeLocator(): void {
  const { redirectUrl } = parseQueryString(getStaticPathAndSearch());
  if (getStaticPathname().startsWith(routes.store)) {
    router.dismiss();
    if (router.canGoBack()) router.back();
  } else if (isOwnPath(redirectUrl)) router.dismissTo(redirectUrl);
  else if (router.canDismiss()) router.dismiss();
  else router.dismissTo(routes.base);
}
