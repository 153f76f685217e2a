import { Dialog } from '@/components/dialog';
import { useAuthContext } from '@/state/auth';

/** The sign-in sheet. Signing in is still to come: it shows its name. */
export function ModalAuth() {
  const { closeModalAuth } = useAuthContext();
  return (
    <Dialog
      showDialog
      showCloseButton
      modalAppearanceEventMessage="Sign in"
      heading="ModalAuth"
      onDismiss={closeModalAuth}
    />
  );
}
