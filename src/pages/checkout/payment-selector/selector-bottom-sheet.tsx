import { ScrollView } from 'react-native';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { SheetHeader } from '@/components/action-sheet/sheet-header';
import { PaymentMethodIcon } from '@/features/payment/methods/method-icon';
import { MissingMethods } from '@/features/payment/methods/missing-methods';
import { useMethodTexts } from '@/features/payment/methods/use-method-texts';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, Divider, HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import {
  findPaymentMethod,
  getPaymentMethodId,
  isCreditCardPaymentMethod,
  isOfKind,
  shouldReVaultPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { isUS } from '@/utils/environment';

const Row = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$3',
  minHeight: '56px',
  px: '$4',
  py: '$2',
});

interface OptionProps {
  method: PaymentAccount;
  isSelected: boolean;
  onSelect: (id: string) => void;
  onUpdate: (id: string) => void;
}

/** A method to choose, or a card that has to be entered again before. */
function SelectorOption({ method, isSelected, onSelect, onUpdate }: OptionProps) {
  const formatMessage = useFormatMessage();
  const { isOrbital } = usePaymentContext();
  const { name, details } = useMethodTexts()(method);
  const isCard = isCreditCardPaymentMethod(method);
  const { isInvalid, isExpired } = shouldReVaultPaymentMethod(method, isOrbital);
  const isBlocked = isInvalid || isExpired;
  const id = getPaymentMethodId(method);
  return (
    <Box bg={isBlocked ? 'token.background-inline-alert-error' : undefined}>
      <Row
        testID={`method-${id}`}
        role="radio"
        aria-checked={isSelected}
        isDisabled={isBlocked}
        onPress={() => onSelect(id)}
      >
        <PaymentMethodIcon paymentMethod={method} bordered />
        <Text variant="copyOne" flex={1}>
          <Span bold testID={isCard ? 'payment-method-card' : undefined}>
            {name}
          </Span>
          {details.map((text, at) => (
            <Span key={text} testID={isCard && at === 0 ? 'payment-method-alias' : undefined}>
              {at === 0 ? ` ${text}` : ` · ${text}`}
            </Span>
          ))}
        </Text>
        {isSelected ? <Icon variant="check" aria-hidden /> : null}
      </Row>
      {isBlocked ? (
        <HStack alignItems="center" gap="$2" px="$4" pb="$3">
          <Icon variant="warning" size="4" aria-hidden />
          <Text variant="copyTwo" flex={1}>
            {formatMessage({ id: isExpired ? 'expiredCard' : 'unverifiedCard' })}
          </Text>
          <ActionButton
            size={ActionButtonSizes.SMALL}
            variant={ActionButtonVariants.OUTLINE}
            onPress={() => onUpdate(id)}
          >
            {formatMessage({ id: 'update' })}
          </ActionButton>
        </HStack>
      ) : null}
    </Box>
  );
}

interface AddRowProps {
  testID: string;
  icon: IconVariant;
  text: string;
  onPress: () => void;
}

const AddRow = ({ icon, text, ...row }: AddRowProps) => (
  <Row {...row}>
    <Icon variant={icon} size="lg" aria-hidden />
    <Text variant="copyOne" flexShrink={1}>
      {text}
    </Text>
  </Row>
);

interface Props extends Pick<OptionProps, 'onSelect' | 'onUpdate'> {
  isOpen: boolean;
  onClose: () => void;
  /** It is chosen what loads the gift card. */
  isReload: boolean;
  methods: readonly PaymentAccount[];
  selectedMethodId: string;
  onAdd: () => void;
  onAddGiftCard: () => void;
}

/** All methods, the chosen one first, and the ways to add another. */
export function SelectorBottomSheet({
  isOpen,
  onClose,
  isReload,
  methods,
  selectedMethodId,
  onSelect,
  onUpdate,
  onAdd,
  onAddGiftCard,
}: Props) {
  const formatMessage = useFormatMessage();
  const { getPrepaidPaymentMethod, haveAccountsFailed } = usePaymentContext();
  const selected = findPaymentMethod(methods, selectedMethodId);
  const isOffered = (method: PaymentAccount) =>
    method !== selected && (isUS || !isOfKind(method, 'prepaid'));
  const options = [...(selected ? [selected] : []), ...methods.filter(isOffered)];
  return (
    <ActionsheetWrapper
      isOpen={isOpen}
      onClose={onClose}
      onOpenEventMessage="Payment Method Drawer"
    >
      <ActionsheetContent alignItems="stretch" px="$0">
        <SheetHeader
          title={formatMessage({ id: isReload ? 'loadWith' : 'selectPaymentMethodDrawer' })}
          onClose={onClose}
        />
        <ScrollView style={{ flexShrink: 1 }}>
          <VStack role="radiogroup">
            {options.map((method) => (
              <SelectorOption
                key={getPaymentMethodId(method)}
                method={method}
                isSelected={method === selected}
                onSelect={onSelect}
                onUpdate={onUpdate}
              />
            ))}
          </VStack>
          {haveAccountsFailed ? <MissingMethods /> : null}
        </ScrollView>
        <Divider />
        <AddRow
          testID="add-card"
          icon="emptyCreditCard"
          text={formatMessage({ id: 'addNewCard' })}
          onPress={onAdd}
        />
        {isUS && !haveAccountsFailed ? (
          <AddRow
            testID="add-gift-card"
            icon="giftCard"
            text={formatMessage({
              id: getPrepaidPaymentMethod() ? 'transferBalance' : 'addGiftCard',
            })}
            onPress={onAddGiftCard}
          />
        ) : null}
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
