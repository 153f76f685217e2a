import { router } from 'expo-router';

import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Pressable } from '@/ruv/components/pressable';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  getPaymentMethodId,
  type PaymentAccount,
  type ReVault,
} from '@/state/payment/payment-kinds';
import { noop } from '@/utils/noop';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

import { useAddCardAddress } from './add-card-address';
import { PaymentMethodIcon } from './method-icon';
import { RadioIndicator } from './radio-indicator';
import { useMethodTexts } from './use-method-texts';

interface Props {
  method: PaymentAccount;
  /** Gets the method's id. Without it the row only shows the method. */
  onPress?: (id: string) => void;
  selected?: boolean;
  /** Shows which method is the default, with room to delete it. */
  showDefault?: boolean;
  isDefaultPaymentMethod?: boolean;
  /** Called once the guest has confirmed it. */
  deletePaymentMethod?: (id: string) => void;
  /** The method can't be used now. */
  disableMethod?: boolean;
  /** Whether the card has to be entered again: then a press leads there. */
  revaultInformation?: ReVault;
  isQuickPay?: boolean;
  setIsQuickPayMethodSelected?: (isSelected: boolean) => void;
}

const Row = Pressable.withConfig({
  flex: 1,
  minHeight: '56px',
  justifyContent: 'center',
  py: '$2',
});

const NOTHING_TO_DO: ReVault = { isInvalid: false, isExpired: false };

/** One of the guest's methods, in a list. */
export function PaymentMethodOption({
  method,
  onPress,
  selected = false,
  showDefault = false,
  isDefaultPaymentMethod = false,
  deletePaymentMethod,
  disableMethod = false,
  revaultInformation: { isInvalid, isExpired } = NOTHING_TO_DO,
  isQuickPay = false,
  setIsQuickPayMethodSelected = noop,
}: Props) {
  const formatMessage = useFormatMessage();
  const getAddCardAddress = useAddCardAddress();
  const { name, details } = useMethodTexts()(method);
  const id = getPaymentMethodId(method);
  const isBlocked = isInvalid || isExpired;
  const [DeleteDialog, askToDelete] = useDialogModal({
    showCancel: true,
    onConfirm: () => deletePaymentMethod?.(id),
    modalAppearanceEventMessage: 'Confirmation: Delete Payment Method',
  });
  const unavailable = disableMethod ? formatMessage({ id: 'paymentMethodNotAvailable' }) : '';
  useLogUserErrorMessage({ message: unavailable });

  const enterAgain = () => {
    if (isQuickPay) setIsQuickPayMethodSelected(true);
    router.navigate(getAddCardAddress({ accountToDelete: id }));
  };
  const press = isBlocked ? enterAgain : onPress && (() => onPress(id));
  const isSelected = selected || isDefaultPaymentMethod;

  return (
    <HStack
      alignItems="center"
      px="$3"
      bg={isBlocked ? 'token.background-inline-alert-error' : undefined}
    >
      <Row
        testID={`method-${id}`}
        isDisabled={disableMethod || !press}
        {...(showDefault ? { role: 'radio', 'aria-checked': isSelected } : undefined)}
        onPress={press}
      >
        <HStack alignItems="center" gap="$3">
          <PaymentMethodIcon paymentMethod={method} bordered />
          <VStack flex={1}>
            <Text
              variant="copyOne"
              color={disableMethod ? 'token.text-disabled' : 'token.text-default'}
            >
              <Span bold>{name}</Span>
              {details.length > 0 ? ` ${details.join(' · ')}` : ''}
            </Text>
            {unavailable ? (
              <HStack alignItems="center" gap="$1">
                <Icon variant="error" size="4" color="token.text-error" aria-hidden />
                <Text variant="copyTwo" color="token.text-error" flex={1}>
                  {unavailable}
                </Text>
              </HStack>
            ) : null}
            {isBlocked ? (
              <HStack alignItems="center" gap="$1">
                <Icon variant="warning" size="4" aria-hidden />
                <Text variant="copyTwo" flexShrink={1}>
                  {formatMessage({ id: isExpired ? 'expiredCard' : 'unverifiedCard' })}{' '}
                  <Span underline>{formatMessage({ id: 'update' })}</Span>
                </Text>
              </HStack>
            ) : null}
          </VStack>
          {showDefault ? (
            <RadioIndicator isSelected={isSelected} isDisabled={isBlocked || disableMethod} />
          ) : null}
        </HStack>
      </Row>
      {showDefault ? (
        // Also where nothing can be deleted, so that the radios stand in one line.
        <Box ml="$2" width="40px" alignItems="center">
          {deletePaymentMethod ? (
            <IconButton
              iconName="zuRemove"
              aria-label={`${formatMessage({ id: 'removePaymentMethod' })}: ${name} ${details[0] ?? ''}`}
              onPress={() => askToDelete()}
            />
          ) : null}
        </Box>
      ) : null}
      <DeleteDialog
        heading={formatMessage({ id: 'deletePaymentMethod' })}
        body={formatMessage({ id: 'confirmDeletePaymentMethod' })}
        buttonLabel={formatMessage({ id: 'okay' })}
      />
    </HStack>
  );
}
