import { Fragment, type ComponentType, type ReactNode } from 'react';

import { Picture } from '@/components/picture';
import { Box, HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { RichTextBlock, Span } from '@/utils/intl/content-locale';

/** A mark of a span: its name, and what its definition in the block says. */
export interface Mark {
  _type: string;
  href?: string | null;
}

export type MarkComponent = ComponentType<{ mark: Mark; children: ReactNode }>;
export type BlockComponent = ComponentType<{ node: RichTextBlock; children: ReactNode }>;
export type ListComponent = ComponentType<{ type: string; start: number; children: ReactNode[] }>;

/** How rich text is drawn. What a set leaves out is drawn plainly. */
export interface Serializers {
  types?: { block?: BlockComponent };
  marks?: Partial<Record<string, MarkComponent>>;
  list?: ListComponent;
  listItem?: ComponentType<{ children: ReactNode }>;
  container?: ComponentType<{ children: ReactNode }>;
}

const LEVEL_INDENT_PX = 16;

export const PlainBlock: BlockComponent = ({ children }) => <Text mb="$4">{children}</Text>;

const PlainList: ListComponent = ({ type, start, children }) =>
  children.map((item, index) => (
    <HStack key={index}>
      <Text>{type === 'bullet' ? '· ' : `${start + index}. `}</Text>
      <Box flex={1}>{item}</Box>
    </HStack>
  ));

const DRAWN = ['block', 'image'];

/** A picture between paragraphs is stored as a reference. */
function BlockPicture({ block }: { block: RichTextBlock }) {
  const { asset, alt } = block as { asset?: { _ref?: string }; alt?: string };
  if (!asset?._ref) return null;
  return <Picture image={{ asset: { _id: asset._ref } }} alt={alt} my="$4" />;
}

const PlainListItem = ({ children }: { children: ReactNode }) => <Text>{children}</Text>;

function groupBy<Item>(items: readonly Item[], isSame: (a: Item, b: Item) => boolean): Item[][] {
  const groups: Item[][] = [];
  for (const item of items) {
    const group = groups.at(-1);
    if (group && isSame(group[0]!, item)) group.push(item);
    else groups.push([item]);
  }
  return groups;
}

/** Neighbours with the same mark share one element: a link stays one link where a word is bold. */
function Spans({
  spans,
  marks,
  definitions,
  depth = 0,
}: {
  spans: readonly Span[];
  marks: NonNullable<Serializers['marks']>;
  definitions: Map<string, Mark>;
  depth?: number;
}): ReactNode {
  const markOf = (span: Span) => (span.marks as string[] | undefined)?.[depth];
  return groupBy(spans, (a, b) => markOf(a) === markOf(b)).map((group, index) => {
    const name = markOf(group[0]!);
    if (!name) return <Fragment key={index}>{group.map((span) => span.text).join('')}</Fragment>;
    const mark = definitions.get(name) ?? { _type: name };
    const Component = marks[mark._type] ?? Fragment;
    const props = Component === Fragment ? undefined : { mark };
    return (
      <Component key={index} {...(props as { mark: Mark })}>
        <Spans spans={group} marks={marks} definitions={definitions} depth={depth + 1} />
      </Component>
    );
  });
}

interface ListEntry {
  block: RichTextBlock;
  type: string | undefined;
  level: number;
  position: number;
}

/** Numbers go on after a deeper list and start again after anything else. */
function countListItems(blocks: readonly RichTextBlock[]): ListEntry[] {
  let open: { type: string; position: number }[] = [];
  return blocks.map((block) => {
    const type = block.listItem as string | undefined;
    if (!type) {
      open = [];
      return { block, type, level: 0, position: 0 };
    }
    const level = (block.level as number | undefined) ?? 1;
    const last = open[level - 1];
    const position = last?.type === type ? last.position + 1 : 1;
    open = open.slice(0, level - 1);
    open[level - 1] = { type, position };
    return { block, type, level, position };
  });
}

/** Draws the blocks of a rich text one below the other. */
export function Blocks({
  content,
  serializers,
}: {
  content: readonly RichTextBlock[];
  serializers: Serializers;
}) {
  const Block = serializers.types?.block ?? PlainBlock;
  const List = serializers.list ?? PlainList;
  const ListItem = serializers.listItem ?? PlainListItem;
  const Container = serializers.container ?? Box;

  const spansOf = (block: RichTextBlock) => (
    <Spans
      spans={block.children ?? []}
      marks={serializers.marks ?? {}}
      definitions={
        new Map(((block.markDefs as ({ _key: string } & Mark)[]) ?? []).map((m) => [m._key, m]))
      }
    />
  );
  const entries = countListItems(content.filter(({ _type = 'block' }) => DRAWN.includes(_type)));
  const groups = groupBy(
    entries,
    (a, b) => a.type !== undefined && a.type === b.type && a.level === b.level,
  );
  return (
    <Container>
      {groups.map((group, index) => {
        const { block, type, level, position } = group[0]!;
        if (block._type === 'image') return <BlockPicture key={index} block={block} />;
        if (!type) {
          return (
            <Block key={index} node={block}>
              {spansOf(block)}
            </Block>
          );
        }
        return (
          <Box key={index} pl={`${(level - 1) * LEVEL_INDENT_PX}px`}>
            <List type={type} start={position}>
              {group.map((entry) => {
                const isStyled = (entry.block.style ?? 'normal') !== 'normal';
                const text = spansOf(entry.block);
                return (
                  <ListItem key={entry.position}>
                    {isStyled ? <Block node={entry.block}>{text}</Block> : text}
                  </ListItem>
                );
              })}
            </List>
          </Box>
        );
      })}
    </Container>
  );
}
