import { router } from 'expo-router';

import { openExternalLink } from '@/ruv/components/link-base';
import { isExternalLink } from '@/utils/routing/is-external-link';
import { routes } from '@/utils/routing/routes';

/** Follows a button that the editors have given its address. */
export function openContentPath(path: string | null | undefined): void {
  const target = path || routes.base;
  if (isExternalLink(target)) openExternalLink(target);
  else if (target.startsWith(routes.claimPointsBase)) router.navigate(target);
  // The tabs lie beneath these pages.
  else router.dismissTo(target);
}
