import { useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { getPaymentMethodId, type PaymentAccount } from '@/state/payment/payment-kinds';

import { MethodList, PaymentMethodAddNewItemOption } from '../../methods/method-list';
import { PaymentMethodOption } from '../../methods/payment-method-option';

interface Props {
  selectedMethod: PaymentAccount | undefined;
  nonSelectedMethods: readonly PaymentAccount[];
  onOptionClick: (id: string) => void;
  /** Leads to where a new method is added. */
  onAddPress?: () => void;
}

/** A choice among methods that are all fit for it. */
export function PaymentMethodSelect({
  selectedMethod,
  nonSelectedMethods,
  onOptionClick,
  onAddPress,
}: Props) {
  const formatMessage = useFormatMessage();
  const [isToggledOpen, setIsToggledOpen] = useState(false);
  const hasOptions = nonSelectedMethods.length > 0 || Boolean(onAddPress);
  const toggle = hasOptions ? () => setIsToggledOpen(!isToggledOpen) : undefined;
  const choose = (id: string) => {
    onOptionClick(id);
    setIsToggledOpen(false);
  };
  return (
    <MethodList
      head={
        selectedMethod ? (
          <PaymentMethodOption method={selectedMethod} selected onPress={toggle} />
        ) : null
      }
      // Without a choice there is nothing to fold up to.
      isOpen={isToggledOpen || !selectedMethod}
      toggle={selectedMethod && toggle}
    >
      {[
        ...nonSelectedMethods.map((method) => (
          <PaymentMethodOption key={getPaymentMethodId(method)} method={method} onPress={choose} />
        )),
        onAddPress ? (
          <PaymentMethodAddNewItemOption
            key="add"
            icon="addCard"
            text={formatMessage({ id: 'addNewPaymentMethod' })}
            onPress={onAddPress}
          />
        ) : null,
      ]}
    </MethodList>
  );
}
