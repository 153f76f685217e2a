import { checkForOSPrompts } from '@/state/os-prompts';

import { getPath, isBranchLink, SIGN_IN_ANSWER } from './link-paths';

/**
 * Where the router goes for a link from outside; null leaves the guest on the current screen,
 * because the deep-link service will tell the path, or because a prompt of the system opens.
 */
export function redirectSystemPath({
  path,
}: {
  path: string;
  initial: boolean;
}): Promise<string | null> {
  if (isBranchLink(path)) return Promise.resolve(null);
  const appPath = getPath({ '+non_branch_link': path });
  if (appPath && SIGN_IN_ANSWER.test(appPath)) return Promise.resolve(null);
  if (!appPath?.startsWith('/OS/')) return Promise.resolve(appPath);
  // What may follow names the link's campaign, not the prompt.
  checkForOSPrompts(appPath.replace(/[?#].*$/, ''));
  return Promise.resolve(null);
}
