import { useEffect, useRef } from 'react';

import { useCreateLoginForVendorMutation } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { ModalAuthTrigger } from '@/state/auth/sheet';
import { getDeviceId } from '@/utils/device-id';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { appMessages } from './messages';

interface Login {
  /** Whose it is; nobody's is empty. */
  guest: string;
  token: string;
  isPending: boolean;
}

const NO_LOGIN: Login = { guest: '', token: '', isPending: false };

interface Options {
  /** Who runs the campaign's page, if they know our guests. */
  vendor: string | null | undefined;
  isPageLoaded: boolean;
  post: (message: string) => void;
}

/** Tells the page of a vendor who plays: a token for whoever is signed in, and only as long. */
export function useVendorLogin({ vendor, isPageLoaded, post }: Options) {
  const { user, isSessionLoading, openSignInModal, setModalAuthState } = useAuthContext();
  const [createLoginForVendor] = useCreateLoginForVendorMutation();
  const guest = user?.cognitoId ?? '';
  const login = useRef(NO_LOGIN);
  const isIntroduced = useRef(false);

  const createLogin = async () => {
    if (!vendor) return;
    const own: Login = { guest, token: '', isPending: true };
    login.current = own;
    post(appMessages.loading(true));
    setModalAuthState({ loginForVendorIsLoading: true });
    try {
      const { data } = await createLoginForVendor({ variables: { vendor } });
      own.token = data?.createLoginForVendor ?? '';
    } catch (error) {
      logger.error({ error, message: 'Failed to create a login for the campaign vendor' });
    }
    // It may be another guest's turn by now, or the page may have gone.
    if (login.current !== own) return;
    post(appMessages.user(own.token));
    endPending();
  };

  /** Neither the page nor the sign-in sheet waits any longer. */
  const endPending = useStableCallback(() => {
    if (!login.current.isPending) return;
    login.current.isPending = false;
    setModalAuthState({ loginForVendorIsLoading: false });
    post(appMessages.loading(false));
  });

  const tellPage = useStableCallback(() => {
    if (!isPageLoaded || !vendor || isSessionLoading) return;
    if (!guest) {
      endPending();
      login.current = NO_LOGIN;
      post(appMessages.user(''));
    } else if (login.current.guest !== guest) void createLogin();
    if (isIntroduced.current) return;
    isIntroduced.current = true;
    post(appMessages.platform);
    post(appMessages.device(getDeviceId()));
  });
  useEffect(() => tellPage(), [isPageLoaded, vendor, isSessionLoading, guest, tellPage]);

  useEffect(
    () => () => {
      endPending();
      login.current = NO_LOGIN;
    },
    [endPending],
  );

  const getToken = () => (login.current.guest === guest ? login.current.token : '');

  const initiateLogin = () => {
    if (getToken() || login.current.isPending) return;
    // They are signed in, but the vendor's login has failed.
    if (guest && vendor) return void createLogin();
    openSignInModal({
      shouldWaitLoginForVendor: true,
      shouldDisableHeadlineLinks: true,
      trigger: ModalAuthTrigger.Campaign,
    });
  };

  return { getToken, initiateLogin };
}
