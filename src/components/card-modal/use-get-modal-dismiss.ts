import { router } from 'expo-router';

import { routes } from '@/utils/routing/routes';

/** Closes the modal route that is open; one that a link opened gives way to the start page. */
function dismissModal(): void {
  if (router.canGoBack()) router.back();
  else router.replace(routes.base);
}

export const useGetModalDismiss = (): (() => void) => dismissModal;
