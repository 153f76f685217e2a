import { useGlobalSearchParams, usePathname } from 'expo-router';

import { useAuthContext } from '.';

const STATIC_PAGE_PATHS = ['/static-page', '/modal-static-page'];

/** Whether the guest is on the way in: such screens lead nowhere else. */
export function useAuthFlow() {
  const pathname = usePathname();
  const { showOtpForm, staticPagePath } = useGlobalSearchParams<Record<string, string>>();
  const { modalAuthIsOpen } = useAuthContext();
  const isInAuthFlow =
    modalAuthIsOpen ||
    pathname === '/confirm-otp' ||
    showOtpForm === 'true' ||
    Boolean(staticPagePath) ||
    STATIC_PAGE_PATHS.some((path) => pathname.startsWith(path));
  return { isInAuthFlow };
}
