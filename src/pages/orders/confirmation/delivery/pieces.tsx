import { Box, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

/** What the blocks below a delivery's progress are made of. */

export const Block = VStack.withConfig({ width: 'full', gap: '$1' });
const HeadingBox = Box.withConfig({ pb: '$1', tabIndex: 0 });
export const BlockHeading = ({ children }: { children: string }) => (
  <HeadingBox>
    <Header variant="headerThree" accessibilityLevel={4} mb="$0">
      {children}
    </Header>
  </HeadingBox>
);
export const BlockText = Text.withConfig({ variant: 'copyOne' });
