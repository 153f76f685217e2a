import { router } from 'expo-router';
import { useEffect } from 'react';

import { deepLinkService } from '@/platform/branch';
import { getApiKey, shouldShowEnvPickerAtStart } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { getPath, isBranchLink, type LinkData } from './link-paths';

const NAVIGATE_AFTER_MS = 500;

deepLinkService.configure({
  key: getApiKey({ key: 'branch' }),
  address: getServiceAddress('deepLinks'),
  isServiceLink: isBranchLink,
});

export function handleDeeplinks(params: LinkData): void {
  const path = getPath(params) ?? routes.base;
  setTimeout(() => {
    try {
      router.navigate(path);
    } catch (error) {
      logger.error({ message: `Failed to navigate to path: ${path}`, error });
    }
  }, NAVIGATE_AFTER_MS);
}

/** Plain links are the router's; these are the ones that the deep-link service knows. */
function isOurs(params: LinkData): boolean {
  const plainLink = params['+non_branch_link'];
  return (
    Boolean(params['+clicked_branch_link']) ||
    (typeof plainLink === 'string' && isBranchLink(plainLink))
  );
}

export function initDeeplinksManager(): void {
  const report = (error: unknown) =>
    logger.error({ message: 'Branch failed on opening a deeplink', error });
  deepLinkService.subscribe(({ error, params = {} }) => {
    if (error) report(error);
    else if (isOurs(params)) handleDeeplinks(params);
  });
  deepLinkService.getLatestReferringParams().then((params) => {
    if (isOurs(params)) handleDeeplinks(params);
  }, report);
}

/** Links of the service wait until there is a screen to lead to. */
export function useDeeplinks({ isAppReady }: { isAppReady: boolean }): void {
  useEffect(() => {
    if (isAppReady && !shouldShowEnvPickerAtStart()) initDeeplinksManager();
  }, [isAppReady]);
}
