import { createContext, use, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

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
  onClose: () => void;
  hideDragIndicator: boolean;
}
const SheetContext = createContext<Sheet>({ onClose: noop, hideDragIndicator: false });

function Frame({
  hideDragIndicator = false,
  onClose = noop,
  children,
  ...overlay
}: ActionsheetProps) {
  return (
    <Overlay {...overlay} onClose={onClose} placement="bottom" animationType="slide">
      <SheetContext.Provider value={{ onClose, hideDragIndicator }}>
        {children}
      </SheetContext.Provider>
    </Overlay>
  );
}

/** Pulled down further than this, the sheet goes. */
const CLOSE_DISTANCE = 100;

function useDragToClose(onClose: () => void) {
  const offset = useSharedValue(0);
  const pan = Gesture.Pan()
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > CLOSE_DISTANCE || velocityY > 800) scheduleOnRN(onClose);
      offset.set(withTiming(0));
    });
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { pan, style };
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
  const { onClose, hideDragIndicator } = use(SheetContext);
  const { bottom } = useSafeAreaInsets();
  const { pan, style: dragged } = useDragToClose(onClose);
  return (
    <Animated.View
      {...ordinary}
      style={[styles.panel, { paddingBottom: bottom + 8 }, style, dragged]}
    >
      {hideDragIndicator ? null : (
        <GestureDetector gesture={pan}>
          <View style={styles.handleArea}>
            <Handle {...dragIndicator} />
          </View>
        </GestureDetector>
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
      {wrapText(children as ReactNode, look.parts._text)}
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
    maxHeight: '100%',
    backgroundColor: '#fff',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    paddingHorizontal: 8,
  },
  handleArea: { alignSelf: 'stretch', paddingBottom: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%', padding: 16 },
});
