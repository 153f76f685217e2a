import { TextInput } from '@/components/common/text-input';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  value: string;
  onChange: (description: string) => void;
  errorMessage?: string;
}

/** By what the restaurant's people find the guest's car. */
export function VehicleField({ value, onChange, errorMessage }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <TextInput
      required
      noMargin
      testID="vehicle-description"
      label={formatMessage({ id: 'mobilePickupVehicleTitle' })}
      placeholder={formatMessage({ id: 'mobilePickupVehicleDescriptionPlaceholder' })}
      hintMessage={formatMessage({ id: 'mobilePickupVehicleDescription' })}
      errorMessage={errorMessage}
      value={value}
      onChangeText={(text) => onChange(text.trimStart())}
    />
  );
}
