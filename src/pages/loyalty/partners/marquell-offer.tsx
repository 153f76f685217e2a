import { router } from 'expo-router';
import { useEffect, useState } from 'react';

import { Dialog } from '@/components/dialog';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { Picture } from '@/components/picture';
import { toaster } from '@/components/toaster';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isActiveMarquellUser } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { useUnlink } from './use-unlink';

export const PartnerCard = Box.withConfig({
  bg: 'white',
  borderRadius: 'xl',
  mb: '$4',
  overflow: 'hidden',
});

const openLandingPage = () => router.navigate(routes.marquell);

function activate() {
  const name = CustomEventNames.ACTIVATE_MARQUELL_PLUS_ACCOUNT;
  logButtonClick({ attributes: { name, component: 'button' } });
  openLandingPage();
}

/** Guests without the membership read what it costs them. */
function useDiscount(isMember: boolean): string | undefined {
  const formatMessage = useFormatMessage();
  const isYearly = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_TRIAL_OFFER);
  const isMonthly = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_TRIAL_OFFER_MONTHLY);
  if (isMember) return undefined;
  if (isMonthly) return formatMessage({ id: 'marquellPlusMembershipDiscountMonthly' });
  return isYearly ? formatMessage({ id: 'marquellPlusMembershipDiscount' }) : undefined;
}

function UnlinkMarquellUserModal({
  open,
  onConfirm,
  onClose,
}: {
  open: boolean;
  onConfirm: () => void;
  onClose: () => void;
}) {
  const formatMessage = useFormatMessage();
  const confirm = () => {
    onClose();
    onConfirm();
  };
  return (
    <Dialog
      showDialog={open}
      modalAppearanceEventMessage="Marquell+ unlink user modal"
      image={<Icon variant="errorFill" size="xl" alignSelf="center" mb="$2" aria-hidden />}
      heading={formatMessage({ id: 'marquellUnlinkTitleDialog' })}
      body={formatMessage({ id: 'marquellUnlinkBodyDialog' })}
      actions={
        <ActionButton fullWidth onPress={confirm}>
          {formatMessage({ id: 'marquellUnlinkConfirmBtnDialog' })}
        </ActionButton>
      }
      showCloseButton
      closeButtonLabelId="marquellUnlinkCancelBtnDialog"
      onDismiss={onClose}
    />
  );
}

/** The retail partner's membership: linked, or to be linked. */
export function MarquellOffer() {
  const formatMessage = useFormatMessage();
  const { closeModalAuth } = useAuthContext();
  const { loyaltyUser, loading: isUserLoading, refetch } = useLoyaltyUserState();
  const { data, loading: isContentLoading } = useLoyaltyMarquell();
  const isUnlinkEnabled = useFlag(LaunchDarklyFlag.ENABLE_UNLINK_MARQUELL_FLOW);
  const { isUnlinking, unlink } = useUnlink(refetch);
  const [isConfirming, setIsConfirming] = useState(false);
  const isMember = isActiveMarquellUser(loyaltyUser);
  const discount = useDiscount(isMember);
  // A sign-in that the partner's pages began ends with them.
  useEffect(() => closeModalAuth, [closeModalAuth]);

  // While the account is loaded again, what is known of it stays.
  const isKnown = Boolean(loyaltyUser) || !isUserLoading;
  const confirmUnlink = () => {
    if (data?.marquellUnlinkUrl) unlink(data.marquellUnlinkUrl);
    else toaster.negative(formatMessage({ id: 'errorProcessingRequest' }));
  };
  const content = (
    <HStack p="$4" gap="$3" alignItems="center">
      <Center width="$24" height="$12">
        {isContentLoading ? (
          <LoadingAnimation />
        ) : (
          <Picture image={data?.logo?.locale} alt="" height="full" objectFitContain />
        )}
      </Center>
      <VStack flex={1} alignItems="flex-start">
        <Header variant="headerThree" mb="$1" numberOfLines={2}>
          {formatMessage({ id: 'partnershipMarquellTitle' })}
        </Header>
        <Text variant="copyTwo">{formatMessage({ id: 'partnershipMarquellDescription' })}</Text>
        {discount ? (
          <Text variant="copyTwo" mt="$1">
            {discount}
          </Text>
        ) : null}
        {isMember ? null : (
          <ActionButton
            mt="$3"
            size={ActionButtonSizes.SMALL}
            variant={ActionButtonVariants.OUTLINE}
            isLoading={!isKnown}
            skipLogEvent
            onPress={activate}
          >
            {formatMessage({ id: 'activate' })}
          </ActionButton>
        )}
      </VStack>
      {isMember ? <Icon variant="next" aria-hidden /> : null}
    </HStack>
  );

  return (
    <PartnerCard>
      {isMember ? <Pressable onPress={openLandingPage}>{content}</Pressable> : content}
      {isMember && isUnlinkEnabled ? (
        <Pressable
          testID="marquell-unlink"
          isDisabled={isUnlinking}
          onPress={() => setIsConfirming(true)}
          minHeight="48px"
          alignItems="center"
          justifyContent="center"
          borderTopWidth={1}
          borderColor="token.border-color-default"
        >
          <Text bold opacity={isUnlinking ? 0.5 : 1}>
            {formatMessage({ id: 'marquellDeactivateButton' })}
          </Text>
        </Pressable>
      ) : null}
      <UnlinkMarquellUserModal
        open={isConfirming}
        onConfirm={confirmUnlink}
        onClose={() => setIsConfirming(false)}
      />
    </PartnerCard>
  );
}
