import { memo } from 'react';

import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { ImageReference } from '@/remote/build-image-url';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { LinkBase } from '@/ruv/components/link-base';
import { Pressable } from '@/ruv/components/pressable';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { getQuestCheckConnectionText, getQuestLoadErrorText } from '@/state/loyalty/quests/texts';
import type { RichTextBlock } from '@/utils/intl/content-locale';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { QuestBadge } from './quest-badge';

const { $dodBrown, $meltyYellow } = primitive.zu;
const PICTURE_HEIGHT = '180px';

export const QuestCardContainer = VStack.withConfig({
  width: { base: 'full', md: '400px' },
  maxWidth: 'full',
  bg: 'token.background-pattern',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const Content = VStack.withConfig({ p: '$4', gap: '$2' });

export const QuestCallToAction = ActionButton.withConfig({
  size: ActionButtonSizes.SMALL,
  bg: $meltyYellow,
  _text: { color: $dodBrown },
});
export const StyledLink = LinkBase.withConfig({
  isUnderlined: true,
  variant: 'copyTwo',
  minHeight: '48px',
  justifyContent: 'center',
});

export interface QuestCardProps {
  image?: ImageReference | null;
  altText?: string;
  title: string;
  /** Instead of the how-to, where there is none or the challenge is over. */
  description: string;
  howToRedeem?: RichTextBlock[] | null;
  isQuestCompleted: boolean;
  badgeText?: string;
  callToActionText?: string;
  callToAction: () => void;
  onPressImage: () => void;
  linkText?: string;
  onPressLink: () => void;
}

/** A challenge in short: what to do for it, and the way to its page. */
export const QuestCard = memo(function QuestCard({
  image,
  altText,
  title,
  description,
  howToRedeem,
  isQuestCompleted,
  badgeText = '',
  callToActionText,
  callToAction,
  onPressImage,
  linkText,
  onPressLink,
}: QuestCardProps) {
  const badge = <QuestBadge text={badgeText} />;
  return (
    <QuestCardContainer>
      {image ? (
        <Pressable onPress={onPressImage} aria-label={altText || 'quest image'}>
          <Picture
            image={image}
            alt={altText || 'quest image'}
            width="full"
            height={PICTURE_HEIGHT}
            objectFitContain
          />
          <Box position="absolute" top="$3" left="$3">
            {badge}
          </Box>
        </Pressable>
      ) : null}
      <Content>
        {image ? null : badge}
        <Header variant="headerTwo" accessibilityLevel={2} mb="$0">
          {title}
        </Header>
        {isQuestCompleted || !howToRedeem ? (
          <Text>{description}</Text>
        ) : (
          <SanityBlockRenderer content={howToRedeem} />
        )}
        <HStack
          flexDirection={linkText ? 'row-reverse' : 'row'}
          alignItems="flex-end"
          justifyContent="space-between"
        >
          {linkText ? <StyledLink onPress={onPressLink}>{linkText}</StyledLink> : null}
          {callToActionText ? (
            <QuestCallToAction onPress={callToAction}>{callToActionText}</QuestCallToAction>
          ) : null}
        </HStack>
      </Content>
    </QuestCardContainer>
  );
});

export const QuestCardSkeleton = () => (
  <QuestCardContainer>
    <Skeleton height={PICTURE_HEIGHT} />
    <Content>
      <Skeleton.Text lines={3} />
      <HStack justifyContent="space-between" alignItems="center" minHeight="48px">
        <Skeleton width="120px" height="36px" borderRadius="full" />
        <Skeleton width="80px" height="16px" borderRadius="full" />
      </HStack>
    </Content>
  </QuestCardContainer>
);

export const ReloadButton = ActionButton.withConfig({
  variant: ActionButtonVariants.OUTLINE,
  borderColor: 'token.border-color-error',
  color: 'token.text-error',
});

/** Stands in the card's place when the challenge couldn't be loaded. */
export function QuestCardError({ refetch }: { refetch: () => void }) {
  const formatMessage = useFormatMessage();
  const heading = getQuestLoadErrorText(formatMessage);
  useLogUserErrorMessage({
    message: heading,
    severity: LogUserErrorSeverity.GeneralError,
    context: { moreInfo: 'quest-card-error' },
  });
  return (
    <QuestCardContainer>
      <Center height="96px">
        <Icon variant="errorFill" size="xl" color="token.icon-disabled" aria-hidden />
      </Center>
      <Content>
        <Header variant="headerTwo" mb="$0">
          {heading}
        </Header>
        <Text>{getQuestCheckConnectionText(formatMessage)}</Text>
        <ReloadButton
          leftIcon={<Icon variant="refresh" color="token.text-error" aria-hidden />}
          onPress={refetch}
        >
          {formatMessage({ id: 'tryAgain' })}
        </ReloadButton>
      </Content>
    </QuestCardContainer>
  );
}
