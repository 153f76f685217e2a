import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type PressableProps,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

import { addWithConfig, createKitComponent, styleOf } from '../kit/component';
import type { KitProps } from '../kit/types';

import { Box, type BoxProps } from './box';
import { Overlay, type OverlayProps } from './overlay';
import { overlayPart } from './overlay-part';
import { wrapText } from './wrap-text';

export interface ActionsheetProps extends OverlayProps {
  hideDragIndicator?: boolean;
}

interface Sheet {
  isOpen: boolean;
  onClose: () => void;
  hideDragIndicator: boolean;
}
const SheetContext = createContext<Sheet>({
  isOpen: true,
  onClose: noop,
  hideDragIndicator: false,
});

function Frame({
  isOpen = false,
  hideDragIndicator = false,
  onClose = noop,
  children,
  ...overlay
}: ActionsheetProps) {
  return (
    <Overlay {...overlay} isOpen={isOpen} onClose={onClose} placement="bottom">
      <SheetContext.Provider value={{ isOpen, onClose, hideDragIndicator }}>
        {children}
      </SheetContext.Provider>
    </Overlay>
  );
}

/** Pulled down further than this, or faster, the sheet goes. */
const CLOSE_DISTANCE = 100;
const CLOSE_SPEED = 0.8;

/** The sheet comes from below, follows the finger on its handle, and leaves the way it came. */
function useSlide({ isOpen, onClose }: Sheet) {
  const { height } = useWindowDimensions();
  const close = useStableCallback(onClose);
  const [drag] = useState(() => {
    const offset = new Animated.Value(height);
    const slideTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 250, useNativeDriver: false }).start();
    const settle = () => slideTo(0);
    const pan = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > CLOSE_DISTANCE || vy > CLOSE_SPEED) close();
        settle();
      },
      onPanResponderTerminate: settle,
    });
    return { pan: pan.panHandlers, style: { transform: [{ translateY: offset }] }, slideTo };
  });
  const { slideTo } = drag;
  useEffect(() => slideTo(isOpen ? 0 : height), [slideTo, isOpen, height]);
  return drag;
}

const Handle = Box.withConfig({
  width: 10,
  height: 1,
  borderRadius: 'full',
  alignSelf: 'center',
  mt: 2,
  mb: 2,
});

function Panel({
  ordinary,
  style,
  dragIndicator,
}: {
  ordinary: Record<string, unknown>;
  style: ViewProps['style'];
  dragIndicator: BoxProps | undefined;
}) {
  const sheet = use(SheetContext);
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { pan, style: slid } = useSlide(sheet);
  // A press beneath a phone's status bar goes to the system.
  const room = { maxHeight: height - top, paddingBottom: bottom + 8 };
  return (
    <Animated.View {...ordinary} style={[styles.panel, room, style, slid]}>
      {sheet.hideDragIndicator ? null : (
        <View style={styles.handleArea}>
          <Handle {...dragIndicator} />
          <View {...pan} testID="sheet-handle" style={styles.grip} />
        </View>
      )}
      {ordinary.children as ReactNode}
    </Animated.View>
  );
}

export type ActionsheetContentProps = KitProps<ViewProps> & { _dragIndicator?: BoxProps };

const Content = createKitComponent<ActionsheetContentProps>(
  'ActionsheetContent',
  (look, ordinary) => (
    <Panel
      ordinary={ordinary}
      style={styleOf(look, ordinary) as ViewProps['style']}
      dragIndicator={look.parts._dragIndicator as BoxProps | undefined}
    />
  ),
  { themeName: 'ActionsheetContent' },
);

export type ActionsheetItemProps = KitProps<PressableProps> & {
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  isDisabled?: boolean;
  children?: ReactNode;
};

const Item = createKitComponent<ActionsheetItemProps>(
  'ActionsheetItem',
  (look, { startIcon, endIcon, isDisabled, children, ...ordinary }) => (
    <Pressable
      role="button"
      {...(ordinary as PressableProps)}
      disabled={Boolean(isDisabled)}
      style={({ pressed }) => [
        styles.item,
        styleOf(look.withStates({ pressed, disabled: Boolean(isDisabled) }), ordinary) as object,
      ]}
    >
      {startIcon as ReactNode}
      {wrapText(children as ReactNode, { flexShrink: 1, ...(look.parts._text as object) })}
      {endIcon as ReactNode}
    </Pressable>
  ),
  { themeName: 'ActionsheetItem' },
);

/** A sheet from the bottom edge; pulling its handle down closes it. */
export const Actionsheet = addWithConfig(
  Object.assign(Frame, {
    Content,
    Item,
    Header: overlayPart('ActionsheetHeader', { role: 'heading', width: 'full' }),
    Footer: overlayPart('ActionsheetFooter', { width: 'full' }),
  }),
);

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    backgroundColor: '#fff',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    paddingHorizontal: 8,
  },
  handleArea: { alignSelf: 'stretch', paddingBottom: 4, zIndex: 1 },
  /** Large enough for a finger; a browser would select text there, or scroll. */
  grip: {
    position: 'absolute',
    top: 0,
    left: '25%',
    right: '25%',
    height: 28,
    userSelect: 'none',
    touchAction: 'none',
  } as ViewStyle,
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%', padding: 16 },
});
