import type { IncentiveUIData } from '@/components/loyalty/incentive-data';
import { Picture } from '@/components/picture';

/** Fills the frame behind the food, for offers and rewards that have one. */
export function BackgroundPicture({ image }: { image: IncentiveUIData['backgroundImage'] }) {
  if (!image) return null;
  return (
    <Picture
      image={image}
      alt=""
      position="absolute"
      top="$0"
      left="$0"
      width="full"
      height="full"
    />
  );
}
