import { VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

import { LinksRow, MainCard, MirelIcon, ProgressContainer, RedeemFrame } from './frame';

const Line = Skeleton.withConfig({ borderRadius: 'full' });

/** As large as the card of a guest who can redeem. */
export const ProfileCardSkeleton = () => (
  <>
    <MainCard testID="profile-card-skeleton">
      <MirelIcon />
      <ProgressContainer alignItems="center">
        <Line width="220px" height="24px" />
        <Skeleton my="$2" width="160px" height="64px" borderRadius="xl" />
        <Line width="120px" height="22px" />
        <Line mt="22px" mb="8px" width="full" height="14px" />
        <Line mt="$2" width="200px" height="22px" />
      </ProgressContainer>
    </MainCard>
    <RedeemFrame>
      <VStack flex={1} gap="$2">
        <Line width="75%" height="16px" />
        <Line width="50%" height="16px" />
      </VStack>
      <Line width="110px" height="36px" />
    </RedeemFrame>
    <LinksRow>
      <Line width="120px" height="16px" />
      <Line width="100px" height="16px" />
    </LinksRow>
  </>
);
