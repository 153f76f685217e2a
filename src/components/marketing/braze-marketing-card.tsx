import { Card } from '@/components/common/card';
import { PlatformImage } from '@/platform/image';
import { Box } from '@/ruv/components/box';
import { useBrazeContext } from '@/state/braze';
import { useFormatMessage } from '@/state/intl/format-message';
import { CONTENT_CARD_SETTING, type ContentCard } from '@/state/loyalty/content-card';
import { termsToSanityBlockContent, validateHexColor } from '@/state/loyalty/content-card-rules';

import { logCardPress, useReportCardImage } from './card-events';
import { followLink } from './follow-link';
import { useTerms, type ShowTerms } from './use-terms';

interface Props {
  card: ContentCard;
  onShowTermsModal: ShowTerms;
  /** Its place in the list, from 0. */
  index: number;
}

const FILL = { width: '100%', height: '100%' } as const;

/** A card that marketing sent to this guest. */
export function BrazeMarketingCard({ card, onShowTermsModal, index }: Props) {
  const formatMessage = useFormatMessage();
  const reportImage = useReportCardImage();
  const { logContentCardClicked, logContentCardImpression } = useBrazeContext();
  const { id, title = '', url = '', extras } = card;
  const setting = (name: keyof typeof CONTENT_CARD_SETTING) => extras[CONTENT_CARD_SETTING[name]];
  const terms = setting('terms');
  const termsHeading = setting('termsButtonActionText') ?? formatMessage({ id: 'termsConditions' });
  const openTerms = useTerms({
    onShowTermsModal,
    termsButtonText: termsHeading,
    termsButtonUrl: setting('termsButtonActionUrl'),
    termsText: termsToSanityBlockContent(terms),
  });

  const open = () => {
    logCardPress(
      { id, name: title, url, index },
      {
        click: { cardType: 'braze-content-card' },
        tile: { 'Marketing Card ID': setting('campaignId') ?? id, brazeId: id },
      },
    );
    logContentCardClicked(card, false);
    followLink(url);
  };
  const handleLoad = () => {
    if (!card.viewed) logContentCardImpression(id);
    reportImage(id, {
      cardSource: 'Braze',
      cardId: setting('campaignId'),
      cardTitle: title,
      position: setting('order') ?? '',
    });
  };

  return (
    <Card
      variant={setting('campaign') === 'true' ? 'campaign' : 'default'}
      header={title}
      description={card.cardDescription}
      callToAction={card.domain}
      image={
        card.image ? (
          <Box width="full" aspectRatio={2}>
            <PlatformImage
              source={{ uri: card.image }}
              contentFit="cover"
              style={FILL}
              alt={setting('imageAlt') ?? title}
              onLoad={handleLoad}
            />
          </Box>
        ) : undefined
      }
      textColor={validateHexColor(setting('textColor'))}
      bgColor={validateHexColor(setting('backgroundColor'))}
      buttonTextColor={validateHexColor(setting('buttonTextColor'))}
      buttonBgColor={validateHexColor(setting('buttonBackgroundColor'))}
      termsLinkText={terms ? termsHeading : undefined}
      termsAccessibilityLabel={formatMessage(
        { id: 'termsAccessibilityLabel' },
        { cardTitle: title },
      )}
      onPress={open}
      onPressTermsLink={openTerms}
    />
  );
}
