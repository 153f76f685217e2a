import { render, screen } from '@testing-library/react-native';
import { createRef, memo, type ReactNode } from 'react';
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import {
  Box,
  Button,
  Header,
  HStack,
  Icon,
  IconButton,
  Pressable,
  Span,
  Text,
  makeRuvComponent,
  withConfig,
} from '@/ruv';
import * as ruv from '@/ruv';
import { theme } from '@/ruv/themes/theme';

import { BreakpointContext } from './breakpoint-context';
import { BREAKPOINTS, type Breakpoint } from './resolve-props';

const styleOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props.style as TextProps['style']);

const renderAt = (breakpoint: Breakpoint, element: ReactNode) =>
  render(
    <BreakpointContext.Provider value={BREAKPOINTS.indexOf(breakpoint)}>
      {element}
    </BreakpointContext.Provider>,
  );

/** Draws a box with the props and gives its style. */
function styleFor(props: React.ComponentProps<typeof Box>, breakpoint: Breakpoint = 'base') {
  const { unmount } = renderAt(breakpoint, <Box testID="box" {...props} />);
  const style = styleOf('box');
  unmount();
  return style;
}

test.each<[string, React.ComponentProps<typeof Box>, object]>([
  ['steps', { p: 4, mt: '$13.5', w: '2' }, { padding: 16, marginTop: 54, width: 8 }],
  ['px', { height: '56px', mb: '-12px' }, { height: 56, marginBottom: -12 }],
  ['words and shares', { w: 'full', mx: 'auto', h: '50%' }, { width: '100%', height: '50%' }],
  ['negative steps', { mt: '-$2', ml: '-1' }, { marginTop: -8, marginLeft: -4 }],
  ['brand tokens', { bg: 'token.text-default' }, { backgroundColor: '#502314' }],
  [
    'brand tokens over shared ones',
    { bg: 'token.background-button-primary-hover' },
    { backgroundColor: 'rgba(167,27,0,1)' },
  ],
  [
    'older tokens',
    { bg: '__legacyToken.background-button-primary-hover' },
    { backgroundColor: 'rgb(163,27,0)' },
  ],
  ['colour scales', { borderColor: 'blackOpacity.30' }, { borderColor: 'rgba(0,0,0,0.3)' }],
  [
    'plain colours',
    { bg: '#123456', color: 'transparent' },
    { backgroundColor: '#123456', color: 'transparent' },
  ],
  [
    'radii, not spaces',
    { borderRadius: 'lg', borderWidth: 4 },
    { borderRadius: 8, borderWidth: 4 },
  ],
  [
    "the phone's map, also in a browser",
    { p: 1, _android: { padding: 2 }, _ios: { p: 3 }, _web: { p: 5 } },
    { padding: 8 },
  ],
])('a value is read on the scale of its property: %s', (_name, props, expected) => {
  expect(styleFor(props)).toMatchObject(expected);
});

test('values go by the breakpoint, in states and parts too', () => {
  const list = { fontSize: [10, 11, 12] } as const;
  expect((['base', 'sm', 'md', 'lg'] as const).map((at) => styleFor(list, at).fontSize)).toEqual([
    10, 11, 12, 12,
  ]);
  const record = { width: { base: '100px', lg: '300px' } } as const;
  expect((['base', 'md', 'lg', 'xl'] as const).map((at) => styleFor(record, at).width)).toEqual([
    100, 100, 300, 300,
  ]);

  renderAt(
    'lg',
    <Pressable
      isDisabled
      testID="off"
      _disabled={{ opacity: [0.1, 0.2, 0.3, 0.4], _text: { fontSize: { base: 10, lg: 30 } } }}
    >
      off
    </Pressable>,
  );
  expect(styleOf('off').opacity).toBe(0.4);
  expect(StyleSheet.flatten(screen.getByText('off').props.style).fontSize).toBe(30);
});

