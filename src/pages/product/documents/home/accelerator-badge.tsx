import { formatBonus } from '@/components/loyalty/accelerator/bonus';
import { MenuAcceleratorBadgeSvg } from '@/components/loyalty/accelerator/menu-accelerator-svgs';
import { useAcceleratorBadgesOnMenu } from '@/components/loyalty/accelerator/use-accelerator-badges-on-menu';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

import { useFormatMessage } from '@/state/intl/format-message';

import { useProductWizardContext } from '../context';

/** Says that the product earns more points just now. */
export function MenuAcceleratorBadgePDP() {
  const formatMessage = useFormatMessage();
  const { menuObject } = useProductWizardContext();
  const { experimentEnabled, shouldShowMenuObjectBadge, bonusPoints, pointsMultiplier } =
    useAcceleratorBadgesOnMenu({ menuData: [menuObject], isFirstPickerAspect: true });
  const hasBonus = Boolean(bonusPoints || pointsMultiplier);
  if (!experimentEnabled || !shouldShowMenuObjectBadge || !hasBonus) return null;
  const points = formatBonus({ bonusPoints, pointsMultiplier });
  return (
    <HStack
      alignSelf="center"
      alignItems="center"
      gap="$2"
      mb="$2"
      px="$3"
      py="$1"
      borderRadius="full"
      bg={primitive.zu.$meltyYellow}
    >
      <MenuAcceleratorBadgeSvg />
      <Text variant="copyTwo" bold>
        {formatMessage({ id: 'menuAcceleratorBadgeMessage' }, { points })}
      </Text>
    </HStack>
  );
}
