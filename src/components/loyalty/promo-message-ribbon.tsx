import { useSystemwidePromotionMessageQuery } from '@/generated/sanity-graphql';
import { Center } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive, ZIndex } from '@/ruv/themes/zu/primitives';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';

const { $dodBrown, $meltyYellow } = primitive.zu;

export const StyledRibbon = Center.withConfig({
  width: 'full',
  height: '$8',
  px: '$3',
  bg: $meltyYellow,
  zIndex: ZIndex.NORMAL,
});
export const RibbonContent = Text.withConfig({
  numberOfLines: 1,
  fontFamily: 'Tessel-Regular',
  size: 'xs',
  lineHeight: 'xs',
  color: $dodBrown,
  textAlign: 'center',
});

/** From the first answer on, no reload of the guest's account blanks the ribbon. */
let hasAnswered = false;

/** Tells of the best promotion that the guest has now, in one line. */
export function PromoMessageRibbon() {
  'use no memo';
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { loyaltyUser, loading } = useLoyaltyUser();
  const id = loyaltyUser?.bestPromotion?.sanityId ?? '';
  const { data } = useSystemwidePromotionMessageQuery({
    variables: { id },
    fetchPolicy: 'cache-and-network',
    skip: !hasAnswered && (!isLoyaltyEnabled || loading || !id),
    onCompleted: () => {
      hasAnswered = true;
    },
  });
  const message = data?.SystemwidePromotion?.promoMessage?.locale;
  if (!message) return null;
  return (
    <StyledRibbon>
      <RibbonContent>{message}</RibbonContent>
    </StyledRibbon>
  );
}
