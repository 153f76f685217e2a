import { HStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { formatBonus } from './bonus';
import { MenuAcceleratorMirelSvg } from './menu-accelerator-svgs';
import { useAcceleratorBadgesOnMenu } from './use-accelerator-badges-on-menu';

interface Props {
  /** Ids of the menu objects that are, or are about to be, ordered. */
  entries: readonly string[];
  isFromCart?: boolean;
}

/** Says that the order earns more points than usual. */
export function MenuAcceleratorPromotionBanner({ entries, isFromCart = false }: Props) {
  const formatMessage = useFormatMessage();
  const { experimentEnabled, promotionId, cartRequirement, shouldShowFullMenuBadge, ...bonus } =
    useAcceleratorBadgesOnMenu({ menuData: [], skipExposureLogging: true });
  const qualifies = shouldShowFullMenuBadge || entries.some((id) => cartRequirement.has(id));
  if (!experimentEnabled || !promotionId || entries.length === 0 || !qualifies) return null;
  return (
    <HStack
      testID="menu-accelerator-promotion-banner"
      width="full"
      alignItems="center"
      gap="$2"
      p="$3"
      borderRadius="xl"
      bg={primitive.zu.$meltyYellowOpacity20}
    >
      <MenuAcceleratorMirelSvg />
      <Text variant="copyOne" flex={1}>
        {formatMessage(
          { id: isFromCart ? 'menuAcceleratorCartMessage' : 'menuAcceleratorReviewOrderMessage' },
          { points: <Span bold>{formatBonus(bonus)}</Span> },
        )}
      </Text>
    </HStack>
  );
}
