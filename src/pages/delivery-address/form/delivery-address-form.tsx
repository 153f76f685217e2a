import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { DeliveryLogo } from '@/components/checkout/totals/delivery-logo';
import { TextInput } from '@/components/common/text-input';
import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useErrorModal } from '@/components/error-modal';
import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';
import { Box, VStack } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { FormControl } from '@/ruv/components/form-control';
import { Spinner } from '@/ruv/components/spinner';
import { Text } from '@/ruv/components/text';
import { logNavigationClick } from '@/state/amplitude/clicks';
import type { AuthContextValue, User } from '@/state/auth';
import { usePlaceDetails, type PlaceDetails } from '@/state/geolocation/use-place-id-details';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { createDeferred, type Deferred } from '@/utils/deferred';
import { enableNumericPhoneValidation } from '@/utils/environment';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberForOrders,
  isPhoneNumberValid,
  removeSeparators,
} from '@/utils/form-validation/phone-number';

import { ActionStatus, type AddressRecord, type AttemptAction } from '../address-reducer';
import { AliasChips } from './alias-chips';
import { DeliveryAddressFormInput } from './delivery-address-form-input';
import {
  DeliveryAddressFieldValidation,
  MAX_INSTRUCTIONS_LENGTH,
  MAX_UNIT_LENGTH,
  validateField,
} from './field-rules';
import {
  relabelHolder,
  saveEditedAddress,
  toAddressInput,
  type SavedAddress,
} from './saved-address';
import { useAddressSearch } from './use-address-search';
import type { FormState } from './use-form-state';

export interface DeliveryAddressFormHandle {
  handleSubmit: () => Promise<void>;
  hasUnsavedChanges: () => boolean;
}

export interface DeliveryAddressFormProps extends FormState {
  ref?: Ref<DeliveryAddressFormHandle>;
  user: User | null | undefined;
  /** None for a new address. The form is mounted anew for each address. */
  addressToEdit: SavedAddress | null;
  deliveryAddresses: readonly SavedAddress[];
  /** The guest has saved addresses to return to. */
  showDeliveryAddresses: boolean;
  /** An attempt is under way. */
  isLoading: boolean;
  /** Rejects when there is no such place. */
  getDetailsPlaceData: (placeId: string) => Promise<PlaceDetails>;
  /** Has food delivered to a new address. */
  setAddress: (record: AddressRecord) => Promise<void>;
  editDeliveryAddress: AuthContextValue['editDeliveryAddress'];
  dispatch: (action: AttemptAction) => void;
  setCreateAddressView: (isShown: boolean) => void;
  clearAddressBeingEdited: () => void;
  setFormHasError: (hasError: boolean) => void;
  /** Without an address there is nothing to send yet: the footer shows the terms. */
  setShowtermsLink: (isShown: boolean) => void;
  leavePage: () => void;
}

/** One that nobody takes for a number already filled in. */
const SAMPLE_PHONE_NUMBER = '+15555555555';
const NO_ERRORS = { alias: '', phoneNumber: '', unit: '', instructions: '' };
const { Unit, Phone, Instructions } = DeliveryAddressFieldValidation;