test('the call beats the child, which beats its parent, the component and the theme', () => {
  const Parent = Text.withConfig({ color: 'white', mt: 1, style: { top: 1, left: 1 } });
  const Child = withConfig(Parent, { variant: 'copyTwo', marginTop: 2, style: { left: 2 } });
  render(
    <>
      <Text testID="plain" />
      <Parent testID="parent" />
      <Child testID="child" />
      <Child testID="call" variant="headerFour" color="black" mt={3} style={{ left: 3 }} />
    </>,
  );
  expect(styleOf('plain')).toMatchObject({ fontSize: 15, color: '#502314' });
  expect(styleOf('parent')).toMatchObject({ fontSize: 15, color: '#FFFFFF', marginTop: 4 });
  expect(styleOf('child')).toMatchObject({ fontSize: 12, marginTop: 8, top: 1, left: 2 });
  expect(styleOf('child').color).toBe('#FFFFFF');
  expect(styleOf('call')).toMatchObject({ fontSize: 13, marginTop: 12, top: 1, left: 3 });
  expect(styleOf('call').color).toBe('#000000');
});

test('a broad property at the call speaks for the narrower ones below it', () => {
  const Tile = Box.withConfig({ pt: 4, px: 4, borderTopWidth: 1, mb: 3 });
  render(
    <>
      <Tile testID="bare" p={0} borderWidth={2} margin={0} />
      <Tile testID="own" paddingLeft={1} p={2} />
      <Header testID="heading" m="$0" />
    </>,
  );
  expect(styleOf('bare')).toEqual({ padding: 0, borderWidth: 2, margin: 0 });
  expect(styleOf('own')).toMatchObject({ padding: 8, paddingLeft: 4 });
  expect(styleOf('own')).not.toHaveProperty('paddingTop');
  expect(styleOf('heading')).not.toHaveProperty('marginBottom');
});

test('a span looks as the text around it, but for what it says', () => {
  render(
    <>
      <Span testID="plain" />
      <Span testID="bold" bold color="white" />
    </>,
  );
  expect(styleOf('plain')).toBeUndefined();
  expect(styleOf('bold')).toEqual({ fontFamily: 'Tessel-Regular', color: '#FFFFFF' });
});

test('a function as config reads the call, also the props that go no further', () => {
  const Field = Box.withConfig<{ $errorMessage?: string }>(({ $errorMessage }) => ({
    mt: $errorMessage ? 0 : 4,
  }));
  const { rerender } = render(<Field testID="field" />);
  expect(styleOf('field').marginTop).toBe(16);
  rerender(<Field testID="field" $errorMessage="Missing" />);
  expect(styleOf('field').marginTop).toBe(0);
  expect(screen.getByTestId('field').props).not.toHaveProperty('$errorMessage');
});

test('the font of a text is one face, and its size beats the variant', () => {
  render(
    <>
      <Text testID="header" variant="headerTwo" size="2xl" />
      <Text testID="title" variant="headerOne" />
      <Text testID="bold" bold />
    </>,
  );
  expect(styleOf('header')).toMatchObject({ fontFamily: 'Tessel-Regular', fontSize: 24 });
  // A phone would cut off the tail of a "g", also where only the font grew.
  expect(styleOf('header').lineHeight).toBe(29);
  expect(styleOf('title').lineHeight).toBe(29);
  expect(screen.getByTestId('header').props).toMatchObject({ role: 'heading' });
  expect(styleOf('bold').fontFamily).toBe('Tessel-Regular');
  expect(styleOf('bold').fontWeight).toBeUndefined();
});

test('a phone reads out what appears where a browser does', () => {
  render(
    <>
      <Text testID="error" role="alert" />
      <Text testID="news" aria-live="polite" />
      <Box testID="warning" role="alert" />
      <Box testID="quiet" role="group" />
    </>,
  );
  const regionOf = (testID: string) => screen.getByTestId(testID).props.accessibilityLiveRegion;
  expect(['error', 'news', 'warning', 'quiet'].map(regionOf)).toEqual([
    'assertive',
    'polite',
    'assertive',
    undefined,
  ]);
  // A box that only lays out its children is no view on a phone.
  expect(screen.getByTestId('warning').props.collapsable).toBe(false);
});

