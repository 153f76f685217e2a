import type { ElementType, ReactNode } from 'react';
import {
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
  ScrollView as NativeScrollView,
  View as NativeView,
  type KeyboardAvoidingViewProps,
  type ScrollViewProps as NativeScrollViewProps,
  type ViewProps,
} from 'react-native';

import { useBreakpoint } from '../kit/breakpoint-context';
import { addWithConfig, createKitComponent, styleOf, type Draw } from '../kit/component';
import { BREAKPOINTS, type Breakpoint } from '../kit/resolve-props';
import type { KitProps } from '../kit/types';

import { liveRegionOf } from './live-region';
import { wrapText } from './wrap-text';

export type BoxProps = KitProps<ViewProps>;

const drawOn =
  (Host: ElementType): Draw =>
  (look, ordinary) => (
    <Host {...ordinary} {...liveRegionOf(ordinary)} style={styleOf(look, ordinary)}>
      {wrapText(ordinary.children as ReactNode, look.parts._text)}
    </Host>
  );
export const drawBox = drawOn(NativeView);

const box = (name: string, defaults?: Partial<BoxProps>) =>
  createKitComponent<BoxProps>(name, drawBox, { defaults });

export const Box = box('Box');
export const View = box('View');
export const Flex = box('Flex', { display: 'flex' });
export const VStack = box('VStack', { flexDirection: 'column' });
export const HStack = box('HStack', { flexDirection: 'row' });
export const Center = box('Center', { alignItems: 'center', justifyContent: 'center' });
export const Container = box('Container', { alignItems: 'flex-start', maxWidth: '80%' });

type StackProps = BoxProps & { direction?: 'row' | 'column' };

/** A column, or with `direction` a row. */
export const Stack = createKitComponent<StackProps>('Stack', drawBox).withConfig<StackProps>(
  ({ direction = 'column' }) => ({ flexDirection: direction }),
);

/** Its children lie on top of each other, the last one in front. */
export const ZStack = createKitComponent<BoxProps>('ZStack', (look, ordinary) => {
  const children = [ordinary.children as ReactNode].flat();
  return (
    <NativeView {...ordinary} style={styleOf(look, ordinary) as ViewProps['style']}>
      {children.map((child, at) => (
        <NativeView key={at} style={{ position: 'absolute' }}>
          {wrapText(child, look.parts._text)}
        </NativeView>
      ))}
    </NativeView>
  );
});

/** Keeps its height at its width by `ratio`. */
export const AspectRatio = createKitComponent<BoxProps & { ratio?: number }>(
  'AspectRatio',
  drawBox,
).withConfig<{ ratio?: number }>(({ ratio = 4 / 3 }) => ({ aspectRatio: ratio }));

export const Divider = createKitComponent<BoxProps & { orientation?: 'horizontal' | 'vertical' }>(
  'Divider',
  drawBox,
  { themeName: 'Divider' },
).withConfig<{ orientation?: 'horizontal' | 'vertical' }>(({ orientation }) =>
  orientation === 'vertical' ? { width: 'px', height: 'full' } : { height: 'px', width: 'full' },
);

export const KeyboardAvoidingView = createKitComponent<KitProps<KeyboardAvoidingViewProps>>(
  'KeyboardAvoidingView',
  drawOn(NativeKeyboardAvoidingView),
);

export type ScrollViewProps = KitProps<NativeScrollViewProps> & {
  contentContainerStyle?: NativeScrollViewProps['contentContainerStyle'];
};

export const ScrollView = createKitComponent<ScrollViewProps>(
  'ScrollView',
  drawOn(NativeScrollView),
  { themeName: 'ScrollView', defaults: { showsVerticalScrollIndicator: false } },
);

interface HiddenProps {
  /** Windows at least this wide don't show the children … */
  from?: Breakpoint;
  /** … up to this one, which does again. */
  till?: Breakpoint;
  children?: ReactNode;
}

function HidingWrapper({ from = 'base', till, children }: HiddenProps) {
  const current = useBreakpoint();
  const isHidden =
    current >= BREAKPOINTS.indexOf(from) && !(till && current >= BREAKPOINTS.indexOf(till));
  return isHidden ? null : children;
}
export const Hidden = addWithConfig(HidingWrapper);
