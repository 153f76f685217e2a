import { useState } from 'react';

import { ActionsheetWrapper, KeyboardAwareActionSheetContent } from '@/components/action-sheet';
import { TextInput } from '@/components/common/text-input';
import { useFirstField } from '@/platform/keyboard/first-field';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

import { logPromoCode } from './events';
import { PROMO_CODE_ERRORS, type PromoCodeErrorReason, type PromoCodeOutcome } from './outcome';
import { useRedeemPromoCode } from './use-redeem-promo-code';

interface Props {
  /** What a link brought, or was typed before the guest signed in. */
  promoCode: string;
  onDismiss: () => void;
  onPromoCodeRedeemSuccess: (outcome: Exclude<PromoCodeOutcome, { reason: string }>) => void;
  onAuthenticationRequired: (code: string) => void;
}

/** Takes a promotion code. Mounted while it shows, so each opening starts anew. */
export function LoyaltyPromoCodeDrawer({
  promoCode,
  onDismiss,
  onPromoCodeRedeemSuccess,
  onAuthenticationRequired,
}: Props) {
  const formatMessage = useFormatMessage();
  // The session's id: it is there before the account.
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const redeem = useRedeemPromoCode();
  const firstField = useFirstField();
  const [code, setCode] = useState(promoCode);
  const [reason, setReason] = useState<PromoCodeErrorReason>();
  const [isRunning, setIsRunning] = useState(false);

  const apply = async () => {
    if (!loyaltyUserId) {
      onAuthenticationRequired(code);
      return;
    }
    setReason(undefined);
    setIsRunning(true);
    const outcome = await redeem(loyaltyUserId, code);
    setIsRunning(false);
    logPromoCode(code, outcome);
    if ('reason' in outcome) {
      setReason(outcome.reason);
      return;
    }
    onPromoCodeRedeemSuccess(outcome);
    onDismiss();
  };

  const heading = formatMessage({ id: 'applyPromoCode' });
  return (
    <ActionsheetWrapper isOpen onClose={onDismiss} onOpenEventMessage="Apply Promo Code">
      <KeyboardAwareActionSheetContent>
        <VStack p="$4" pb="$8" gap="$3">
          <OverlayTitle variant="headerTwo" textAlign="center" mb="$0">
            {heading}
          </OverlayTitle>
          <HStack gap="$3" alignItems="flex-start">
            <VStack flex={1}>
              <TextInput
                noMargin
                {...firstField}
                autoCapitalize="characters"
                autoCorrect={false}
                testID="promo-code-input"
                aria-label={heading}
                value={code}
                onChangeText={setCode}
                errorMessage={reason && formatMessage({ id: PROMO_CODE_ERRORS[reason] })}
              />
            </VStack>
            <ActionButton
              testID="promo-code-apply"
              variant={ActionButtonVariants.OUTLINE}
              disabled={!code || isSessionLoading}
              isLoading={isRunning}
              onPress={() => void apply()}
            >
              {formatMessage({ id: 'apply' })}
            </ActionButton>
          </HStack>
        </VStack>
      </KeyboardAwareActionSheetContent>
    </ActionsheetWrapper>
  );
}
