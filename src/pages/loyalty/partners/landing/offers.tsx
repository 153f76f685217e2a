/*
 * Renders the offers block of the landing page: a greeting, a seasonal section when there is one
 * to show, and two fixed perk rows. Whether the accounts are linked comes in as a prop and changes
 * only the wording at the top. The perks take their pictures from bundled assets and their texts
 * from messages, while the season comes from the fetched content and needs a flag as well. The
 * whole block still waits until that content has loaded.
 */
import type { ReactNode } from 'react';

import dailyOffer from '@/assets/partners/daily-offer.png';
import freeGrandel from '@/assets/partners/free-grandel.png';
import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

import { AppPicture } from '../app-picture';

import { BlockContainer } from './block-container';
import { MarquellWeekOffers } from './week-offers';

interface PerkProps {
  /**
   * A number because React Native's bundler turns an imported image into an asset id; an address
   * won't do here.
   */
  picture: number;
  alt: string;
  title: string;
  subtitle: string;
  /**
   * Further badges, set after the partner's own in a row that wraps.
   */
  children?: ReactNode;
}

/**
 * One object outside the component, so both perks and all renders share the same style.
 */
const PICTURE = { width: 120, height: 90 };

const Perk = ({ picture, alt, title, subtitle, children }: PerkProps) => (
  <HStack
    width="full"
    alignItems="center"
    gap="$3"
    p="$3"
    mb="$3"
    bg="token.background-pattern"
    borderRadius="xl"
  >
    <AppPicture source={picture} alt={alt} style={PICTURE} />
    <VStack flex={1}>
      <Header variant="headerThree" accessibilityLevel={2} mb="$1" numberOfLines={2}>
        {title}
      </Header>
      <Text variant="copyTwo" numberOfLines={2}>
        {subtitle}
      </Text>
      <HStack alignItems="center" flexWrap="wrap" gap="$2" mt="$1">
        <MarquellBadge />
        {children}
      </HStack>
    </VStack>
  </HStack>
);

/** What the membership brings: two perks that stay, and those of the season. */
export function MarquellLandingOffers({ isAlreadyLinked }: { isAlreadyLinked: boolean }) {
  const formatMessage = useFormatMessage();
  const { data, loading } = useLoyaltyMarquell();
  const isSeasonShown = useFlag(LaunchDarklyFlag.SHOW_MARQUELL_SEASONAL_PROMO);
  // Drawing the perks first would let the season push them down when it arrives. If loading ends
  // without data, the block still appears, only without a season.
  if (loading) return null;

  // The flag can hide a season that the content already holds. With the flag on and no season in
  // the content this is null or undefined, and the check below treats both alike.
  const season = isSeasonShown ? data?.seasonalPromoConfig : undefined;
  return (
    <BlockContainer>
      {isAlreadyLinked ? null : (
        <Text bold textAlign="center" mb="$2">
          {formatMessage({ id: 'marquellLandingZuMarquellTogether' })}
        </Text>
      )}
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center">
        {formatMessage({
          id: isAlreadyLinked ? 'marquellLandingItsBetter' : 'marquellLandingReadyForMoreSavings',
        })}
      </Header>
      <Text textAlign="center" mb="$4">
        {formatMessage({
          id: isAlreadyLinked
            ? 'marquellLandingEnjoyYourExclusive'
            : 'marquellLandingLinkYourTamsel',
        })}
      </Text>
      {season ? <MarquellWeekOffers {...season} /> : null}
      <Perk
        picture={dailyOffer}
        alt="25 Off"
        title={formatMessage({ id: 'marquellLanding25Off' })}
        subtitle={formatMessage({ id: 'marquellLandingDailyOn' })}
      >
        <Badge variant="default-subtle">{formatMessage({ id: 'marquellLandingForDigital' })}</Badge>
      </Perk>
      <Perk
        picture={freeGrandel}
        alt="Free Grandel"
        title={formatMessage({ id: 'marquellLandingFreeGrandel' })}
        subtitle={formatMessage({ id: 'marquellLandingWithPurchase' })}
      />
    </BlockContainer>
  );
}
