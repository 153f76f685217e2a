import { createContext, useContext, useState, type ReactNode } from 'react';

import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { noop } from '@/utils/noop';

/** Who opened the sign-in sheet. */
export enum ModalAuthTrigger {
  Global = 'global',
  Modal = 'modal',
  Campaign = 'campaign',
}

export interface User {
  cognitoId: string;
  details?: {
    name?: string | null;
    email?: string | null;
    isoCountryCode?: string | null;
  } | null;
}

export interface OpenSignInModalOptions {
  /** Where a successful sign-in leads. */
  navigateOnSuccessRoute?: string;
  trigger?: ModalAuthTrigger;
}

interface AuthContextValue {
  user: User | null;
  isAuthenticated: boolean;
  modalAuthIsOpen: boolean;
  modalAuthState: { trigger?: ModalAuthTrigger };
  openSignInModal: (options?: OpenSignInModalOptions) => void;
  closeSignInModal: () => void;
}

const AuthContext = createContext<AuthContextValue>({
  user: null,
  isAuthenticated: false,
  modalAuthIsOpen: false,
  modalAuthState: {},
  openSignInModal: noop,
  closeSignInModal: noop,
});
export const useAuthContext = (): AuthContextValue => useContext(AuthContext);

const CLOSED = {};

/** Holds the signed-in guest and the sign-in sheet. Signing in is still to come. */
export function AuthProvider({ children }: { children: ReactNode }) {
  'use no memo';
  const [modalAuthState, setModalAuthState] = useState<AuthContextValue['modalAuthState']>(CLOSED);
  const [operations] = useState(() => ({
    openSignInModal: ({ trigger = ModalAuthTrigger.Global }: OpenSignInModalOptions = {}) =>
      setModalAuthState({ trigger }),
    closeSignInModal: () => setModalAuthState(CLOSED),
  }));
  const value = useMemoAll<AuthContextValue>({
    user: null,
    isAuthenticated: false,
    modalAuthIsOpen: modalAuthState !== CLOSED,
    modalAuthState,
    ...operations,
  });
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
