import { useState } from 'react';

import { FormControl } from '@/ruv/components/form-control';
import { Select } from '@/ruv/components/select';
import { Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';

export const Disclaimer = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });

const MESSAGES: Record<string, MessageId> = { USA: 'unitedStates', CAN: 'canada' };

interface CountrySelectProps {
  countries?: readonly string[];
  label?: string;
  /** The country chosen at first. */
  value?: string;
  onChange?: (country: string) => void;
  testID?: string;
  disclaimer?: string;
}

const ALL = ['USA', 'CAN'];

export function CountrySelect({
  countries = ALL,
  label,
  value,
  onChange,
  testID,
  disclaimer,
}: CountrySelectProps) {
  const formatMessage = useFormatMessage();
  const [country, setCountry] = useState(value);
  const nameOf = (code: string) => {
    const id = MESSAGES[code];
    return id ? formatMessage({ id }) : code;
  };
  return (
    <>
      <FormControl {...(disclaimer && { mb: '$1' })}>
        <FormControl.Label>{label}</FormControl.Label>
        <Select
          testID={testID}
          aria-label={label}
          selectedValue={country}
          placeholder={country ? nameOf(country) : formatMessage({ id: 'selectACountry' })}
          onValueChange={(code) => {
            onChange?.(code);
            setCountry(code);
          }}
        >
          {countries.map((code) => (
            <Select.Item key={code} value={code} label={nameOf(code)} />
          ))}
        </Select>
      </FormControl>
      {disclaimer ? <Disclaimer mb="$6">{disclaimer}</Disclaimer> : null}
    </>
  );
}
