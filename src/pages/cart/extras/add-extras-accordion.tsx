import { useState, type ReactNode } from 'react';

import { Box, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';

const Heading = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: '56px',
  px: '$4',
  py: '$3',
});
const Section = VStack.withConfig({
  bg: 'token.background-pattern',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});

interface Props {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** A group of extras, open until the guest folds it up. */
export function AddExtrasAccordion({ title, subtitle, children }: Props) {
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <Section testID={`selection-${title}`}>
      <Heading role="button" aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <VStack flexShrink={1}>
          <Header variant="headerThree" accessibilityLevel={2} mb="$0">
            {title}
          </Header>
          {subtitle ? <Text variant="copyTwo">{subtitle}</Text> : null}
        </VStack>
        <Box style={{ transform: [{ rotate: isExpanded ? '270deg' : '90deg' }] }}>
          <Icon variant="next" testID="next-icon" aria-hidden />
        </Box>
      </Heading>
      {isExpanded ? (
        <Box testID={`${title}-selection-content`}>
          <Box testID={`add-on-section-${title}`}>{children}</Box>
        </Box>
      ) : null}
    </Section>
  );
}
