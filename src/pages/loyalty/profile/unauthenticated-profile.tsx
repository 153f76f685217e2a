import type { ReactNode } from 'react';

import offersActive from '@/assets/nav/offers-active.svg';
import rewardsActive from '@/assets/nav/rewards-active.svg';
import { ActionButton } from '@/ruv/components/action-button';
import { Center, Divider, HStack, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { region } from '@/utils/environment';
import { routes } from '@/utils/routing/routes';

import { AppPicture } from '../partners/app-picture';
import { Burger, OpenLink } from './drawings';

const { $dodBrown, $meltyYellowOpacity20 } = primitive.zu;
const isCanada = region === 'CA';
const TAB_ICON = { width: 32, height: 32 };

interface PerkProps {
  icon: ReactNode;
  title: MessageId;
  body: MessageId;
}

function Perk({ icon, title, body }: PerkProps) {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" gap="$4" py="$4">
      <Center width="56px" height="56px" borderRadius="full" bg={$meltyYellowOpacity20}>
        {icon}
      </Center>
      <VStack flex={1} gap="$1">
        <Header variant="headerThree" accessibilityLevel={2} mb="$0" color={$dodBrown}>
          {formatMessage({ id: title })}
        </Header>
        <Text>{formatMessage({ id: body }, { mirelsAmount: isCanada ? 100 : 10 })}</Text>
      </VStack>
    </HStack>
  );
}

const Perks = () => (
  <VStack px="$4" bg="white" borderRadius={20}>
    <Perk
      icon={<AppPicture source={rewardsActive} alt="" style={TAB_ICON} />}
      title="loyaltyProfileEarnMirelsTitle"
      body="loyaltyProfileEarnMirelsBody"
    />
    <Divider />
    <Perk
      icon={<Burger />}
      title="loyaltyProfileRedeemMirelsTitle"
      body="loyaltyProfileRedeemMirelsBody"
    />
    <Divider />
    <Perk
      icon={<AppPicture source={offersActive} alt="" style={TAB_ICON} />}
      title="loyaltyProfileUnlockOffersTitle"
      body="loyaltyProfileUnlockOffersBody"
    />
  </VStack>
);

/** What the programme brings, for guests who aren't signed in. */
export function UnauthenticatedProfile() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  return (
    <VStack width="full" maxWidth="600px" alignSelf="center" p="$4" gap="$4">
      <Header variant="headerOne" accessibilityLevel={1} mb="$0" textAlign="center">
        {formatMessage({ id: 'loyaltyProfileMeetTheProgram' })}
      </Header>
      <Perks />
      <Text textAlign="center">{formatMessage({ id: 'loyaltyProfileJoinTheProgram' })}</Text>
      <ActionButton fullWidth onPress={() => openSignInModal()}>
        {formatMessage({ id: 'signInUp' })}
      </ActionButton>
      <LinkBase
        to={isCanada ? routes.zuRewards : routes.tamsel}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="$1"
        minHeight="48px"
      >
        <Text bold>{formatMessage({ id: 'loyaltyProfileLearnMore' })}</Text>
        <OpenLink />
      </LinkBase>
    </VStack>
  );
}
