import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { VehicleField } from './vehicle-field';

interface VehicleDescription {
  value: string;
  hasError: boolean;
}

interface Props extends VehicleDescription {
  onChange: (description: VehicleDescription) => void;
}

/** The vehicle's field in the older cart, which checks it by itself. */
export function VehicleDescriptionMobilePickup({ value, hasError, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const max = Number(useFlag(LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH)) || 0;
  const isWrong = (text: string) => max > 0 && (!text || text.length > max);
  return (
    <VehicleField
      value={value}
      onChange={(text) => onChange({ value: text, hasError: isWrong(text) })}
      errorMessage={
        hasError ? formatMessage({ id: 'descriptionLengthError' }, { min: 1, max }) : undefined
      }
    />
  );
}