/** A new delivery address, or changes to one of the guest's account. */
export function DeliveryAddressForm({
  ref,
  user,
  addressToEdit,
  deliveryAddresses,
  showDeliveryAddresses,
  isLoading,
  addressComponents,
  setAddressComponents,
  message,
  setMessage,
  alias,
  setAlias,
  shouldSaveInfoChecked,
  setShouldSaveInfoChecked,
  interceptedClose,
  setInterceptedClose,
  getDetailsPlaceData,
  setAddress,
  editDeliveryAddress,
  dispatch,
  setCreateAddressView,
  clearAddressBeingEdited,
  setFormHasError,
  setShowtermsLink,
  leavePage,
}: DeliveryAddressFormProps) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const getPlaceDetails = usePlaceDetails();
  const deliveryAddressInputRef = useRef<NativeTextInput>(null);

  const isEditing = Boolean(addressToEdit);
  const [start] = useState(() => addressToEdit && toAddressInput(addressToEdit));
  const startText = start
    ? [start.addressLine1, start.city, start.state, start.country].join(', ')
    : '';
  const profilePhoneNumber = user?.details?.phoneNumber ?? '';
  /** Stands in for one that is left out, if the driver can call it. */
  const fallbackPhoneNumber = isPhoneNumberForOrders(profilePhoneNumber) ? profilePhoneNumber : '';
  const startPhoneNumber = start ? (start.phoneNumber ?? '') : profilePhoneNumber;
  // Nothing is delivered there without a number to call, which may be why the form is open.
  const canCall = isPhoneNumberForOrders(startPhoneNumber || profilePhoneNumber);
  const numberError = startPhoneNumber ? 'invalidPhoneNumberFormat' : 'phoneNumberRequired';
  const [errors, setErrors] = useState({
    ...NO_ERRORS,
    phoneNumber: isEditing && !canCall ? formatMessage({ id: numberError }) : '',
  });
  const setError = (field: keyof typeof NO_ERRORS, error: string) =>
    setErrors((others) => ({ ...others, [field]: error }));

  const search = useAddressSearch({
    initialText: startText,
    getDetailsPlaceData,
    setAddressComponents: (address) => {
      // The unit belonged to the address before.
      setError('unit', '');
      setAddressComponents(address);
    },
    setMessage,
  });

  const [typedPhoneNumber, setTypedPhoneNumber] = useState<string>();
  const phoneNumber = typedPhoneNumber ?? startPhoneNumber;
  /** The account may hold it as people write it. */
  const digits = removeSeparators(phoneNumber);
  const latestPhoneNumber = useRef<string>(undefined);
  const [deliveryInstructions, setDeliveryInstructions] = useState(start?.defaultInstruction ?? '');
  const unit = addressComponents?.addressLine2 ?? '';

  // What the modal holds may be left from another address.
  const isOpen = useRef(false);
  const open = useEffectEvent(() => {
    // A phone's page that is back in sight does this again, and keeps what was typed.
    if (isOpen.current) return;
    isOpen.current = true;
    setAddressComponents(start);
    setAlias(start?.alias ?? '');
    setShouldSaveInfoChecked(isEditing);
    setMessage('');
  });
  useLayoutEffect(() => open(), []);

  const hasError = !alias || Boolean(message) || Object.values(errors).some(Boolean);
  const hasAddress = Boolean(addressComponents?.addressLine1);
  const reportError = useEffectEvent(setFormHasError);
  const reportMissingAddress = useEffectEvent(setShowtermsLink);
  useLayoutEffect(() => reportError(hasError), [hasError]);
  useLayoutEffect(() => reportMissingAddress(!hasAddress), [hasAddress]);

  const changeUnit = (text: string) => {
    setError('unit', validateField(Unit, text, formatMessage));
    if (!addressComponents || text.length > MAX_UNIT_LENGTH) return;
    setAddressComponents({ ...addressComponents, addressLine2: text });
  };

  const changePhoneNumber = async (text: string) => {
    const cleaned = text.replaceAll(/[^\d+]/g, '');
    latestPhoneNumber.current = cleaned;
    setTypedPhoneNumber(cleaned);
    if (!cleaned && fallbackPhoneNumber) {
      setError('phoneNumber', '');
      return;
    }
    const { valid, error } = await isPhoneNumberValid({
      phoneNumber: cleaned,
      country: region,
      simpleValidation: Boolean(enableNumericPhoneValidation()),
    });
    if (latestPhoneNumber.current !== cleaned) return;
    const toText = formatMessage as (text: { id: string }) => string;
    setError('phoneNumber', valid ? '' : getPhoneNumberErrorMessage(error, toText));
  };

  const changeInstructions = (text: string) => {
    setError('instructions', validateField(Instructions, text, formatMessage));
    if (text.length <= MAX_INSTRUCTIONS_LENGTH) setDeliveryInstructions(text);
  };

  const errorRead = useRef<Deferred>(undefined);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Delivery Address Form Error',
    onCancel: () => errorRead.current?.resolve(),
  });

  /** An address that was saved without its place gets it now, if there is one. */
  const locate = async (address: DeliveryAddressInput): Promise<DeliveryAddressInput> => {
    if (address.latitude != null && address.longitude != null) return address;
    const { addressLine1, city, state, zip } = address;
    const place = await getPlaceDetails({ address: `${addressLine1}, ${city}, ${state} ${zip}` });
    if (place) {
      const { lat: latitude, lng: longitude } = place.coordinates;
      return { ...address, latitude, longitude };
    }
    // The form may be gone after the next step, and its dialog with it.
    errorRead.current = createDeferred();
    openErrorDialog({ message: formatMessage({ id: 'fetchCoordinatesError' }) });
    await errorRead.current.promise;
    return address;
  };

  const leave = () => {
    setCreateAddressView(false);
    clearAddressBeingEdited();
  };

  /** Finds what is missing or wrong, and says so. */
  const isReady = (): boolean => {
    setError('alias', '');
    setMessage('');
    if (!addressComponents) {
      search.refuse('address-invalid');
      logNavigationClick('Deliver Here', { error: 'Invalid Address' });
      deliveryAddressInputRef.current?.focus();
      return false;
    }
    if (!alias) {
      setError('alias', formatMessage({ id: 'aliasError' }));
      return false;
    }
    const phoneError = validateField(Phone, digits, formatMessage, fallbackPhoneNumber);
    setError('phoneNumber', phoneError);
    if (phoneError) {
      latestPhoneNumber.current = undefined;
      setTypedPhoneNumber(profilePhoneNumber);
      return false;
    }
    const instructionsError = validateField(
      Instructions,
      deliveryInstructions.trim(),
      formatMessage,
    );
    setError('instructions', instructionsError);
    return !instructionsError;
  };

  const submit = async () => {
    if (!isReady() || !addressComponents) return;
    const toRecord = (address: DeliveryAddressInput): AddressRecord => {
      const { latitude: lat, longitude: lng } = address;
      const coordinates = lat != null && lng != null ? { lat, lng } : undefined;
      const { placeId } = search;
      return { address, phoneNumber: digits, deliveryInstructions, coordinates, placeId };
    };
    dispatch({ type: ActionStatus.PENDING, address: toRecord(addressComponents) });
    logNavigationClick('Deliver Here');

    const address = {
      ...(await locate(addressComponents)),
      alias,
      phoneNumber,
      defaultInstruction: deliveryInstructions,
    };
    const addresses = deliveryAddresses;
    if (addressToEdit) {
      const edit = { saved: addressToEdit, changed: address, addresses, editDeliveryAddress };
      try {
        await saveEditedAddress(edit);
      } catch (error) {
        const text = formatMessage({ id: 'updateInfoError' });
        dispatch({ type: ActionStatus.ERROR, error: { message: text, error } });
        return;
      }
      dispatch({ type: ActionStatus.SUCCESS });
      leave();
      return;
    }
    const relabelled = relabelHolder(alias, addresses);
    if (relabelled) await editDeliveryAddress(relabelled);
    await setAddress(toRecord({ ...address, phoneNumber: digits, shouldSave: false }));
  };

  const isSubmitting = useRef(false);
  useImperativeHandle(ref, () => ({
    handleSubmit: async () => {
      if (isLoading || isSubmitting.current) return;
      isSubmitting.current = true;
      await submit().finally(() => {
        isSubmitting.current = false;
      });
    },
    hasUnsavedChanges: () =>
      alias !== (start?.alias ?? '') ||
      phoneNumber !== startPhoneNumber ||
      deliveryInstructions !== (start?.defaultInstruction ?? '') ||
      search.addressString !== startText ||
      unit !== (start?.addressLine2 ?? '') ||
      shouldSaveInfoChecked !== isEditing,
  }));

  const discard = () => {
    setInterceptedClose(false);
    if (!showDeliveryAddresses) leavePage();
    leave();
  };

  return (
    <VStack gap="$5" width="full" testID={addressComponents ? 'delivery-address-form' : undefined}>
      <FormControl isRequired mb="$0" zIndex={1}>
        <FormControl.Label>{formatMessage({ id: 'addressRequired' })}</FormControl.Label>
        <DeliveryAddressFormInput
          addressString={search.addressString}
          isAddressLocked={isEditing}
          message={message}
          onType={search.startOver}
          onPick={search.handleAddressChange}
          deliveryAddressInputRef={deliveryAddressInputRef}
        />
        {message ? (
          <Box role="alert" aria-label={formatMessage({ id: 'thereIsAnErrorInThisForm' })} />
        ) : null}
      </FormControl>
      {addressComponents ? (
        <>
          <TextInput
            noMargin
            testID="unit-number"
            label={formatMessage({ id: 'unitNumberInput' })}
            value={unit}
            onChangeText={changeUnit}
            errorMessage={errors.unit}
          />
          <FormControl isRequired isInvalid={Boolean(errors.alias)} mb="$0">
            <FormControl.Label>{formatMessage({ id: 'pickALabel' })}</FormControl.Label>
            <AliasChips
              alias={alias}
              isInvalid={Boolean(errors.alias)}
              onSelect={(option) => {
                setAlias(option);
                setError('alias', '');
              }}
            />
            <FormControl.ErrorMessage>{errors.alias}</FormControl.ErrorMessage>
          </FormControl>
          <TextInput
            noMargin
            required
            testID="phone-number"
            label={formatMessage({ id: 'deliveryPhoneNumberLabel' })}
            placeholder={SAMPLE_PHONE_NUMBER}
            placeholderTextColor="token.text-disabled"
            keyboardType="phone-pad"
            autoComplete="tel"
            value={phoneNumber}
            onChangeText={(text) => void changePhoneNumber(text)}
            errorMessage={errors.phoneNumber}
          />
          <TextInput
            noMargin
            testID="instructions"
            label={formatMessage({ id: 'deliveryInstructions' })}
            placeholder={formatMessage({ id: 'instructionsPlaceholder' })}
            placeholderTextColor="token.text-disabled"
            value={deliveryInstructions}
            onChangeText={changeInstructions}
            errorMessage={errors.instructions}
          />
          <Checkbox
            testID="save-info-checkbox"
            isChecked={isEditing || shouldSaveInfoChecked}
            isDisabled={isEditing}
            onChange={setShouldSaveInfoChecked}
          >
            {formatMessage({ id: 'deliveryShouldSaveInfoCheckboxMessage' })}
          </Checkbox>
        </>
      ) : (
        // As high as the search's suggestions, which lie over it.
        <Box minHeight="260px">
          {search.isLookingUp ? (
            <Spinner alignSelf="flex-start" />
          ) : (
            <Text variant="copyTwo">{formatMessage({ id: 'NewAddressAdding' })}</Text>
          )}
        </Box>
      )}
      <DeliveryLogo />
      <ErrorDialog />
      <ConfirmDialog
        showDialog={interceptedClose}
        heading={formatMessage({ id: 'unsavedChangesHeading' })}
        body={formatMessage({ id: 'unsavedChangesBody' })}
        modalAppearanceEventMessage={formatMessage({ id: 'exitDeliveryAddressMessage' })}
        confirmLabel={formatMessage({ id: 'continueEditing' })}
        cancelLabel={formatMessage({ id: 'Discard' })}
        onConfirm={() => setInterceptedClose(false)}
        onDismiss={() => setInterceptedClose(false)}
        onCancel={discard}
      />
    </VStack>
  );
}
