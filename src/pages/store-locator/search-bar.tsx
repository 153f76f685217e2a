import { AutocompleteAddressInput } from '@/components/address-search/autocomplete-address-input';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  /** Shows while the guest has searched for nothing. */
  defaultValue?: string;
  onFocus?: () => void;
  onAddressSelected?: (address: string, placeId: string) => void;
}

/** Looks for restaurants around an address, a town or a park. */
export function SearchBar({ defaultValue, onFocus, onAddressSelected }: Props) {
  const formatMessage = useFormatMessage();
  const { manualAddress, setManualAddress, resetCoordinatesManual } = useGeolocation();
  return (
    <AutocompleteAddressInput
      testID="storelocator-autocomplete"
      label={formatMessage({ id: 'yourAddress' })}
      value={manualAddress || defaultValue}
      inputCustomProps={{ bg: 'white' }}
      onInputValueChange={(text) => {
        setManualAddress(text);
        if (!text) resetCoordinatesManual();
      }}
      onFocus={onFocus}
      onAddressSelected={onAddressSelected}
    />
  );
}
