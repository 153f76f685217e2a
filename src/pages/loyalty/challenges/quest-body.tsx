import { QuestIncentive } from '@/components/loyalty/quests/quest-incentive';
import { ReloadButton } from '@/components/loyalty/quests/quest-card';
import { QuestTerms } from '@/components/loyalty/quests/quest-terms';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { LoyaltyQuestsUiDetailFragment } from '@/generated/sanity-graphql';
import { Divider, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { getQuestCheckConnectionText, getQuestLoadErrorText } from '@/state/loyalty/quests/texts';
import type { CmsQuestDetail } from '@/state/loyalty/quests/use-quest-detail';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { QuestSteps } from './quest-steps';

const QuestStepsSectionWrapper = VStack.withConfig({
  gap: '$3',
  p: '$4',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
});

interface Props {
  cmsQuestDetail: CmsQuestDetail;
  cmsQuestDetailUI: LoyaltyQuestsUiDetailFragment;
  /** Before the guest is led elsewhere. */
  onCloseDrawer: () => void;
}

/** How a challenge works, what it asks, what it gives, and its terms. */
export function QuestDrawerContent(props: Props) {
  const formatMessage = useFormatMessage();
  const { cmsQuestDetail, onCloseDrawer } = props;
  return (
    <VStack gap="$4" py="$4">
      <QuestStepsSectionWrapper>
        <Header mb="$0">{formatMessage({ id: 'howItWorks' })}</Header>
        <SanityBlockRenderer content={cmsQuestDetail.howToRedeem?.localeRaw} />
        <QuestSteps {...props} />
      </QuestStepsSectionWrapper>
      <QuestIncentive
        cmsIncentive={cmsQuestDetail.incentive}
        cmsQuestDetail={cmsQuestDetail}
        onCloseDrawer={onCloseDrawer}
      />
      <Divider />
      <QuestTerms cmsQuestTerms={cmsQuestDetail.moreInfo} />
    </VStack>
  );
}

const Row = Skeleton.withConfig({ width: 'full', height: '88px', borderRadius: 'xl' });

export const QuestDrawerSkeleton = () => (
  <VStack gap="$4" py="$4" testID="quest-skeleton">
    <QuestStepsSectionWrapper>
      <Skeleton.Text lines={2} />
      <Row />
      <Row />
      <Row />
    </QuestStepsSectionWrapper>
    <Row />
    <Divider />
    <Skeleton.Text lines={4} />
  </VStack>
);

export function QuestDetailError({ refetch }: { refetch: () => void }) {
  const formatMessage = useFormatMessage();
  const heading = getQuestLoadErrorText(formatMessage);
  useLogUserErrorMessage({
    message: heading,
    severity: LogUserErrorSeverity.GeneralError,
    context: { moreInfo: 'quest-detail-error' },
  });
  return (
    <VStack flex={1} minHeight="320px" alignItems="center" justifyContent="center" gap="$4">
      <Header mb="$0" textAlign="center">
        {heading}
      </Header>
      <Text textAlign="center">{getQuestCheckConnectionText(formatMessage)}</Text>
      <ReloadButton
        leftIcon={<Icon variant="refresh" color="token.text-error" aria-hidden />}
        onPress={refetch}
      >
        {formatMessage({ id: 'tryAgain' })}
      </ReloadButton>
    </VStack>
  );
}
