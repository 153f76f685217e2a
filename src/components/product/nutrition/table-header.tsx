import { Box } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

export const TableHeader = ({ title, testID }: { title: string; testID?: string }) => (
  <Box
    testID={testID}
    mt="$6"
    mb="$2"
    borderBottomWidth={1}
    borderColor="token.border-color-default"
  >
    <Header variant="headerThree" accessibilityLevel={3} mb="$2">
      {title}
    </Header>
  </Box>
);
