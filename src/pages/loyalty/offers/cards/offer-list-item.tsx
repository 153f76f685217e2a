import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { OfferAppliedRow } from './offer-applied-row';

const PICTURE = { width: '97px', height: '97px' } as const;
const GROUND = primitive.zu.$meltyYellowOpacity20;

export interface OfferListItemContent {
  name: string;
  description: string;
  image: ImageReference | null;
  /** Until when it holds. */
  expiration?: string;
  /** Between which days, for an offer of a season. */
  dateRange?: string;
  /** Why it can't be redeemed now. */
  alert?: string;
  /** Came with a promotion code. */
  isFromCode?: boolean;
  isFromPartner?: boolean;
  /** Several offers, of which this card is the cover. */
  isGroup?: boolean;
}

interface OfferListItemProps extends OfferListItemContent {
  /** What the handlers are given: one function serves all cards, which so redraw for their words only. */
  id: string;
  /** Nothing can be redeemed for a while. */
  isResting?: boolean;
  /** Without it the card only shows. */
  onPress?: (id: string) => void;
  /** For an offer on the order or on My Code. */
  onRemove?: (id: string) => void;
}

function Badges({
  isFromPartner,
  isFromCode,
  isGroup,
}: Pick<OfferListItemContent, 'isFromPartner' | 'isFromCode' | 'isGroup'>) {
  const formatMessage = useFormatMessage();
  if (!isFromPartner && !isFromCode && !isGroup) return null;
  return (
    <HStack alignItems="center" flexWrap="wrap" gap="$2" mt="$1">
      {isFromPartner ? <MarquellBadge /> : null}
      {isFromCode ? (
        <Badge variant="default-outline" iconName="offer">
          {formatMessage({ id: 'promoCodeBadgeLabel' })}
        </Badge>
      ) : null}
      {isGroup ? (
        <Badge variant="default-solid" iconName="offer">
          {formatMessage({ id: 'offerGroupBadgeLabel' })}
        </Badge>
      ) : null}
    </HStack>
  );
}

/** A second card shows behind the cover of a group. */
const Frame = ({ isGroup, children }: { isGroup?: boolean; children: ReactNode }) =>
  isGroup ? (
    <View style={styles.stack}>
      <View style={[styles.card, styles.behind]} />
      {children}
    </View>
  ) : (
    children
  );

/** An offer, or a group of them: what it is, what it costs, and until when. */
export const OfferListItem = memo(function OfferListItem({
  id,
  name,
  description,
  image,
  expiration,
  dateRange,
  alert,
  isResting = false,
  onPress,
  onRemove,
  ...badges
}: OfferListItemProps) {
  const isOff = isResting || Boolean(alert);
  return (
    <Frame isGroup={badges.isGroup}>
      <View style={[styles.card, isOff && styles.off, onRemove && styles.applied]}>
        {onRemove ? <OfferAppliedRow name={name} onRemove={() => onRemove(id)} /> : null}
        <Pressable
          dd-action-name={name}
          isDisabled={isOff || !onPress}
          onPress={onPress && (() => onPress(id))}
          style={styles.content}
        >
          <View style={[styles.picture, isOff && styles.off]}>
            <Picture {...PICTURE} image={image} alt="" objectFitContain />
          </View>
          <VStack flex={1} gap="$1" py="$3">
            <Name>{name}</Name>
            {description ? <Description>{description}</Description> : null}
            {expiration ? <Note>{expiration}</Note> : null}
            {dateRange ? <Note>{dateRange}</Note> : null}
            <Badges {...badges} />
          </VStack>
        </Pressable>
        {alert && !onRemove ? <InlineAlert status="infoOutline" size="sm" message={alert} /> : null}
      </View>
    </Frame>
  );
});

const Name = Header.withConfig({
  variant: 'headerThree',
  accessibilityLevel: 2,
  mb: '$0',
  numberOfLines: 2,
});
const Description = Text.withConfig({ variant: 'copyTwo', numberOfLines: 3 });
const Note = Text.withConfig({ variant: 'copyTwo', bold: true });

// A style sheet: many of them are drawn at once.
const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: primitive.$blackOpacity10,
    backgroundColor: 'white',
  },
  off: { backgroundColor: primitive.zu.$disabledNoOpacity },
  applied: { borderWidth: 2, borderColor: primitive.zu.$dodBrown },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  picture: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    padding: 12,
    backgroundColor: GROUND,
  },
  stack: { paddingTop: 6, paddingRight: 6 },
  behind: { position: 'absolute', top: 0, left: 6, right: 0, bottom: 6 },
});
