import { useMemo, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';

import { Box, type BoxProps } from '@/ruv/components/box';
import { Header, Span, Text, type TextProps } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import type { RichTextBlock } from '@/utils/intl/content-locale';

import { Blocks, PlainBlock, type BlockComponent, type Serializers } from './blocks';
import { FormatSanityLink } from './link';

interface StyleProps {
  textProps?: TextProps;
  children: ReactNode;
}

/** What draws a block, by the name of its style. */
export type BlockStyles = Partial<Record<string, ComponentType<StyleProps>>>;

const heading = (variant: TextProps['variant']) =>
  function Heading({ children }: StyleProps) {
    return <Header variant={variant}>{children}</Header>;
  };
const Copy = ({ children }: StyleProps) => <Text variant="copyOne">{children}</Text>;
const HeadingFour = heading('headerFour');

const DEFAULT_STYLES: BlockStyles = {
  h1: heading('headerOne'),
  h2: heading('headerTwo'),
  h3: heading('headerThree'),
  h4: HeadingFour,
  h5: HeadingFour,
  h6: HeadingFour,
  p: Copy,
  quote: Copy,
  blockquote: Copy,
  normal: ({ textProps, children }) => (
    <View>
      <Text variant="copyOne" {...textProps}>
        {children}
      </Text>
    </View>
  ),
};

/** Words look as the text around them, unless they have a variant of their own. */
const Words = ({ variant, accessibilityLevel: _level, ...look }: TextProps) =>
  variant ? <Text variant={variant} {...look} /> : <Span {...look} />;

/** As the `container`, it leaves the blocks to the caller's layout. */
export const PassthroughComponent = ({ children }: { children?: ReactNode }) => children;

interface TextStyling {
  /** Replaces all of the usual styles. */
  blockContentOverrides?: BlockStyles;
  textProps?: TextProps;
  linkProps?: TextProps;
  strongProps?: TextProps;
}

function createDefaultSerializers({
  blockContentOverrides = DEFAULT_STYLES,
  textProps,
  linkProps,
  strongProps,
}: TextStyling): Serializers {
  const block: BlockComponent = ({ node, children }) => {
    const Style = blockContentOverrides[(node.style as string | undefined) ?? 'normal'];
    if (!Style) return <PlainBlock node={node}>{children}</PlainBlock>;
    return <Style textProps={textProps}>{children}</Style>;
  };
  return {
    types: { block },
    marks: {
      small: ({ children }) => (
        <View>
          <Text variant="copyTwo">{children}</Text>
        </View>
      ),
      link: ({ mark, children }) => (
        <FormatSanityLink mark={mark} linkProps={linkProps}>
          {children}
        </FormatSanityLink>
      ),
      strong: ({ children }) => (
        <Words bold {...strongProps}>
          {children}
        </Words>
      ),
      em: ({ children }) => <Span underline>{children}</Span>,
    },
  };
}

export interface SanityBlockRendererProps extends TextStyling, Omit<BoxProps, 'children'> {
  content?: RichTextBlock[] | null;
  /** Each member replaces the usual one as a whole. */
  serializers?: Serializers;
}

/** Every rich text of the content service. */
function BlockRenderer({
  content,
  serializers,
  blockContentOverrides,
  textProps,
  linkProps,
  strongProps,
  ...box
}: SanityBlockRendererProps) {
  const merged = useMemo(
    () => ({
      ...createDefaultSerializers({ blockContentOverrides, textProps, linkProps, strongProps }),
      ...serializers,
    }),
    [blockContentOverrides, textProps, linkProps, strongProps, serializers],
  );
  if (!content) return null;
  return (
    <Box {...box}>
      <Blocks content={content} serializers={merged} />
    </Box>
  );
}

export const SanityBlockRenderer = addWithConfig(BlockRenderer);
export default SanityBlockRenderer;
