import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { getAddressLabel } from '@/state/delivery/address';
import { useErrorModal } from '@/components/error-modal';
import { useHardwareBack } from '@/platform/hardware-back';
import { ActionButton } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { logNavigationClick } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { usePlaceIdDetails } from '@/state/geolocation/use-place-id-details';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { isPhoneNumberForOrders } from '@/utils/form-validation/phone-number';
import { routes } from '@/utils/routing/routes';

import { ActionStatus, addressReducer, NO_ATTEMPT } from './address-reducer';
import { DeliveryUnavailable } from './delivery-unavailable';
import { DeliveryAddressForm, type DeliveryAddressFormHandle } from './form/delivery-address-form';
import { DeliveryAddressFormFooter } from './form/delivery-address-form-footer';
import type { SavedAddress } from './form/saved-address';
import { useFormState } from './form/use-form-state';
import { addressKey, toAddressRecord } from './saved-address-record';
import { DeliveryAddresses } from './saved-addresses';
import { useCompleteDelivery } from './use-complete-delivery';

/** No address is chosen yet, or its restaurant is being looked for. */
const PALE_RED = { bg: primitive.zu.$fieryRedOpacity30 };

function useGetDetailsPlaceData() {
  const getPlaceIdDetails = usePlaceIdDetails();
  return async (placeId: string) => {
    const details = await getPlaceIdDetails(placeId);
    if (details) return details;
    logNavigationClick('Deliver Here', { error: 'Address Not Recognized' });
    throw new Error('Address Not Recognized');
  };
}

/** Where a guest says to which address the order goes. */
export function DeliveryStoreSelectorModalPage() {
  const formatMessage = useFormatMessage();
  const dismiss = useGetModalDismiss();
  const { isChange, redirectUrl } = useLocalSearchParams<Record<string, string>>();
  const { user, editDeliveryAddress, removeDeliveryAddress } = useAuthContext();
  const [attempt, dispatch] = useReducer(addressReducer, NO_ATTEMPT);
  const [isCreating, setIsCreating] = useState(false);
  const [addressToEdit, setAddressToEdit] = useState<SavedAddress | null>(null);
  const [selected, setSelected] = useState('');
  const [formHasError, setFormHasError] = useState(false);
  const [showsTerms, setShowsTerms] = useState(false);
  const formRef = useRef<DeliveryAddressFormHandle>(null);
  const form = useFormState();
  const completeDelivery = useCompleteDelivery({ dispatch, ...form });
  const getDetailsPlaceData = useGetDetailsPlaceData();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Delivery Not Completed',
  });

  const showError = useEffectEvent(openErrorDialog);
  useEffect(() => {
    if (attempt.error) showError(attempt.error);
  }, [attempt.error]);

  const addresses = user?.details?.deliveryAddresses ?? [];
  const hasAddresses = addresses.length > 0;
  const isListShown = hasAddresses && !isCreating;
  const isUnavailable = attempt.status === ActionStatus.QUOTE_UNAVAILABLE;
  const isLoading = attempt.status === ActionStatus.PENDING;
  // An address that was removed meanwhile is nobody's choice any more.
  const selectedAddress = addresses.find((address) => addressKey(address) === selected);

  const hasQuietFooter = !isListShown && showsTerms;

  const getTitle = (): MessageId => {
    if (isUnavailable && hasAddresses) return 'deliveryNotAvailable';
    if (isListShown) return 'deliverySelectYourAddress';
    return addressToEdit ? 'editAddress' : 'deliveryAddNewAddress';
  };

  /** Who changes a delivery may want to pick the order up instead. */
  const leave = () => {
    if (isChange) {
      const params = redirectUrl ? { redirectUrl } : undefined;
      router.replace({ pathname: routes.storeLocator, params });
    } else dismiss();
  };
  const close = () => {
    if (formRef.current?.hasUnsavedChanges()) form.setInterceptedClose(true);
    else leave();
  };
  useHardwareBack(close);

  const edit = (address: SavedAddress) => {
    setAddressToEdit(address);
    setIsCreating(true);
  };
  const deliverTo = (saved: SavedAddress) => {
    logEvent(CustomEventNames.SELECT_DELIVERY_SAVED_ADDRESS, EventTypes.Other);
    const phoneNumber = saved.phoneNumber || user?.details?.phoneNumber || '';
    // Without a number for the driver the order would keep the price of the address before.
    if (!isPhoneNumberForOrders(phoneNumber)) {
      edit(saved);
      return;
    }
    void completeDelivery(toAddressRecord(saved), false);
  };

  const renderFooter = () => {
    if (isUnavailable) return null;
    if (!isListShown) {
      return (
        <DeliveryAddressFormFooter
          isEditing={addressToEdit !== null}
          submitAddress={() => void formRef.current?.handleSubmit()}
          isDisabled={!form.addressComponents?.addressLine1 || formHasError}
          isLoading={isLoading}
          showtermsLink={showsTerms}
        />
      );
    }
    return (
      <ActionButton
        fullWidth
        testID="select-delivery-address"
        disabled={!selectedAddress}
        isLoading={isLoading}
        isLoadingText={formatMessage({ id: 'deliverHere' })}
        _disabled={PALE_RED}
        _loading={{ ...PALE_RED, _text: { color: primitive.zu.$dodBrown } }}
        _spinner={{ color: 'white' }}
        _stack={{ flexDirection: 'row-reverse' }}
        onPress={() => selectedAddress && deliverTo(selectedAddress)}
      >
        {formatMessage({ id: 'deliverHere' })}
      </ActionButton>
    );
  };

  const renderContent = () => {
    if (isUnavailable) {
      return (
        <DeliveryUnavailable
          address={attempt.address ? getAddressLabel(attempt.address) : ''}
          close={() => dispatch({ type: ActionStatus.IDLE })}
        />
      );
    }
    if (isListShown) {
      return (
        <DeliveryAddresses
          addresses={addresses}
          selected={selected}
          setSelected={setSelected}
          onCreate={() => setIsCreating(true)}
          onEditAddress={edit}
          removeDeliveryAddress={removeDeliveryAddress}
          isLoading={isLoading}
        />
      );
    }
    return (
      <DeliveryAddressForm
        {...form}
        key={addressToEdit ? addressKey(addressToEdit) : 'new'}
        ref={formRef}
        user={user}
        addressToEdit={addressToEdit}
        deliveryAddresses={addresses}
        showDeliveryAddresses={hasAddresses}
        isLoading={isLoading}
        getDetailsPlaceData={getDetailsPlaceData}
        setAddress={completeDelivery}
        editDeliveryAddress={editDeliveryAddress}
        dispatch={dispatch}
        setCreateAddressView={setIsCreating}
        clearAddressBeingEdited={() => setAddressToEdit(null)}
        setFormHasError={setFormHasError}
        setShowtermsLink={setShowsTerms}
        leavePage={leave}
      />
    );
  };

  return (
    <CardModal
      headerText={formatMessage({ id: getTitle() })}
      onDismiss={close}
      analyticsEvent="Select your delivery address"
      scrollView
      noDesktopWebMaxWidth
      footer={renderFooter()}
      disableFooterBorder={hasQuietFooter}
      footerBackgroundColor={hasQuietFooter ? primitive.zu.$mayoEggWhite : undefined}
    >
      <Box testID="delivery-modal" width="full" maxWidth="600px" alignSelf="center" p="$4">
        <Box testID={isUnavailable ? undefined : 'delivery-modal-container'}>{renderContent()}</Box>
      </Box>
      <ErrorDialog testID="address-modal-error-dialog" />
    </CardModal>
  );
}
