import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

const Body = VStack.withConfig({ width: 'full', alignItems: 'center', gap: '$3', py: '$2' });

/** What a dialog of the product page asks. */
export const BodyComponent = ({ heading, content }: { heading?: string; content?: string }) => (
  <Body>
    {heading ? (
      <Header variant="headerOne" textAlign="center" mb="$0">
        {heading}
      </Header>
    ) : null}
    {content ? <Text textAlign="center">{content}</Text> : null}
  </Body>
);
