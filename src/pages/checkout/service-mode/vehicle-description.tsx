import { TextInput } from '@/components/common/text-input';
import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutValidation } from '../validation';

interface Props {
  value: string;
  onChange: (description: { value: string; hasError: boolean }) => void;
}

/** By what the restaurant's people find the guest's car. */
export function VehicleDescriptionMobilePickup({ value, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const { validate } = useCheckoutValidation();
  const findError = (description: string) =>
    validate({ vehicleDescription: { value: description, hasError: false } }).find(
      ({ placement }) => placement === 'vehicleDescription',
    );
  const change = (text: string) => {
    const description = text.trimStart();
    onChange({ value: description, hasError: Boolean(findError(description)) });
  };
  return (
    <Box mt="$4">
      <TextInput
        required
        noMargin
        testID="vehicle-description"
        label={formatMessage({ id: 'mobilePickupVehicleTitle' })}
        placeholder={formatMessage({ id: 'mobilePickupVehicleDescriptionPlaceholder' })}
        hintMessage={formatMessage({ id: 'mobilePickupVehicleDescription' })}
        errorMessage={findError(value)?.message}
        value={value}
        onChangeText={change}
      />
    </Box>
  );
}
