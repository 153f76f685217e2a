import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

export const CircularWarningIcon = () => (
  <Box
    aria-hidden
    width="40px"
    height="40px"
    borderRadius="full"
    alignItems="center"
    justifyContent="center"
    alignSelf="center"
    bg={primitive.zu.$dasquinOrange}
  >
    <Text variant="headerTwo" color="white">
      !
    </Text>
  </Box>
);
