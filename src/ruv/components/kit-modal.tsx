import { addWithConfig, createKitComponent } from '../kit/component';
import type { KitProps } from '../kit/types';

import { drawBox, type BoxProps } from './box';
import { IconButton, type IconButtonProps } from './icon-button';
import { Overlay, type OverlayProps } from './overlay';

export type KitModalProps = OverlayProps &
  Pick<KitProps<object>, 'backgroundColor' | 'bg' | 'height'> & {
    size?: 'sm' | 'md' | 'lg' | 'full';
  };

const part = (name: string, defaults: Partial<BoxProps>) =>
  createKitComponent<BoxProps>(name, drawBox, { themeName: name, defaults });

const Frame = part('ModalFrame', { width: 'full', alignItems: 'center' });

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

function CloseButton(props: IconButtonProps) {
  return (
    <IconButton iconName="cancel" position="absolute" top="3" right="3" zIndex={1} {...props} />
  );
}

/** A layer with content of any kind; dialogs and full-screen modals are made of it. */
export const KitModal = addWithConfig(
  Object.assign(Modal, {
    Content: part('ModalContent', {
      role: 'dialog',
      'aria-modal': true,
      width: '90%',
      maxWidth: 564,
      bg: 'white',
      borderRadius: 'lg',
      overflow: 'hidden',
    }),
    Header: part('ModalHeader', { p: '4' }),
    Body: part('ModalBody', { p: '4' }),
    Footer: part('ModalFooter', { p: '4', flexDirection: 'row', justifyContent: 'flex-end' }),
    CloseButton,
  }),
);
