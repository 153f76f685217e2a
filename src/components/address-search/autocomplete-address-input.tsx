import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { noop } from '@/utils/noop';

import { AutocompleteInput, type AutocompleteInputProps } from './autocomplete-input';
import { useLocationPredictions } from './use-location-predictions';

const MOST_SUGGESTIONS = 5;

export interface AutocompleteAddressInputProps extends Pick<
  AutocompleteInputProps,
  | 'ref'
  | 'value'
  | 'label'
  | 'labelColor'
  | 'testID'
  | 'onFocus'
  | 'onBlur'
  | 'inputCustomProps'
  | 'rightIconCustomProps'
> {
  /** What is wrong with the address. */
  message?: string;
  /** Gets an empty text as soon as the guest types on. */
  setMessage?: (message: string) => void;
  /** Leaves out towns, parks and shops. */
  addressesOnly?: boolean;
  onInputValueChange?: (text: string) => void;
  /** Both are empty when the guest clears the field; a place may have no id. */
  onAddressSelected?: (address: string, placeId: string) => void;
}

/** The field in which a guest looks for an address or a place. */
export function AutocompleteAddressInput({
  value = '',
  message,
  setMessage,
  addressesOnly = false,
  onInputValueChange,
  onAddressSelected = noop,
  ...field
}: AutocompleteAddressInputProps) {
  const formatMessage = useFormatMessage();
  const predictions = useLocationPredictions(value, { addressesOnly });
  return (
    <AutocompleteInput
      {...field}
      value={value}
      errorMessage={message}
      noPredictionsFoundText={formatMessage({ id: 'noLocationsMatchYourSearch' })}
      clearTextIconTitle={formatMessage({ id: 'clearText' })}
      predictions={predictions.slice(0, MOST_SUGGESTIONS)}
      onInputChange={(text) => {
        setMessage?.('');
        onInputValueChange?.(text);
      }}
      onSelection={({ address, placeId }) => {
        onAddressSelected(address, placeId);
        logEvent(CustomEventNames.MANUAL_LOCATION_SEARCH, EventTypes.Search);
      }}
    />
  );
}

export default AutocompleteAddressInput;
