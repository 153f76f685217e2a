import { ScrollView } from 'react-native';

import { addWithConfig } from '../kit/component';

import type { BoxProps } from './box';
import { Overlay, type OverlayProps } from './overlay';
import { OverlayCloseButton, overlayPart } from './overlay-part';

function Dialog(props: OverlayProps) {
  return <Overlay {...props} placement="center" />;
}

const BodyContent = overlayPart('AlertDialogBody', { _text: { textAlign: 'center' } });

/** Scrolls when it is too long for the window: the buttons below it must stay within reach. */
function Body(props: BoxProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
      <BodyContent {...props} />
    </ScrollView>
  );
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
    Body: addWithConfig(Body),
    Footer: overlayPart('AlertDialogFooter', { pt: '6', width: 'full' }),
    CloseButton: OverlayCloseButton,
  }),
);
