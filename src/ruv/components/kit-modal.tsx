import { addWithConfig } from '../kit/component';
import type { KitProps } from '../kit/types';

import { Overlay, type OverlayProps } from './overlay';
import { OverlayCloseButton, overlayPart } from './overlay-part';

export type KitModalProps = OverlayProps &
  Pick<KitProps<object>, 'backgroundColor' | 'bg' | 'height'> & {
    size?: 'sm' | 'md' | 'lg' | 'full';
  };

const Frame = overlayPart('ModalFrame', { width: 'full', alignItems: 'center' });

function Modal({ size = 'md', children, backgroundColor, bg, height, ...overlay }: KitModalProps) {
  const isFull = size === 'full';
  return (
    <Overlay placement={isFull ? 'fill' : 'center'} {...overlay}>
      <Frame
        backgroundColor={backgroundColor ?? bg}
        height={height}
        flex={isFull ? 1 : undefined}
        pointerEvents="box-none"
      >
        {children}
      </Frame>
    </Overlay>
  );
}

/** A layer with content of any kind; dialogs and full-screen modals are made of it. */
export const KitModal = addWithConfig(
  Object.assign(Modal, {
    Content: overlayPart('ModalContent', {
      role: 'group',
      width: '90%',
      maxWidth: '564px',
      bg: 'white',
      borderRadius: 'lg',
      overflow: 'hidden',
    }),
    Header: overlayPart('ModalHeader', { p: '4' }),
    Body: overlayPart('ModalBody', { p: '4' }),
    Footer: overlayPart('ModalFooter', {
      p: '4',
      flexDirection: 'row',
      justifyContent: 'flex-end',
    }),
    CloseButton: OverlayCloseButton,
  }),
);