test('disabled is the last word on a look, and reaches the label', () => {
  render(
    <>
      <Button testID="on">Order</Button>
      <Button testID="off" isDisabled _text={{ size: 'xs' }}>
        Closed
      </Button>
    </>,
  );
  expect(styleOf('on')).toMatchObject({ backgroundColor: 'rgb(214,35,0)', borderRadius: 9999 });
  expect(StyleSheet.flatten(screen.getByText('Order').props.style)).toMatchObject({
    fontSize: 16,
    fontFamily: 'Tessel-Regular',
    color: '#FFFFFF',
  });
  expect(styleOf('off')).toMatchObject({ backgroundColor: 'transparent', borderWidth: 1 });
  expect(StyleSheet.flatten(screen.getByText('Closed').props.style)).toMatchObject({
    fontSize: 12,
    color: 'rgba(0,0,0,0.55)',
  });
});

test('equal styling reaches a component as the same object, as one map', () => {
  const seen: unknown[] = [];
  const Plain = makeRuvComponent(
    memo(function Plain({ style }: { style?: ViewProps['style'] }) {
      seen.push(style);
      return null;
    }),
  );
  const { rerender } = render(<Plain p={2} style={{ top: 1 }} />);
  rerender(<Plain p={2} style={{ top: 1 }} />);
  expect(seen).toEqual([{ padding: 8, top: 1 }]);
  rerender(<Plain p={3} style={{ top: 1 }} />);
  rerender(<Plain />);
  rerender(<Plain dataSet={{}} />);
  expect(seen.slice(1)).toEqual([{ padding: 12, top: 1 }, {}]);
});

test('a ref reaches the element through every variant', () => {
  const ref = createRef<View>();
  const Row = HStack.withConfig({ px: 2 }).withConfig(() => ({ py: 2 }));
  render(<Row ref={ref} testID="row" />);
  expect(ref.current).not.toBeNull();
});

test('screens can declare variants of all that the front door offers', () => {
  const plain = Object.entries(ruv)
    .filter(([name]) => /^(?!Svg)[A-Z]/.test(name))
    .filter(([, component]) => !('withConfig' in (component as object)));
  expect(plain.map(([name]) => name).sort()).toEqual([
    'CarouselSkeletonItem',
    'RuvProvider',
    'ValueStepper',
  ]);
  const { KitPopover, Skeleton, Checkbox, FormControl, Select } = ruv;
  const parts = [KitPopover.Content, Skeleton.Text, Checkbox.Group, FormControl.Label, Select.Item];
  expect(parts.every((part) => 'withConfig' in part)).toBe(true);
});

test('a token is read under its exact name', () => {
  expect(theme.token('mirel-color')).toBe('#FFAA00');
  expect(theme.token('background-button-primary-hover')).toBe('rgb(163,27,0)');
});

test('misspelt names do not compile', () => {
  const wrong = [
    // @ts-expect-error no such style prop
    <Box key="prop" paddingg={1} />,
    // @ts-expect-error no such token
    <Box key="token" bg="token.text-defalt" />,
    // @ts-expect-error no such step
    <Box key="step" p="$4.2" />,
    // @ts-expect-error px or steps?
    <Box key="number" width={60} />,
    // @ts-expect-error a button without a name
    <IconButton key="label" iconName="cancel" />,
    // @ts-expect-error no such icon
    <Icon key="icon" name="mi:clsoe" />,
    // @ts-expect-error no such font
    <Text key="font" fontFamily="Arial" />,
    // @ts-expect-error no such variant
    <Text key="variant" variant="headerSix" />,
    // @ts-expect-error no such size
    <Button key="size" size="huge" />,
    // @ts-expect-error no such token in a declared variant
    Box.withConfig({ _pressed: { bg: 'token.nothing' } }),
  ];
  expect(wrong).toHaveLength(10);
});
