import { jwtDecode } from 'jwt-decode';

import { useAuthContext } from '@/state/auth';
import { platform, TOVARPlatform } from '@/utils/environment';
import { logger } from '@/utils/logger';

function readPlatform(jwt: string): string | undefined {
  try {
    return jwtDecode<{ platform?: string }>(jwt).platform;
  } catch (error) {
    logger.warn({ error, message: 'Could not parse platform from auth jwt' });
    return undefined;
  }
}

/** Signs in with a sign-up token, unless it was made for the app and this is another client. */
export function useConfirmJwt() {
  const { validateLogin } = useAuthContext();
  return async (jwt: string, username: string): Promise<void> => {
    const isForApp = readPlatform(jwt) === TOVARPlatform.APP;
    if (isForApp && platform() !== TOVARPlatform.APP) return;
    await validateLogin({ username, jwt });
  };
}
