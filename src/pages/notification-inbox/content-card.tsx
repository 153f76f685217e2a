import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { followLink } from '@/components/marketing/follow-link';
import { useTermsDialog } from '@/components/marketing/terms-dialog';
import { useTerms } from '@/components/marketing/use-terms';
import { PlatformImage } from '@/platform/image';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { LinkBase, openExternalLink } from '@/ruv/components/link-base';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useBrazeContext } from '@/state/braze';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  CONTENT_CARD_SETTING,
  ContentCardTypes,
  type ContentCard,
} from '@/state/loyalty/content-card';
import { termsToSanityBlockContent } from '@/state/loyalty/content-card-rules';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { isExternalLink } from '@/utils/routing/is-external-link';

const { $dodBrown, $meltyYellow } = primitive.zu;
const FILL = { width: '100%', height: '100%' } as const;

interface CardProps {
  card: ContentCard;
}

export const ContentCardContainer = Box.withConfig({
  width: 'full',
  bg: 'white',
  borderRadius: 12,
  overflow: 'hidden',
  shadow: 1,
});
export const CardTitle = Header.withConfig({ variant: 'headerThree', mb: '$1' });
export const CardDescription = Text.withConfig({ variant: 'copyTwo' });
export const CardButton = ActionButton.withConfig<{ isChallenge?: boolean }>(({ isChallenge }) =>
  isChallenge
    ? { size: ActionButtonSizes.SMALL, bg: $meltyYellow, _text: { color: $dodBrown } }
    : { size: ActionButtonSizes.SMALL, variant: ActionButtonVariants.OUTLINE },
);

/** An app's screen takes the inbox's place: back leads to where the guest came from. */
export const useContentCardNavigation = () => ({
  navigate: ({ url }: { url: string }): void => {
    if (isExternalLink(url)) openExternalLink(url);
    else router.replace(url);
  },
});

function useOpenCard({ card }: CardProps) {
  const { logContentCardClicked } = useBrazeContext();
  const { navigate } = useContentCardNavigation();
  return () => {
    logContentCardClicked(card);
    if (card.url) navigate({ url: card.url });
  };
}

/** Marketing may leave out what a card's button says. */
function useButtonLabel({ card }: CardProps): string {
  const formatMessage = useFormatMessage();
  return card.domain || formatMessage({ id: 'learnMore' });
}

function CardImage({ card, ratio, alt }: CardProps & { ratio: number; alt?: string }) {
  return (
    <Box width="full" aspectRatio={ratio}>
      <PlatformImage
        source={{ uri: card.image }}
        alt={alt ?? card.title}
        contentFit="cover"
        style={FILL}
      />
    </Box>
  );
}

/** A small picture with a few words beside it. */
export function ClassicContentCard({ card }: CardProps) {
  const open = useOpenCard({ card });
  const label = useButtonLabel({ card });
  return (
    <ContentCardContainer flexDirection="row" minHeight="136px">
      {card.image ? (
        <Box width="136px" height="136px">
          <CardImage card={card} ratio={1} />
        </Box>
      ) : null}
      <VStack flex={1} p="$3" justifyContent="space-between">
        <Box>
          <CardTitle numberOfLines={2}>{card.title}</CardTitle>
          <CardDescription numberOfLines={2}>{card.cardDescription}</CardDescription>
        </Box>
        {card.url ? (
          <CardButton alignSelf="flex-start" onPress={open}>
            {label}
          </CardButton>
        ) : null}
      </VStack>
    </ContentCardContainer>
  );
}

function CardTerms({ card }: CardProps) {
  const formatMessage = useFormatMessage();
  const terms = card.extras[CONTENT_CARD_SETTING.terms] ?? '';
  const address = card.extras[CONTENT_CARD_SETTING.termsButtonActionUrl] ?? '';
  const label =
    card.extras[CONTENT_CARD_SETTING.termsButtonActionText] ??
    formatMessage({ id: 'termsConditions' });
  const [termsDialog, onShowTermsModal] = useTermsDialog();
  const showTerms = useTerms({
    onShowTermsModal,
    termsButtonText: label,
    termsText: termsToSanityBlockContent(terms),
  });
  const leaveForTerms = () => {
    goBackOrHome();
    followLink(address);
  };
  if (!terms && !address) return null;
  return (
    <>
      <LinkBase
        isUnderlined
        variant="copyTwo"
        aria-label={formatMessage(
          { id: 'termsAccessibilityLabel' },
          { cardTitle: card.title ?? '' },
        )}
        onPress={address ? leaveForTerms : showTerms}
      >
        {label}
      </LinkBase>
      {termsDialog}
    </>
  );
}

/** A large picture above its words. */
export function CaptionedContentCard({ card }: CardProps) {
  const open = useOpenCard({ card });
  const label = useButtonLabel({ card });
  return (
    <ContentCardContainer>
      {card.image ? <CardImage card={card} ratio={card.imageAspectRatio || 2} /> : null}
      <VStack p="$3" gap="$2">
        <CardTitle mb="$0">{card.title}</CardTitle>
        <CardDescription>{card.cardDescription}</CardDescription>
        <HStack alignItems="center" justifyContent="space-between">
          {card.url ? (
            <CardButton
              isChallenge={card.extras[CONTENT_CARD_SETTING.campaign] === 'true'}
              onPress={open}
            >
              {label}
            </CardButton>
          ) : null}
          <CardTerms card={card} />
        </HStack>
      </VStack>
    </ContentCardContainer>
  );
}

/** A picture that says it all. */
export function ImageOnlyContentCard({ card }: CardProps) {
  const open = useOpenCard({ card });
  const alt = card.extras[CONTENT_CARD_SETTING.imageAlt] ?? card.type;
  return (
    <ContentCardContainer>
      <Pressable onPress={open} aria-label={alt}>
        <CardImage card={card} ratio={card.imageAspectRatio || 2} alt={alt} />
      </Pressable>
    </ContentCardContainer>
  );
}

/** Stands for a card in a comparison: it is counted, not shown. */
function ControlCard({ card }: CardProps) {
  const { logContentCardImpression } = useBrazeContext();
  const count = useEffectEvent(() => logContentCardImpression(card.id));
  useEffect(() => count(), []);
  return null;
}

/** One piece of news, in the layout that marketing chose. */
export function CustomContentCard({ card }: CardProps) {
  if (card.isControl) return <ControlCard card={card} />;
  switch (card.type) {
    case ContentCardTypes.CLASSIC:
      return <ClassicContentCard card={card} />;
    case ContentCardTypes.CAPTIONED:
      return <CaptionedContentCard card={card} />;
    case ContentCardTypes.IMAGE_ONLY:
      return <ImageOnlyContentCard card={card} />;
    default:
      return null;
  }
}
