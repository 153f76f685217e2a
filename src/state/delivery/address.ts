import type { FormatMessage } from '@/state/intl/format-message';

type Maybe = string | null | undefined;

/** As guests' saved addresses and orders in progress have it. */
interface Address {
  addressLine1?: Maybe;
  addressLine2?: Maybe;
  city?: Maybe;
  state?: Maybe;
  zip?: Maybe;
  country?: Maybe;
}

export function getLocalizedDeliveryAddress(
  { addressLine1, addressLine2: unitNumber, city, state, zip }: Address,
  formatMessage: FormatMessage,
): string {
  return formatMessage(
    { id: 'deliveryAddressFormatted' },
    {
      addressLine1: addressLine1 ?? '',
      addressLine2: unitNumber ? formatMessage({ id: 'unitNumber' }, { unitNumber }) : '',
      city: city ?? '',
      state: state ?? '',
      zip: zip ?? '',
      linebreak: '\n',
    },
  );
}

/** In one line. Addresses from the account may lack a part of it. */
export const getAddressLabel = ({
  address: { addressLine1, city, state, zip, country },
}: {
  address: Address;
}): string =>
  [addressLine1, city, [state, zip].filter(Boolean).join(' '), country].filter(Boolean).join(', ');

const PLACE = ['addressLine1', 'city', 'state', 'zip', 'country'] as const;

/** What tells a place from another; who lives there, and behind which door, doesn't. */
export const getNormalizedAddress = (
  address: Address,
): Partial<Record<(typeof PLACE)[number], string>> =>
  Object.fromEntries(PLACE.flatMap((name) => (address[name] ? [[name, address[name]]] : [])));

export function addressExists(addresses: readonly Address[], address: Address): boolean {
  const wanted = getNormalizedAddress(address);
  return addresses.some((one) => {
    const known = getNormalizedAddress(one);
    return PLACE.every((name) => known[name] === wanted[name]);
  });
}
