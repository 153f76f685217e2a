import { useEffect, type RefObject } from 'react';
import { useWindowDimensions, type TextInput } from 'react-native';

import { AutocompleteAddressInput } from '@/components/address-search/autocomplete-address-input';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

const NARROW_WINDOW = 420;

const LockedBox = HStack.withConfig({
  alignItems: 'center',
  gap: '$2',
  px: '$3',
  minHeight: '$12',
  borderWidth: 1,
  borderRadius: 'sm',
  borderColor: 'token.border-color-input',
  bg: 'token.background-input-disabled',
});

export interface DeliveryAddressFormInputProps {
  addressString: string;
  /** A saved address stays where it is. */
  isAddressLocked: boolean;
  message: string;
  onType: (text: string) => void;
  /** Both are empty when the guest clears the field; a place may have no id. */
  onPick: (address: string, placeId: string) => void;
  deliveryAddressInputRef: RefObject<TextInput | null>;
}

function LockedAddress({ address }: { address: string }) {
  const formatMessage = useFormatMessage();
  const { width } = useWindowDimensions();
  return (
    <LockedBox>
      <Text flex={1} numberOfLines={1} ellipsizeMode="tail" size={width < NARROW_WINDOW ? 13 : 14}>
        {address || formatMessage({ id: 'deliveryAddressPlaceholder' })}
      </Text>
      <Icon variant="locked" size="5" title={formatMessage({ id: 'locked' })} testID="locked" />
    </LockedBox>
  );
}

/** Where the guest looks for the street address, or sees the one being edited. */
export function DeliveryAddressFormInput({
  addressString,
  isAddressLocked,
  message,
  onType,
  onPick,
  deliveryAddressInputRef,
}: DeliveryAddressFormInputProps) {
  const formatMessage = useFormatMessage();
  const isWaiting = !isAddressLocked && !addressString;
  useEffect(() => {
    if (isWaiting) deliveryAddressInputRef.current?.focus();
  }, [isWaiting, deliveryAddressInputRef]);

  if (isAddressLocked) return <LockedAddress address={addressString} />;
  return (
    <AutocompleteAddressInput
      addressesOnly
      ref={deliveryAddressInputRef}
      testID="delivery-address-input"
      label={formatMessage({ id: 'deliveryAddress' })}
      labelColor="token.text-disabled"
      value={addressString}
      message={message}
      // A phone opens no keyboard for a page that is still on its way in, unless the field asks.
      inputCustomProps={{ bg: 'token.background-input', autoFocus: true }}
      onInputValueChange={onType}
      onAddressSelected={onPick}
    />
  );
}
