import { router } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { HStack, VStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Header } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

import { AboutBadgesModal } from './about-badges-modal';
import { BadgeCard, BadgesSectionSkeleton } from './badge-card';
import { BadgeMedal } from './badge-drawings';
import type { AppLoyaltyBadge } from './use-loyalty-badges';

const openBadge = ({ id }: AppLoyaltyBadge) => router.navigate(routes.badgeDetail(id));

interface Props {
  loading: boolean;
  badges: AppLoyaltyBadge[] | undefined;
}

/** The guest's badges side by side, and those that are still to be earned. */
export function BadgesSection({ loading, badges }: Props) {
  const formatMessage = useFormatMessage();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <VStack width="full" gap="$2">
      <HStack px="$4" alignItems="center" gap="$2">
        <BadgeMedal aria-hidden />
        <Header accessibilityLevel={2} mb="$0" color={primitive.zu.$dodBrown}>
          {formatMessage({ id: 'badges' })}
        </Header>
        <IconButton
          size="sm"
          iconName="info"
          aria-label={`${formatMessage({ id: 'badges' })}: ${formatMessage({ id: 'howItWorksLower' })}`}
          onPress={() => setIsExplained(true)}
        />
      </HStack>
      {loading ? <BadgesSectionSkeleton /> : null}
      {badges && !loading ? (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.list}
          data={badges}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <BadgeCard badge={item} onPress={() => openBadge(item)} />}
        />
      ) : null}
      {isExplained ? <AboutBadgesModal onClose={() => setIsExplained(false)} /> : null}
    </VStack>
  );
}

const { $1, $3, $4 } = primitive.spacing;
const styles = StyleSheet.create({ list: { gap: $3, paddingHorizontal: $4, paddingVertical: $1 } });
