import type { Ref } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { TextInput } from '@/components/common/text-input';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { HStack, VStack } from '@/ruv/components/box';
import { FormControl } from '@/ruv/components/form-control';
import { Icon } from '@/ruv/components/icon';
import { TextArea } from '@/ruv/components/input';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Span, Text } from '@/ruv/components/text';
import { getLocalizedDeliveryAddress } from '@/state/delivery/address';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { formatDistanceToNow } from '@/utils/intl/format-date';

import { FreeDeliveryProgressContainer } from '../free-delivery';
import { NYCRegulatoryLink } from './nyc-regulatory-link';
import { PhoneAddressInformationToggle } from './phone-address-information-toggle';
import { PhoneNumberInput } from './phone-number-input';
import { SaveAddressSelection } from './save-address-selection';

const INSTRUCTIONS_LENGTH = 512;

const DetailsBox = VStack.withConfig({
  gap: '$4',
  p: '$4',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

function Eta({ time }: { time: string }) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const distance = formatDistanceToNow(time, language);
  return (
    <Text aria-label={`${formatMessage({ id: 'etaFull' })}: ${distance}`}>
      {`${formatMessage({ id: 'deliveryEta' })} `}
      <Span bold>{distance}</Span>
    </Text>
  );
}

function UnitNumberInput() {
  const formatMessage = useFormatMessage();
  const isRequired = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_DETAILS_FORM_REQUIRE_ADDRESS_2);
  const { deliveryAddress, setDeliveryAddress, updateShouldSaveDeliveryAddress } =
    useOrderContext();
  const unitNumber = deliveryAddress.addressLine2 ?? '';
  const change = (addressLine2: string) => {
    // Each change is priced, and a price would keep a half-typed address.
    updateShouldSaveDeliveryAddress(false);
    setDeliveryAddress((address) => ({ ...address, addressLine2 }));
  };
  return (
    <TextInput
      noMargin
      testID="delivery-unit-number"
      required={isRequired}
      label={formatMessage({ id: isRequired ? 'unitNumberLabelRequired' : 'unitNumberLabel' })}
      value={unitNumber}
      onChangeText={change}
      endIcon={unitNumber ? <Icon variant="check" aria-hidden /> : null}
    />
  );
}

function InstructionsInput() {
  const formatMessage = useFormatMessage();
  const { deliveryInstructions, setDeliveryInstructions } = useOrderContext();
  const label = formatMessage({ id: 'deliveryDetailsInstructions' });
  return (
    <FormControl margin="$0">
      <FormControl.Label>{label}</FormControl.Label>
      <TextArea
        testID="delivery-instructions"
        aria-label={label}
        numberOfLines={1}
        minHeight="$12"
        maxLength={INSTRUCTIONS_LENGTH}
        returnKeyType="done"
        value={deliveryInstructions}
        onChangeText={setDeliveryInstructions}
      />
    </FormControl>
  );
}

interface Props {
  serverOrder: OrderFragment | null | undefined;
  isOrderPriceLoading: boolean;
  setAreDeliveryDetailsValid?: (areValid: boolean) => void;
  phoneNumberInputRef?: Ref<NativeTextInput>;
  deliveryDetailsErrors?: { phoneNumber?: string };
}

/** Where the order goes, and what the driver has to know. */
export function DeliveryDetailsForm({
  serverOrder,
  isOrderPriceLoading,
  setAreDeliveryDetailsValid,
  phoneNumberInputRef,
  deliveryDetailsErrors,
}: Props) {
  const formatMessage = useFormatMessage();
  const hasProgress = useFlag(LaunchDarklyFlag.ENABLE_FREE_DELIVERY_CHECKOUT_PROGRESS_BAR);
  const { deliveryAddress } = useOrderContext();
  const eta = serverOrder?.delivery?.dropoff?.beforeTime;
  return (
    <DetailsBox aria-label={formatMessage({ id: 'deliveryDetails' })} testID="delivery-details">
      <VStack gap="$2">
        <HStack alignItems="center" gap="$2">
          <Icon variant="delivery" size="6" aria-hidden />
          <Header variant="headerThree" mb="$0" flexShrink={1}>
            {`${formatMessage({ id: 'deliveringTo' })}:`}
          </Header>
        </HStack>
        <Text>{getLocalizedDeliveryAddress(deliveryAddress, formatMessage)}</Text>
        {eta ? <Eta time={eta} /> : null}
        {!eta && isOrderPriceLoading ? <Skeleton height="20px" width="160px" /> : null}
        <NYCRegulatoryLink />
      </VStack>
      <UnitNumberInput />
      <InstructionsInput />
      <VStack>
        <PhoneNumberInput
          ref={phoneNumberInputRef}
          errorMessage={deliveryDetailsErrors?.phoneNumber}
          onCheck={setAreDeliveryDetailsValid}
        />
        <PhoneAddressInformationToggle />
      </VStack>
      <SaveAddressSelection />
      {hasProgress ? (
        <FreeDeliveryProgressContainer serverOrder={serverOrder} isLoading={isOrderPriceLoading} />
      ) : null}
    </DetailsBox>
  );
}
