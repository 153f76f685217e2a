import { router } from 'expo-router';

import { openExternalLink } from '@/ruv/components/link-base';
import { isExternalLink } from '@/utils/routing/is-external-link';

/** Opens a screen of the app, or leaves any other address to the system. */
export function followLink(target: string | null | undefined): void {
  const address = target?.trim();
  if (!address) return;
  if (isExternalLink(address)) openExternalLink(address);
  else router.navigate(address);
}
