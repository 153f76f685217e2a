import { Redirect, router, useGlobalSearchParams, usePathname, type Href } from 'expo-router';

import { BlankScreen } from '@/components/error-pages/blank-screen';
import { routes } from '@/utils/routing/routes';

import { getLegacyRedirect } from './legacy-redirect';

const CONTEXT = { reason: 'No page of this path' };
/** Loading the same path again finds nothing again. */
const goHome = () => router.replace(routes.base);

/** Every path that no route matches: an older path of the web site, or a page that isn't there. */
export function NotFound() {
  const pathname = usePathname();
  const params = useGlobalSearchParams();
  const redirect = getLegacyRedirect(pathname, params);
  if (redirect) return <Redirect href={redirect as Href} />;
  return <BlankScreen context={CONTEXT} onReload={goHome} />;
}
