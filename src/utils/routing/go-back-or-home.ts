import { router } from 'expo-router';

import { routes } from './routes';

/** A screen that a link opened has nothing beneath it. */
export function goBackOrHome(): void {
  if (router.canGoBack()) router.back();
  else router.replace(routes.base);
}
