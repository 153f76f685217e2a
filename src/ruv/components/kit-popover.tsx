import { createContext, use, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { noop } from '@/utils/noop';

import { useControllableState } from '../hooks/use-controllable-state';
import { addWithConfig } from '../kit/component';

import { Box, type BoxProps } from './box';
import type { IconButtonProps } from './icon-button';
import { Overlay } from './overlay';
import { OverlayCloseButton, overlayPart } from './overlay-part';

interface Place {
  top: number;
  left: number;
  /** Where the arrow points, within the popover. */
  arrowLeft: number;
}
interface PopoverValue {
  close: () => void;
  arrowLeft: number;
}
const PopoverContext = createContext<PopoverValue>({ close: noop, arrowLeft: 0 });

export interface KitPopoverProps {
  /** Draws what opens it; gets the props for that. */
  trigger: (props: { onPress: () => void }) => ReactElement;
  isOpen?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  children?: ReactNode;
}

const MARGIN = 16;
const MOST_WIDTH = 320;

/** A small panel that belongs to the thing it stands under. */
function Popover({ trigger, isOpen, onOpen, onClose, children }: KitPopoverProps) {
  const [anchor, setAnchor] = useState<View | null>(null);
  const window = useWindowDimensions();
  const [place, setPlace] = useState<Place>({ top: 0, left: MARGIN, arrowLeft: 0 });
  const [isShown, setIsShown] = useControllableState({
    defaultValue: false,
    value: isOpen,
    handleValueChange: isOpen === undefined ? undefined : (open) => (open ? onOpen : onClose)?.(),
  });
  const close = () => {
    setIsShown(false);
    if (isOpen === undefined) onClose?.();
  };
  const open = () => {
    anchor?.measureInWindow((x, y, width, height) => {
      const middle = x + width / 2;
      const most = window.width - MOST_WIDTH - MARGIN;
      const left = Math.max(MARGIN, Math.min(middle - MOST_WIDTH / 2, most));
      setPlace({ top: y + height + 12, left, arrowLeft: middle - left });
      setIsShown(true);
      if (isOpen === undefined) onOpen?.();
    });
  };
  return (
    <>
      <View ref={setAnchor} collapsable={false} style={styles.anchor}>
        {trigger({ onPress: open })}
      </View>
      <Overlay isOpen={isShown} onClose={close} placement="bottom" backdropColor="transparent">
        {/* The layer's content stands at its lower edge. */}
        <View style={[styles.panel, { top: place.top - window.height, left: place.left }]}>
          <PopoverContext.Provider value={{ close, arrowLeft: place.arrowLeft }}>
            {children}
          </PopoverContext.Provider>
        </View>
      </Overlay>
    </>
  );
}

const Content = overlayPart('PopoverContent', {
  role: 'group',
  bg: 'white',
  borderRadius: 'md',
  shadow: 4,
  p: '4',
  width: 'full',
});
const Header = overlayPart('PopoverHeader', {
  role: 'heading',
  pb: '2',
  _text: { variant: 'headerThreeLook' },
});
const Body = Box.withConfig({});

function Arrow(props: BoxProps) {
  const { arrowLeft } = use(PopoverContext);
  return (
    <Box
      position="absolute"
      top="-6px"
      width="12px"
      height="12px"
      bg="white"
      {...props}
      style={{ left: arrowLeft - 6, transform: [{ rotate: '45deg' }] }}
    />
  );
}

function CloseButton(props: IconButtonProps) {
  const { close } = use(PopoverContext);
  return <OverlayCloseButton top="1" right="1" onPress={close} {...props} />;
}

export const KitPopover = addWithConfig(
  Object.assign(Popover, {
    Arrow: addWithConfig(Arrow),
    Body,
    Content,
    CloseButton: addWithConfig(CloseButton),
    Header,
  }),
);

const styles = StyleSheet.create({
  anchor: { alignSelf: 'flex-start' },
  panel: { position: 'absolute', width: MOST_WIDTH },
});
