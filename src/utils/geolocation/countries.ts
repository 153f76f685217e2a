/** Region and country codes of the two markets, and the money that each takes. */
export const ISOs: Record<string, string> = { USA: 'USA', CAN: 'CAN', US: 'USA', CA: 'CAN' };
export { ISOs as IsoCountryCode };
export const RegionToISOs: Record<string, string> = { US: 'USA', CA: 'CAN' };
export const ISOsToRegions: Record<string, string> = { USA: 'US', CAN: 'CA', US: 'USA', CA: 'CAN' };
export const Currencies = { USD: 'USD', CAD: 'CAD' } as const;

/** How each country names and limits its address fields, by message id. */
export const postalCodeStringLocaleKey = { USA: 'zipCode', CAN: 'postalCode' } as const;
export const postalCodeInputProperties = {
  USA: { maxLength: 5, pattern: '[0-9]*' },
  CAN: { maxLength: 7 },
} as const;
export const regionStringLocaleKey = { USA: 'state', CAN: 'province' } as const;
export const regionInputProperties = { USA: { maxLength: 2 }, CAN: { maxLength: 2 } } as const;

/** American codes for a country that the app doesn't serve. */
export function getCountryAndCurrencyCodes(isoCountryCode?: string | null) {
  return isoCountryCode === 'CAN'
    ? ({ countryCode: 'CA', currencyCode: 'CAD' } as const)
    : ({ countryCode: 'US', currencyCode: 'USD' } as const);
}
