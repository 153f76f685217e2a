import { router } from 'expo-router';

import { Picture } from '@/components/picture';
import { LoyaltyQuestIncentiveType } from '@/generated/graphql-gateway/enums';
import type {
  QuestIncentiveOfferFragment,
  QuestIncentiveRewardFragment,
} from '@/generated/sanity-graphql';
import type { ImageReference } from '@/remote/build-image-url';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useQuestContext } from '@/state/loyalty/quests/context';
import {
  formatCompletedChallengeMessage,
  isIncentiveRedeemed,
  isQuestCompleted,
} from '@/state/loyalty/quests/rules';
import type { CmsQuestDetail } from '@/state/loyalty/quests/use-quest-detail';
import {
  blockContentToPlainText,
  maybeLocale,
  maybeLocaleImages,
} from '@/utils/intl/content-locale';
import { routes } from '@/utils/routing/routes';

import { PressableItemCard } from './pressable-item-card';
import { QuestPointsPicture } from './quest-points-picture';

export const QuestIncentiveWrapper = Box.withConfig({
  bg: '__legacyToken.background-contrast-loyalty',
  borderRadius: 'xl',
  p: '$4',
});
const LIGHT = '__legacyToken.text-reversed';

interface ItemProps {
  title: string;
  image?: ImageReference | null;
  altImage: string;
  price?: string;
  name: string;
  linkTo: string;
  onCloseDrawer: () => void;
}

/** What the challenge gives: locked until it is done, then the way to it. */
export function QuestItemIncentive({ title, linkTo, onCloseDrawer, ...item }: ItemProps) {
  const { quest } = useQuestContext();
  const isCompleted = isQuestCompleted(quest.status);
  const open = () => {
    onCloseDrawer();
    router.navigate(linkTo);
  };
  return (
    <VStack gap="$3">
      <Header color={LIGHT} mb="$0">
        {title}
      </Header>
      <PressableItemCard
        {...item}
        bg="white"
        borderRadius="xl"
        icon={isCompleted ? 'forward' : 'locked'}
        disabled={!isCompleted}
        onPress={open}
      />
    </VStack>
  );
}

interface OfferProps {
  cmsQuestOfferIncentive: QuestIncentiveOfferFragment;
  /** Known once the challenge is done. */
  loyaltyOfferId: string | undefined;
  onCloseDrawer: () => void;
}

export function QuestOfferIncentive({
  cmsQuestOfferIncentive: offer,
  loyaltyOfferId = '',
  onCloseDrawer,
}: OfferProps) {
  const formatMessage = useFormatMessage();
  const name = blockContentToPlainText(offer.name?.localeRaw);
  return (
    <QuestItemIncentive
      title={formatMessage({ id: 'offer' })}
      image={maybeLocaleImages(offer.localizedImage)}
      altImage={name}
      name={name}
      linkTo={`${routes.loyaltyOfferList}/${loyaltyOfferId}`}
      onCloseDrawer={onCloseDrawer}
    />
  );
}

interface RewardProps {
  cmsQuestRewardIncentive: QuestIncentiveRewardFragment;
  /** Known once the challenge is done. */
  loyaltyRewardId: string | undefined;
  onCloseDrawer: () => void;
}

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export function QuestRewardIncentive({
  cmsQuestRewardIncentive: reward,
  loyaltyRewardId = '',
  onCloseDrawer,
}: RewardProps) {
  const formatMessage = useFormatMessage();
  const name = reward.name?.en ?? '';
  return (
    <QuestItemIncentive
      title={formatMessage({ id: 'reward' })}
      image={maybeLocale(reward.image)}
      altImage={name}
      name={name}
      price={capitalize(formatMessage({ id: 'free' }))}
      linkTo={`${routes.loyaltyRewardsList}/${loyaltyRewardId}`}
      onCloseDrawer={onCloseDrawer}
    />
  );
}

interface PointsProps {
  description: string;
  image?: ImageReference | null;
  challengeCompletedMessage: string;
}

export function QuestPointsIncentive({
  description,
  image,
  challengeCompletedMessage,
}: PointsProps) {
  const { quest } = useQuestContext();
  const { bonusPoints } = quest;
  const isOver = isQuestCompleted(quest.status) && isIncentiveRedeemed(quest.lastCompletion);
  const completed = formatCompletedChallengeMessage({
    description: challengeCompletedMessage,
    quest: { bonusPoints: bonusPoints ?? null },
  });
  return (
    <HStack alignItems="center" gap="$4">
      {!image && typeof bonusPoints === 'number' ? (
        <QuestPointsPicture bonusPoints={bonusPoints} />
      ) : null}
      {image ? (
        <Picture image={image} alt={description} width="64px" height="64px" objectFitContain />
      ) : null}
      <Text flexShrink={1} color={LIGHT}>
        {isOver ? completed : description}
      </Text>
    </HStack>
  );
}

interface Props {
  cmsIncentive: CmsQuestDetail['incentive'];
  cmsQuestDetail: CmsQuestDetail | null | undefined;
  onCloseDrawer: () => void;
}

function Incentive({ cmsIncentive, cmsQuestDetail, onCloseDrawer }: Props) {
  const { quest } = useQuestContext();
  const benefitId = quest.lastCompletion?.benefitId ?? undefined;
  switch (quest.incentiveType) {
    case LoyaltyQuestIncentiveType.OFFER:
      return cmsIncentive?.offer ? (
        <QuestOfferIncentive
          cmsQuestOfferIncentive={cmsIncentive.offer}
          loyaltyOfferId={benefitId}
          onCloseDrawer={onCloseDrawer}
        />
      ) : null;
    case LoyaltyQuestIncentiveType.REWARD:
      return cmsIncentive?.reward ? (
        <QuestRewardIncentive
          cmsQuestRewardIncentive={cmsIncentive.reward}
          loyaltyRewardId={benefitId}
          onCloseDrawer={onCloseDrawer}
        />
      ) : null;
    case LoyaltyQuestIncentiveType.BONUS_POINTS: {
      const detail = cmsQuestDetail;
      const completed = detail?.completedAndRedeemedBonusPointChallengeDescription?.localeRaw;
      return (
        <QuestPointsIncentive
          description={String(detail?.bonusPointsIncentiveDescription?.localeRaw ?? '')}
          image={detail?.bonusPointsIncentiveImage}
          challengeCompletedMessage={String(completed ?? '')}
        />
      );
    }
    default:
      return null;
  }
}

/** What completing the challenge brings. */
export const QuestIncentive = (props: Props) => (
  <QuestIncentiveWrapper>
    <Incentive {...props} />
  </QuestIncentiveWrapper>
);
