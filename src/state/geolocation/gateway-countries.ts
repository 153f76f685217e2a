import { IsoCountryCode } from '@/generated/graphql-gateway/enums';

/** The gateway's names for the two countries: two-letter ones for cards, else three letters. */
export { CountryCode as PaymentISOs } from '@/generated/graphql-gateway/enums';
export const MAP_ISOs_TO_ISO_COUNTRY_CODE = {
  CAN: IsoCountryCode.CAN,
  USA: IsoCountryCode.USA,
} as const;
