import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';

import { formatBonus } from './accelerator/bonus';
import { MenuAcceleratorBadgeBigSvg } from './accelerator/menu-accelerator-svgs';

/** What a promotion gives on top of a product's points. */
export interface Bonus {
  bonusPoints: number;
  pointsMultiplier: number;
}

interface MenuAcceleratorBadgeProps extends Partial<Bonus> {
  /** "absolute" lays it over a picture's corner. */
  position?: string;
}

/** Marks what earns more points, and says how many more. */
export function MenuAcceleratorBadge({
  position = '',
  bonusPoints = 0,
  pointsMultiplier = 0,
}: MenuAcceleratorBadgeProps) {
  const isDesktop = useIsDesktopBreakpoint();
  // A promotion may give something else than points.
  if (!bonusPoints && !pointsMultiplier) return null;
  const place =
    position === 'absolute'
      ? ({ position: 'absolute', top: 0, left: isDesktop ? '50px' : 0 } as const)
      : ({ right: '10px' } as const);
  return (
    <Frame {...place}>
      <MenuAcceleratorBadgeBigSvg />
      <Words>{formatBonus({ bonusPoints, pointsMultiplier })}</Words>
    </Frame>
  );
}

const Frame = Box.withConfig({ width: '36px', height: '36px', zIndex: Styles.zIndex.top });
const Words = Text.withConfig({
  position: 'absolute',
  top: '14px',
  width: '40px',
  textAlign: 'center',
  bold: true,
  fontSize: 13,
  lineHeight: 12,
});
