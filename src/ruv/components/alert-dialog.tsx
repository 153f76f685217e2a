import { addWithConfig } from '../kit/component';

import { Overlay, type OverlayProps } from './overlay';
import { OverlayCloseButton, overlayPart } from './overlay-part';

function Dialog(props: OverlayProps) {
  return <Overlay {...props} placement="center" />;
}

/** The frame of every centred dialog. */
export const AlertDialog = addWithConfig(
  Object.assign(Dialog, {
    Content: overlayPart('AlertDialogContent', {
      role: 'group',
      width: '90%',
      maxWidth: '420px',
      maxHeight: '90%',
    }),
    Header: overlayPart('AlertDialogHeader', { role: 'heading', alignItems: 'center' }),
    Body: overlayPart('AlertDialogBody', { _text: { textAlign: 'center' } }),
    Footer: overlayPart('AlertDialogFooter', { pt: '6', width: 'full' }),
    CloseButton: OverlayCloseButton,
  }),
);
