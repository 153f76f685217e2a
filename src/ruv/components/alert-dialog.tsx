import { addWithConfig, createKitComponent } from '../kit/component';

import { drawBox, type BoxProps } from './box';
import { IconButton, type IconButtonProps } from './icon-button';
import { Overlay, type OverlayProps } from './overlay';

const part = (name: string, defaults: Partial<BoxProps>) =>
  createKitComponent<BoxProps>(name, drawBox, { themeName: name, defaults });

function DialogCloseButton(props: IconButtonProps) {
  return <IconButton iconName="cancel" position="absolute" top="3" right="3" {...props} />;
}

function Dialog(props: OverlayProps) {
  return <Overlay {...props} placement="center" />;
}

/** The frame of every centred dialog. */
export const AlertDialog = addWithConfig(
  Object.assign(Dialog, {
    Content: part('AlertDialogContent', {
      role: 'alertdialog',
      'aria-modal': true,
      width: '90%',
      maxWidth: 420,
      maxHeight: '90%',
    }),
    Header: part('AlertDialogHeader', { alignItems: 'center' }),
    Body: part('AlertDialogBody', { _text: { textAlign: 'center' } }),
    Footer: part('AlertDialogFooter', { pt: '6', width: 'full' }),
    CloseButton: addWithConfig(DialogCloseButton),
  }),
);
