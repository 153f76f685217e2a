import type { ReactNode } from 'react';

import {
  PassthroughComponent,
  SanityBlockRenderer,
  type BlockStyles,
} from '@/components/rich-text';
import type { ListComponent } from '@/components/rich-text/blocks';
import { Header, Text, type TextProps } from '@/ruv/components/text';

import { staticPageTheme } from './theme';

type Color = TextProps['color'];

interface Piece {
  children: ReactNode;
}

/** Pages whose headings stand at the left, as in a contract. */
const LEFT_ALIGNED = { h2: ['terms-conditions-rewards'], h3: ['about-zu', 'terms-of-service'] };

const heading = (props: TextProps) =>
  function PageHeading({ children }: Piece) {
    return (
      <Header fontWeight="light" mt="$10" mb="$0" {...props}>
        {children}
      </Header>
    );
  };

const blockContentOverrides = (pageSlug: string, color: Color): BlockStyles => ({
  h1: heading({
    color,
    variant: 'headerOne',
    size: { base: '4xl', md: '6xl' },
    textAlign: 'center',
  }),
  h2: heading({
    color,
    variant: 'headerTwo',
    size: { base: '2xl', md: '4xl' },
    textAlign: LEFT_ALIGNED.h2.includes(pageSlug) ? 'left' : 'center',
  }),
  h3: heading({
    color,
    variant: 'headerThree',
    size: { base: 'lg', md: '3xl' },
    ...(LEFT_ALIGNED.h3.includes(pageSlug)
      ? { textAlign: 'left', fontFamily: 'body' }
      : { textAlign: 'center' }),
  }),
  h4: heading({ color, variant: 'headerFour', size: 'lg' }),
  h5: heading({ color, variant: 'headerFour', size: 'lg' }),
  normal: ({ children }: Piece) => (
    <Text
      color={color}
      variant="copyOne"
      lineHeight="lg"
      mt={pageSlug === 'about-zu' ? '$1' : '$8'}
      size={{ base: 'md', md: 'xl' }}
    >
      {children}
    </Text>
  ),
});

const ListItem = Text.withConfig({
  variant: 'copyOne',
  lineHeight: 'md',
  mt: '$2',
  size: { base: 'md', md: 'xl' },
});

function createListRenderers(color: Color) {
  const List: ListComponent = ({ type, start, children }) =>
    children.map((item, index) => (
      <ListItem key={index} color={color}>
        {type === 'bullet' ? '• ' : `${start + index}. `}
        {item}
      </ListItem>
    ));
  return { list: List, listItem: PassthroughComponent };
}

function createTextLook(pageSlug: string, isInverted: boolean) {
  const color = isInverted ? staticPageTheme.rowInversionTextColor : undefined;
  return {
    blockContentOverrides: blockContentOverrides(pageSlug, color),
    serializers: createListRenderers(color),
    linkProps: {
      color: color ?? 'token.text-link-hover',
      textDecorationLine: 'underline',
      size: { base: 'md', md: 'xl' },
    } satisfies TextProps,
  };
}

const looks = new Map<string, ReturnType<typeof createTextLook>>();

/** How a page's texts look. Made once, since a new set would mount the whole text again. */
export function getTextLook(pageSlug: string, isInverted: boolean) {
  const key = `${pageSlug} ${isInverted}`;
  const look = looks.get(key) ?? createTextLook(pageSlug, isInverted);
  looks.set(key, look);
  return look;
}

/** A text of a page. */
export const BlockWidgetContainer = SanityBlockRenderer.withConfig({
  mb: '$6',
  mx: 'auto',
  width: 'full',
});
