import { router } from 'expo-router';
import { useState } from 'react';

import { logAddPaymentMethodClick, logButtonClick } from '@/state/amplitude/clicks';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { usePaymentContext } from '@/state/payment';
import {
  CurrentSelectedMethodType,
  getPaymentMethodId,
  isOfKind,
  shouldReVaultPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { noop } from '@/utils/noop';
import { routes } from '@/utils/routing/routes';

import { useAddCardAddress } from './add-card-address';
import { classifyPaymentMethods, getCurrentSelectedMethodType } from './classify';
import { MethodList, PaymentMethodAddNewItemOption } from './method-list';
import { MissingMethods } from './missing-methods';
import { PaymentMethodOption } from './payment-method-option';

const { ADD_NEW_CARD, ADD_NEW_GIFT_CARD, ADD_NEW_PAYMENT_METHOD, SELECTED_PAYMENT_METHOD_OPTION } =
  CurrentSelectedMethodType;

const ADDITIONS = {
  [ADD_NEW_CARD]: { icon: 'emptyCreditCard', id: 'addNewCard' },
  [ADD_NEW_GIFT_CARD]: { icon: 'mirelCreditCard', id: 'addPrepaidCard' },
  [ADD_NEW_PAYMENT_METHOD]: { icon: 'addCard', id: 'addNewPaymentMethod' },
} as const;

interface Props {
  methods: readonly PaymentAccount[];
  selectedMethodId: string;
  /** Called without an id when the guest adds something instead. */
  handleSelect: (id?: string) => void;
  /** The card form below is open. */
  isAddCardOpen?: boolean;
  openAddCardOnPress?: (isOpen: boolean) => void;
  /** The gift card's page lies over this one. */
  isAddGiftCardMethodSelected?: boolean;
  setIsAddGiftCardMethodSelected?: (isSelected: boolean) => void;
  isOrbitalPaymentEnabled?: boolean;
  /** It is paid at the till, where only stored cards pay. */
  isQuickPay?: boolean;
  setIsQuickPayMethodSelected?: (isSelected: boolean) => void;
}

/** How the order is paid, with everything else that could pay it folded up behind. */
export function PaymentMethod({
  methods,
  selectedMethodId,
  handleSelect,
  isAddCardOpen = false,
  openAddCardOnPress = noop,
  isAddGiftCardMethodSelected = false,
  setIsAddGiftCardMethodSelected = noop,
  isOrbitalPaymentEnabled = false,
  isQuickPay = false,
  setIsQuickPayMethodSelected = noop,
}: Props) {
  const formatMessage = useFormatMessage();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const { haveAccountsFailed } = usePaymentContext();
  const getAddCardAddress = useAddCardAddress();
  const [isOpen, setIsOpen] = useState(false);
  const { selectedMethod, prepaidPaymentMethod, unSelectedMethods } = classifyPaymentMethods(
    methods,
    selectedMethodId,
  );
  const canAddCard = !isAddCardOpen;
  // A guest has one gift card.
  const canAddGiftCard =
    !isQuickPay &&
    !isAddGiftCardMethodSelected &&
    isGiftCardOn &&
    !prepaidPaymentMethod &&
    !haveAccountsFailed;
  const hasOptions = canAddCard || canAddGiftCard || unSelectedMethods.length > 0;
  const toggle = hasOptions ? () => setIsOpen(!isOpen) : undefined;

  const choose = (id?: string) => {
    setIsAddGiftCardMethodSelected(false);
    openAddCardOnPress(false);
    handleSelect(id);
    setIsOpen(false);
  };
  const logAddition = (type: keyof typeof ADDITIONS) => {
    const name = formatMessage({ id: ADDITIONS[type].id });
    logButtonClick({ attributes: { component: 'button', name, Name: name } });
  };
  const addCard = () => {
    logAddition(ADD_NEW_CARD);
    if (isQuickPay) {
      setIsQuickPayMethodSelected(true);
      setIsOpen(false);
      router.navigate(getAddCardAddress());
      return;
    }
    logAddPaymentMethodClick();
    choose();
    openAddCardOnPress(true);
  };
  // What pays stays chosen until there is a gift card: the guest may come back without one.
  const addGiftCard = () => {
    logAddition(ADD_NEW_GIFT_CARD);
    setIsAddGiftCardMethodSelected(true);
    setIsOpen(false);
    router.navigate(routes.addGiftCard);
  };

  const renderMethod = (method: PaymentAccount, onPress: ((id: string) => void) | undefined) => (
    <PaymentMethodOption
      key={getPaymentMethodId(method)}
      method={method}
      onPress={onPress}
      disableMethod={isOfKind(method, 'prepaid') && !isGiftCardOn}
      revaultInformation={shouldReVaultPaymentMethod(method, isOrbitalPaymentEnabled)}
      isQuickPay={isQuickPay}
      setIsQuickPayMethodSelected={setIsQuickPayMethodSelected}
    />
  );

  const renderAddition = (type: keyof typeof ADDITIONS, onPress: (() => void) | undefined) => {
    const { icon, id } = ADDITIONS[type];
    const text = formatMessage({ id });
    return <PaymentMethodAddNewItemOption key={icon} icon={icon} text={text} onPress={onPress} />;
  };

  const headType = getCurrentSelectedMethodType({
    selectedMethodExist: selectedMethod !== undefined,
    isAddNewCardMethodSelected: isAddCardOpen,
    isAddGiftCardMethodSelected,
  });
  const head =
    headType === SELECTED_PAYMENT_METHOD_OPTION
      ? selectedMethod && renderMethod(selectedMethod, toggle)
      : renderAddition(headType, toggle);

  return (
    <MethodList head={head} isOpen={isOpen} toggle={toggle}>
      {[
        ...unSelectedMethods.map((method) => renderMethod(method, choose)),
        haveAccountsFailed ? <MissingMethods key="missing" /> : null,
        canAddCard ? renderAddition(ADD_NEW_CARD, addCard) : null,
        canAddGiftCard ? renderAddition(ADD_NEW_GIFT_CARD, addGiftCard) : null,
      ]}
    </MethodList>
  );
}
