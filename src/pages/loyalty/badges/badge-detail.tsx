import { router } from 'expo-router';
import { useEffect } from 'react';

import { CardModal } from '@/components/card-modal';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { SanityBlockRenderer } from '@/components/rich-text';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

import { MembersOnly } from '../members-only';
import { LoyaltyBadgeImage } from './badge-image';
import { useGetLoyaltyBadges, type AppLoyaltyBadge } from './use-loyalty-badges';

const IMAGE_SIZE = 250;
const { $dodBrown, $meltyYellow, $meltyYellowDark40, $meltyYellowDark45 } = primitive.zu;

const CallToAction = ActionButton.withConfig({
  bg: $meltyYellow,
  _text: { color: $dodBrown },
  _hover: { bg: $meltyYellowDark45 },
  _pressed: { bg: $meltyYellowDark40 },
});

const leaveFor = (path: string) => router.dismissTo(path);

function close(): void {
  if (router.canGoBack()) router.back();
  else leaveFor(routes.rewardsProfile);
}

function Footer({ badge }: { badge: AppLoyaltyBadge }) {
  const formatMessage = useFormatMessage();
  const gotIt = formatMessage({ id: 'gotIt' });
  const { earnedAt, lockedCtaText, lockedCtaLink } = badge;
  if (earnedAt) {
    return (
      <ActionButton fullWidth role="link" variant={ActionButtonVariants.OUTLINE} onPress={close}>
        {gotIt}
      </ActionButton>
    );
  }
  return (
    <CallToAction
      fullWidth
      role="link"
      onPress={() => (lockedCtaLink ? leaveFor(lockedCtaLink) : close())}
    >
      {lockedCtaText || gotIt}
    </CallToAction>
  );
}

interface Props {
  badge: AppLoyaltyBadge;
  showCelebration: boolean;
}

function LoyaltyBadgeDetails({ badge, showCelebration }: Props) {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const { name, description, earnedAt } = badge;
  const date = earnedAt && new Intl.DateTimeFormat(locale).format(new Date(earnedAt));
  return (
    <CardModal
      alwaysShowHeader
      headerText="Badges"
      onDismiss={close}
      scrollView
      standardPadding
      footer={<Footer badge={badge} />}
    >
      <VStack alignItems="center" gap="$4" py="$6">
        <LoyaltyBadgeImage badge={badge} size={IMAGE_SIZE} showCelebration={showCelebration} />
        <VStack accessible alignItems="center" gap="$2">
          <Header variant="headerOne" accessibilityLevel={2} mb="$0" textAlign="center">
            {name}
          </Header>
          {description ? (
            <SanityBlockRenderer content={description} textProps={{ textAlign: 'center' }} />
          ) : null}
        </VStack>
        {date ? <Text>{formatMessage({ id: 'achievedOnDate' }, { date })}</Text> : null}
      </VStack>
    </CardModal>
  );
}

/** One badge, which plays its animation for a guest who has just earned it. */
export function BadgeDetail() {
  const { params } = useRoute<{ badgeId: string; justEarned: string }>();
  const { user, isSessionLoading } = useAuthContext();
  const { badges, loading } = useGetLoyaltyBadges();
  const badge = badges?.find(({ id }) => id === params.badgeId);
  // An answer may hold no list, and without an account there is none to wait for.
  const isMissing = !loading && !isSessionLoading && !badge;
  const isLeaving = isMissing && Boolean(user?.loyaltyId);
  useAuthRequiredInModal();
  useEffect(() => {
    if (isLeaving) leaveFor(routes.rewardsProfile);
  }, [isLeaving]);

  if (badge && !loading) {
    return <LoyaltyBadgeDetails badge={badge} showCelebration={stringToBool(params.justEarned)} />;
  }
  if (isMissing && !user?.loyaltyId) return <MembersOnly />;
  return (
    <CardModal alwaysShowHeader isLoading>
      <LoyaltyLoader />
    </CardModal>
  );
}
