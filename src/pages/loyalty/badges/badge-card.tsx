import type { ReactNode } from 'react';

import { SanityBlockRenderer } from '@/components/rich-text';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header } from '@/ruv/components/text';

import { LoyaltyBadgeImage } from './badge-image';
import { cardElevationStyles } from './elevation';
import type { AppLoyaltyBadge } from './use-loyalty-badges';

export const BADGE_CARD_WIDTH = 144;
export const BADGE_CARD_MIN_HEIGHT = 187;
const IMAGE_SIZE = 104;

interface BaseProps {
  image: ReactNode;
  title: ReactNode;
  subtitle: ReactNode;
  onPress?: () => void;
  label?: string;
}

const BadgeBaseCard = ({ image, title, subtitle, onPress, label }: BaseProps) => (
  <Box bg="white" borderRadius="xl" style={cardElevationStyles}>
    <Pressable
      role={onPress ? 'link' : undefined}
      aria-label={label}
      onPress={onPress}
      isDisabled={!onPress}
      width={`${BADGE_CARD_WIDTH}px`}
      minHeight={`${BADGE_CARD_MIN_HEIGHT}px`}
      alignItems="center"
      p="$3"
      gap="$2"
    >
      {image}
      <VStack alignItems="center" gap="$1">
        {title}
        {subtitle}
      </VStack>
    </Pressable>
  </Box>
);

const SUBTITLE = { fontSize: 13, lineHeight: 17, textAlign: 'center' } as const;

interface Props {
  badge: AppLoyaltyBadge;
  onPress: () => void;
}

export const BadgeCard = ({ badge, onPress }: Props) => (
  <BadgeBaseCard
    label={badge.name ?? ''}
    onPress={onPress}
    image={<LoyaltyBadgeImage badge={badge} size={IMAGE_SIZE} />}
    title={
      <Header variant="headerThree" accessibilityLevel={3} mb="$0" textAlign="center">
        {badge.name}
      </Header>
    }
    subtitle={<SanityBlockRenderer content={badge.shortDescription} textProps={SUBTITLE} />}
  />
);

const placeholder = (
  <BadgeBaseCard
    image={<Skeleton width={`${IMAGE_SIZE}px`} height={`${IMAGE_SIZE}px`} borderRadius="xl" />}
    title={<Skeleton width="96px" height="20px" />}
    subtitle={<Skeleton width="112px" height="16px" />}
  />
);

export const BadgesSectionSkeleton = () => (
  <HStack gap="$3" px="$4" py="$1" testID="badges-skeleton">
    {placeholder}
    {placeholder}
  </HStack>
);
