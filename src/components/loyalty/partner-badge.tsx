import { Picture } from '@/components/picture';
import { Center, type BoxProps } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

export const MarquellBadgeContainer = Center.withConfig({ width: '64px', height: '24px' });

/** Tells that an offer comes from the retail partner. */
export function MarquellBadge({ height = '24px' }: Pick<BoxProps, 'height'>) {
  const formatMessage = useFormatMessage();
  const { data } = useLoyaltyMarquell();
  return (
    <MarquellBadgeContainer height={height}>
      <Picture
        image={data?.badge?.locale}
        alt={formatMessage({ id: 'marquellOfferBadgeAlt' })}
        width="full"
        height="full"
        objectFitContain
      />
    </MarquellBadgeContainer>
  );
}
