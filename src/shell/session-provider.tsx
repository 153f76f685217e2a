import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';

import { useErrorModal } from '@/components/error-modal';
import { toaster } from '@/components/toaster';
import { AuthProvider, useAuthContext } from '@/state/auth';
import type { SessionSurroundings } from '@/state/auth/surroundings';

import { AfterFirstScreen } from './after-first-screen';
import { useSessionSteps } from './session-steps';

type OpenErrorDialog = SessionSurroundings['openErrorDialog'];

/** A failed sign-in; its button offers another try. */
function AuthErrorDialog({ ref }: { ref: Ref<OpenErrorDialog> }) {
  const { openSignInModal } = useAuthContext();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Auth Error',
    onConfirm: () => openSignInModal(),
  });
  useImperativeHandle(ref, () => openErrorDialog, [openErrorDialog]);
  return <ErrorDialog />;
}

/** The guest's session, with what it does to the rest of the app. */
export function SessionProvider({ children }: { children: ReactNode }) {
  const openErrorDialog = useRef<OpenErrorDialog>(null);
  return (
    <AuthProvider
      {...useSessionSteps()}
      toaster={toaster}
      openErrorDialog={(failure) => openErrorDialog.current?.(failure)}
    >
      {children}
      <AfterFirstScreen>
        <AuthErrorDialog ref={openErrorDialog} />
      </AfterFirstScreen>
    </AuthProvider>
  );
}
