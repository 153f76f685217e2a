import type { ReactNode } from 'react';

import { SanityBlockRenderer, type BlockStyles } from '@/components/rich-text';
import type { ListComponent } from '@/components/rich-text/blocks';
import { Header, Text, type TextProps } from '@/ruv/components/text';

interface Piece {
  children: ReactNode;
}

/** Pages whose headings stand at the left, as in a contract. */
const LEFT_ALIGNED = { h2: ['terms-conditions-rewards'], h3: ['about-zu', 'terms-of-service'] };

const heading = (props: TextProps) =>
  function PageHeading({ children }: Piece) {
    return (
      <Header fontWeight="light" mt="$4" {...props}>
        {children}
      </Header>
    );
  };

const smallHeading = heading({ variant: 'headerFour', size: 'lg' });

const createStyles = (pageSlug: string): BlockStyles => ({
  h1: heading({
    variant: 'headerOne',
    size: { base: '4xl', md: '6xl' },
    textAlign: 'center',
  }),
  h2: heading({
    variant: 'headerTwo',
    size: { base: '2xl', md: '4xl' },
    textAlign: LEFT_ALIGNED.h2.includes(pageSlug) ? 'left' : 'center',
  }),
  h3: heading({
    variant: 'headerThree',
    size: { base: 'lg', md: '3xl' },
    ...(LEFT_ALIGNED.h3.includes(pageSlug)
      ? { textAlign: 'left', fontFamily: 'body' }
      : { textAlign: 'center' }),
  }),
  h4: smallHeading,
  h5: smallHeading,
  normal: ({ children }: Piece) => (
    <Text
      variant="copyOne"
      lineHeight="lg"
      mt={pageSlug === 'about-zu' ? '$1' : '$8'}
      size={{ base: 'md', md: 'xl' }}
    >
      {children}
    </Text>
  ),
});

const stylesBySlug = new Map<string, BlockStyles>();

/** The text styles of a page, made once, since a new set would mount the whole text again. */
export function blockContentOverrides(pageSlug = ''): BlockStyles {
  const styles = stylesBySlug.get(pageSlug) ?? createStyles(pageSlug);
  stylesBySlug.set(pageSlug, styles);
  return styles;
}

export const ListItem = Text.withConfig({
  variant: 'copyOne',
  lineHeight: 'md',
  mt: '$2',
  size: { base: 'md', md: 'xl' },
});

const List: ListComponent = ({ type, start, children }) =>
  children.map((item, index) => (
    <ListItem key={index}>
      {type === 'bullet' ? '• ' : `${start + index}. `}
      {item}
    </ListItem>
  ));

const LIST_RENDERERS = {
  list: List,
  listItem: ({ children }: Piece) => <ListItem>{children}</ListItem>,
};

/** A text of a page. */
export const BlockWidgetContainer = SanityBlockRenderer.withConfig({
  mb: '$6',
  mx: 'auto',
  width: 'full',
  serializers: LIST_RENDERERS,
  strongProps: { lineHeight: 'lg' },
  linkProps: { color: 'text-link-hover' as TextProps['color'] },
});
