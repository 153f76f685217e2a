/*
 * Draws the coloured panel of a season: its logo and badge, one card for each offer, and the
 * terms. All of it comes in as props from the partner content, where nearly any part may be
 * missing, so gaps are passed over and the rest still shows. The dates on a card come from a
 * helper that belongs to the ordinary offer cards.
 */
import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { MarquellContent } from '@/state/loyalty/marquell/partner-offers';

import { getOfferDateRange, type SeasonalOffer } from '../../offers/cards/date-range';

/**
 * The content may have no season, so the caller checks for one before it spreads the fields into
 * the panel.
 */
type Season = NonNullable<MarquellContent['seasonalPromoConfig']>;

const { zu } = primitive;
const NAME = { bold: true, mb: '$1' } as const;
const DESCRIPTION = { variant: 'copyTwo' } as const;
const TERMS = { color: zu.$white, size: 'xs' } as const;
/**
 * Links have the same white as the text around them, so only the underline sets them apart.
 */
const TERMS_LINK = { color: zu.$white, underline: true } as const;

function MarquellPlusWeekOffer({ offer }: { offer: SeasonalOffer }) {
  const formatMessage = useFormatMessage();
  // The helper is no hook, so it is handed formatMessage. An empty result leaves out the line with
  // the dates.
  const dates = getOfferDateRange(offer, formatMessage);
  return (
    <HStack bg="white" borderRadius="xl" p="$3" gap="$3" alignItems="center">
      <Picture
        image={offer.localizedImage?.locale?.app}
        alt="Offer logo"
        width="96px"
        height="96px"
        objectFitContain
      />
      <VStack flex={1} gap="$1">
        <SanityBlockRenderer content={offer.name?.locale} textProps={NAME} />
        <SanityBlockRenderer content={offer.description?.locale} textProps={DESCRIPTION} />
        {dates ? <Text fontSize="10px">{dates}</Text> : null}
        <MarquellBadge />
      </VStack>
    </HStack>
  );
}

/** What members get for a season only. */
export function MarquellWeekOffers({ logo, badge, terms, configOffers }: Season) {
  // The list may be absent and may hold empty entries, which are skipped. loyaltyEngineId is the
  // key of a card, so an offer should come only once in a season.
  return (
    <VStack width="full" bg={zu.$blueMarquell} borderRadius="xl" p="$4" gap="$3" mb="$4">
      <HStack alignItems="center" justifyContent="space-between">
        <Picture
          image={logo?.locale}
          alt="Marquell Week Logo"
          width="96px"
          height="40px"
          objectFitContain
        />
        {badge ? (
          <Box bg="rgba(255, 255, 255, 0.85)" borderRadius="full" px="$3" py="$1">
            <Text bold>{badge}</Text>
          </Box>
        ) : null}
      </HStack>
      {configOffers?.map((offer) =>
        offer ? <MarquellPlusWeekOffer key={offer.loyaltyEngineId} offer={offer} /> : null,
      )}
      <SanityBlockRenderer content={terms?.locale} textProps={TERMS} linkProps={TERMS_LINK} />
    </VStack>
  );
}
