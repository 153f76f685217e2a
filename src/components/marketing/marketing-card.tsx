import { Card } from '@/components/common/card';
import { Picture } from '@/components/picture';
import { parseAssetID } from '@/components/picture/dimensions';
import type { MarketingCardFragment } from '@/generated/sanity-graphql';
import { Box } from '@/ruv/components/box';
import { contentColor } from '@/ruv/content-color';
import { useFormatMessage } from '@/state/intl/format-message';

import { logCardPress, useReportCardImage } from './card-events';
import { followLink } from './follow-link';
import { useTerms, type ShowTerms } from './use-terms';

interface Props {
  card: MarketingCardFragment;
  onShowTermsModal: ShowTerms;
  /** Its place in the list, from 0. */
  index: number;
}

/** A card that the editors wrote. */
export function MarketingCard({ card, onShowTermsModal, index }: Props) {
  const formatMessage = useFormatMessage();
  const reportImage = useReportCardImage();
  const { _id: id, hasCustomColors, hasTerms, termsButton } = card;
  const header = card.header?.locale ?? '';
  const callToAction = card.callToAction?.actionText?.locale ?? '';
  const url = card.callToAction?.actionUrl?.locale ?? '';
  const image = card.image?.locale?.app;
  const { aspectRatio } = parseAssetID(image?.asset?._id ?? undefined).dimensions;
  const termsHeading = termsButton?.actionText?.locale ?? formatMessage({ id: 'termsConditions' });
  const openTerms = useTerms({
    onShowTermsModal,
    termsButtonText: termsHeading,
    termsButtonUrl: termsButton?.actionUrl?.locale,
    termsText: card.termsText?.localeRaw,
  });

  const open = () => {
    logCardPress(
      { id, name: header, url, index },
      { tile: { 'Marketing Card ID': id, sanityId: id } },
    );
    followLink(url);
  };

  return (
    <Card
      variant={hasCustomColors ? 'campaign' : 'default'}
      header={header}
      description={card.description?.locale ?? ''}
      callToAction={callToAction}
      image={
        image ? (
          <Box width="full" aspectRatio={aspectRatio || undefined}>
            <Picture
              width="full"
              height="full"
              image={image}
              alt={card.image?.locale?.imageDescription ?? callToAction}
              onImageLoaded={() =>
                reportImage(id, { cardSource: 'Sanity', cardId: id, cardTitle: header })
              }
            />
          </Box>
        ) : undefined
      }
      textColor={contentColor(card.textColor?.hex)}
      bgColor={contentColor(card.backgroundColor?.hex)}
      buttonTextColor={contentColor(card.buttonTextColor?.hex)}
      buttonBgColor={contentColor(card.buttonBackgroundColor?.hex)}
      termsLinkText={hasTerms ? termsHeading : undefined}
      termsAccessibilityLabel={formatMessage(
        { id: 'termsAccessibilityLabel' },
        { cardTitle: header },
      )}
      onPress={open}
      onPressTermsLink={openTerms}
    />
  );
}
