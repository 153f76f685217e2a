import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

const { $dodBrown, $warningLight } = primitive.zu;

/** The frames of the card's parts, which its placeholder shares. */
export const MainCard = VStack.withConfig({
  width: 'full',
  mt: '$8',
  bg: 'white',
  borderRadius: 20,
});
export const ProgressContainer = VStack.withConfig({ px: '$4', pt: '$10', pb: '$5' });
export const ExpirationStrip = HStack.withConfig({
  alignItems: 'center',
  gap: '$2',
  px: '$4',
  py: '$3',
  bg: $warningLight,
  borderBottomLeftRadius: 20,
  borderBottomRightRadius: 20,
});
export const RedeemFrame = HStack.withConfig({
  width: 'full',
  minHeight: '72px',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$3',
  px: '$4',
  py: '$3',
  bg: 'white',
  borderRadius: 20,
});
export const LinksRow = HStack.withConfig({
  width: 'full',
  minHeight: '48px',
  alignItems: 'center',
  justifyContent: 'space-between',
  flexWrap: 'wrap',
});

/** Words of the card, in its colour. */
export const CardText = Text.withConfig({ color: $dodBrown, fontSize: 16, lineHeight: 22 });

/** Stands out above the card. */
export const MirelIcon = () => (
  <Box position="absolute" top="-28px" left="$0" right="$0" alignItems="center" aria-hidden>
    <Center width="60px" height="60px" borderRadius="full" bg="white">
      <LoyaltyPointsIcon width="44px" height="44px" />
    </Center>
  </Box>
);
