import { Center } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

const Tile = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$3',
  px: '$3',
  minHeight: '64px',
  bg: 'token.background-pattern',
  borderRadius: 'xl',
});

/** Opens the field for a promotion code. */
export function LoyaltyPromoCodeCTA({ onPress }: { onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <Tile testID="promo-code-tile" onPress={onPress}>
      <Center width="32px" height="32px" borderRadius="full" bg="token.icon-active">
        <Icon variant="offer" size="sm" color="white" aria-hidden />
      </Center>
      <Text bold>{formatMessage({ id: 'promoCodeCTA' })}</Text>
    </Tile>
  );
}
