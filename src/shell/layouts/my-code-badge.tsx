import { Badge } from '@/ruv/components/badge';
import { Box } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';

const Corner = Box.withConfig({ position: 'absolute', top: '-5px', right: '5px', zIndex: 1 });
const Count = Badge.withConfig({
  variant: 'number-solid',
  bg: primitive.zu.$meltyYellow,
  width: '$5',
  height: '$5',
  minWidth: 0,
  p: 0,
  px: 0,
  alignItems: 'center',
  justifyContent: 'center',
  _text: { fontFamily: 'heading', fontSize: 'xs', color: primitive.zu.$dodBrown },
});

/** How much waits on My Code to be redeemed. */
export function MyCodeBadge() {
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  const count = inRestaurantRedemptionCart.reduce((sum, { quantity }) => sum + quantity, 0);
  if (count === 0) return null;
  return (
    <Corner>
      <Count>{String(count)}</Count>
    </Corner>
  );
}
