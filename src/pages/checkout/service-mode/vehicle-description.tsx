import { VehicleField } from '@/components/checkout/pickup-details/vehicle-field';
import { Box } from '@/ruv/components/box';

import { useCheckoutValidation } from '../validation';

interface Props {
  value: string;
  onChange: (description: { value: string; hasError: boolean }) => void;
}

/** By what the restaurant's people find the guest's car. */
export function VehicleDescriptionMobilePickup({ value, onChange }: Props) {
  const { validate } = useCheckoutValidation();
  const findError = (description: string) =>
    validate({ vehicleDescription: { value: description, hasError: false } }).find(
      ({ placement }) => placement === 'vehicleDescription',
    );
  const change = (description: string) =>
    onChange({ value: description, hasError: Boolean(findError(description)) });
  return (
    <Box mt="$4">
      <VehicleField value={value} onChange={change} errorMessage={findError(value)?.message} />
    </Box>
  );
}
