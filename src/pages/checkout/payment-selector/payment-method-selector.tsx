import { useEffect, useRef, useState } from 'react';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Divider, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { findPaymentMethod, type PaymentAccount } from '@/state/payment/payment-kinds';
import { useFormatMoney } from '@/state/ui/money';

import { Card, LoadingCard } from '../widget';

import { SelectorAvailablePayments } from './selector-available-payments';
import { SelectorBottomSheet } from './selector-bottom-sheet';
import { SelectorSelection } from './selector-selection';

/** What the guest can do here; `isReload` where it is about loading the gift card. */
export interface SelectorActions {
  add: (isReload: boolean) => void;
  /** Enters a stored card again. */
  update: (id: string, isReload: boolean) => void;
  /** Brings in a gift card, or another one's money. */
  addGiftCard: () => void;
  select: (id: string, isReload: boolean) => void;
}

interface Reload {
  /** In cents. */
  amount: number;
  methods: readonly PaymentAccount[];
  selectedMethodId: string;
}

interface Props {
  methods: readonly PaymentAccount[];
  selectedMethodId: string;
  isLoading: boolean;
  /** The order is being priced or placed. */
  isDisabled: boolean;
  /** Nothing can pay. */
  isEmpty: boolean;
  /** What loads the gift card, when it doesn't hold enough. */
  reload?: Reload;
  actions: SelectorActions;
}

/** Two overlays at once don't go together: the next one waits until the sheet is down. */
const SHEET_CLOSES_MS = 300;

function AddPaymentButton({ testID, onPress }: { testID: string; onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <ActionButton
      fullWidth
      testID={testID}
      variant={ActionButtonVariants.OUTLINE}
      startIcon={<Icon variant="add" aria-hidden />}
      onPress={onPress}
    >
      {formatMessage({ id: 'addPayment' })}
    </ActionButton>
  );
}

interface PrepaidReloadProps {
  reload: Reload;
  isDisabled: boolean;
  onChange: () => void;
}

function SelectorPrepaidReload({ reload, isDisabled, onChange }: PrepaidReloadProps) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();
  const amount = { reloadAmount: formatCurrencyForUser(reload.amount) };
  return (
    <>
      <InlineAlert
        status="info"
        message={`${formatMessage({ id: 'reloadExplanation.zu' }, amount)} ${formatMessage({ id: 'youWillBeCharged' }, amount)}`}
      />
      <Text variant="copyTwo" fontWeight="bold">
        {`${formatMessage({ id: 'loadWith' })}:`}
      </Text>
      <Divider />
      {reload.methods.length > 0 ? (
        <SelectorSelection
          method={findPaymentMethod(reload.methods, reload.selectedMethodId)}
          testID="checkout-reload"
          isDisabled={isDisabled}
          onChange={onChange}
        />
      ) : (
        <AddPaymentButton testID="add-reload-payment-btn" onPress={onChange} />
      )}
    </>
  );
}

export function PaymentMethodSelector({
  methods,
  selectedMethodId,
  isLoading,
  isDisabled,
  isEmpty,
  reload,
  actions,
}: Props) {
  const [sheet, setSheet] = useState({ isOpen: false, isReload: false });
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const accepted = <SelectorAvailablePayments methods={methods} isReload={Boolean(reload)} />;
  if (isLoading) {
    return (
      <VStack gap="$2">
        <LoadingCard />
        {accepted}
      </VStack>
    );
  }
  if (isEmpty)
    return <AddPaymentButton testID="add-payment-btn" onPress={() => actions.add(false)} />;

  const open = (isReload: boolean) => setSheet({ isOpen: true, isReload });
  // What it shows stays until it is down.
  const close = () => setSheet((before) => ({ ...before, isOpen: false }));
  const thenOpen = (next: () => void) => {
    close();
    timer.current = setTimeout(next, SHEET_CLOSES_MS);
  };
  const { isReload } = sheet;
  const listed = isReload && reload ? reload : { methods, selectedMethodId };

  return (
    <VStack gap="$2">
      <Card>
        <SelectorSelection
          method={findPaymentMethod(methods, selectedMethodId)}
          testID="checkout-payment"
          isDisabled={isDisabled}
          onChange={() => open(false)}
        />
        {reload ? (
          <SelectorPrepaidReload
            reload={reload}
            isDisabled={isDisabled}
            onChange={() => open(true)}
          />
        ) : null}
      </Card>
      {accepted}
      <SelectorBottomSheet
        isOpen={sheet.isOpen}
        isReload={isReload}
        methods={listed.methods}
        selectedMethodId={listed.selectedMethodId}
        onClose={close}
        onSelect={(id) => {
          close();
          actions.select(id, isReload);
        }}
        onUpdate={(id) => thenOpen(() => actions.update(id, isReload))}
        onAdd={() => thenOpen(() => actions.add(isReload))}
        onAddGiftCard={() => thenOpen(actions.addGiftCard)}
      />
    </VStack>
  );
}
