import { StaticPageContainer } from '@/pages/static-page';
import { Redirect, useLocalSearchParams } from 'expo-router';

import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { useOwnPath } from '@/utils/routing/use-own-path';

/** Every path that no route matches: an older path of the web site, or one of the content's pages. */
export function NotFound() {
  const pathname = useOwnPath();
  const params = useLocalSearchParams();
  const redirect = getLegacyRedirect(pathname, params);
  if (redirect) return <Redirect href={redirect} />;
  return <StaticPageContainer />;
}
