import { IsoCountryCode } from '@/generated/graphql-gateway/enums';

import type { AddressRecord } from './address-reducer';
import type { SavedAddress } from './form/saved-address';

/** Names an address in the list, also after others have left it. */
export const addressKey = (address: SavedAddress): string =>
  JSON.stringify([
    address.addressLine1,
    address.addressLine2,
    address.city,
    address.state,
    address.zip,
    address.phoneNumber,
  ]);

/** The gateway's name of a country, if it knows it. */
export const castCountryType = (country?: string | null): IsoCountryCode | undefined =>
  Object.values(IsoCountryCode).find((code) => code === country);

export function toAddressRecord(saved: SavedAddress): AddressRecord {
  const { latitude, longitude } = saved;
  return {
    address: {
      addressLine1: saved.addressLine1 ?? '',
      addressLine2: saved.addressLine2 ?? '',
      alias: saved.alias ?? '',
      city: saved.city ?? '',
      country: castCountryType(saved.country),
      defaultInstruction: saved.defaultInstruction ?? '',
      phoneNumber: saved.phoneNumber ?? '',
      route: saved.route ?? '',
      state: saved.state ?? '',
      streetNumber: saved.streetNumber ?? '',
      zip: saved.zip ?? '',
    },
    phoneNumber: saved.phoneNumber ?? '',
    ...(latitude && longitude ? { coordinates: { lat: latitude, lng: longitude } } : undefined),
  };
}
