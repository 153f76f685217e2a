import { Redirect, useLocalSearchParams, type Href } from 'expo-router';

import { onDemand } from '../on-demand';

import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { useOwnPath } from '@/utils/routing/use-own-path';

const StaticPageContainer = onDemand(
  async () => (await import('@/pages/static-page')).StaticPageContainer,
);

/** Every path that no route matches: an older path of the web site, or one of the content's pages. */
export function NotFound() {
  const pathname = useOwnPath();
  const params = useLocalSearchParams();
  const redirect = getLegacyRedirect(pathname, params);
  if (redirect) return <Redirect href={redirect as Href} />;
  return <StaticPageContainer />;
}
