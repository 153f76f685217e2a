import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';

interface Props {
  modes: readonly { heading: string }[];
  isDisabled?: boolean;
}

/** The foot of the card that shows the chosen way: in which ways the restaurant hands over now. */
export const OfferedModes = ({ modes, isDisabled = false }: Props) => (
  <Box px="$4" py="$2" bg="blackOpacity.5">
    <Text
      variant="copyTwo"
      textAlign="right"
      color={isDisabled ? 'token.text-disabled' : 'token.text-default'}
    >
      {modes.map(({ heading }) => heading).join(', ')}
    </Text>
  </Box>
);
