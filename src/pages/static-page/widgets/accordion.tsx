import { useId, useState } from 'react';

import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import { Box, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';

import { staticPageTheme } from '../theme';

import type { Widget } from './widget';

type Entry = NonNullable<Widget<'accordionWidget'>['accordionContent']>[number];

function Row({
  entry: { collapsedContent, expandedContent },
  isOpen,
  isLast,
  onPress,
}: {
  entry: Entry;
  isOpen: boolean;
  isLast: boolean;
  onPress: () => void;
}) {
  const contentId = useId();
  const color = isOpen ? staticPageTheme.expandedAccordionActiveAccentColor : Styles.color.black;
  return (
    <Box borderBottomWidth={isLast ? 0 : 1} borderColor={Styles.color.grey.four}>
      <Pressable
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="$4"
        py="$4"
        aria-expanded={isOpen}
        {...{ 'aria-controls': isOpen ? contentId : undefined }}
        onPress={onPress}
      >
        <Text variant="headerThree" fontFamily="body" size="lg" color={color} flexShrink={1}>
          {collapsedContent?.locale}
        </Text>
        <RotateAnimatedView isRotated={isOpen} toDeg={45}>
          <Icon variant="add" size="$6" color={color} aria-hidden />
        </RotateAnimatedView>
      </Pressable>
      {isOpen ? (
        <Text id={contentId} color={Styles.color.grey.three} pb="$5">
          {expandedContent?.locale}
        </Text>
      ) : null}
    </Box>
  );
}

/** Questions that open to their answers, one at a time. */
export function AccordionWidget({ accordionTitle, accordionContent }: Widget<'accordionWidget'>) {
  const [openRow, setOpenRow] = useState(-1);
  const title = accordionTitle?.locale?.trim();
  const entries = accordionContent ?? [];
  return (
    <VStack width="full" my="$6">
      {title ? (
        <Header variant="headerTwo" accessibilityLevel={2} fontFamily="body" size="2xl">
          {title}
        </Header>
      ) : null}
      {entries.map((entry, row) => (
        <Row
          key={row}
          entry={entry}
          isOpen={row === openRow}
          isLast={row === entries.length - 1}
          onPress={() => setOpenRow(row === openRow ? -1 : row)}
        />
      ))}
    </VStack>
  );
}
