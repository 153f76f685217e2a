export enum IsoCountryCode2Char {
  CA = 'CA',
  US = 'US',
}

export enum IsoCountryCode {
  CAN = 'CAN',
  USA = 'USA',
}

export const ISO2_ISO_MAPPING = {
  CA: IsoCountryCode.CAN,
  US: IsoCountryCode.USA,
} as const;

export const ISO_ISO2_MAPPING = {
  CAN: IsoCountryCode2Char.CA,
  USA: IsoCountryCode2Char.US,
} as const;

export const UPPER_CASE_COUNTRY_NAME_TO_ISO2_MAPPING = {
  CANADA: IsoCountryCode2Char.CA,
  'UNITED STATES': IsoCountryCode2Char.US,
} as const;

const CODE_BY_NAME: ReadonlyMap<string, IsoCountryCode2Char> = new Map([
  ...Object.entries(IsoCountryCode2Char),
  ...Object.entries(ISO_ISO2_MAPPING),
  ...Object.entries(UPPER_CASE_COUNTRY_NAME_TO_ISO2_MAPPING),
]);

/** Reads a country's code of two or three letters, or its English name. */
export const convertCountryStringToIsoCountryCode2Char = (
  country: string,
): IsoCountryCode2Char | undefined => CODE_BY_NAME.get(country.trim().toUpperCase());

/** The postal service's abbreviations. */
export const STATE_MAP: Readonly<Record<string, string>> = {
  Alabama: 'AL',
  Alaska: 'AK',
  'American Samoa': 'AS',
  Arizona: 'AZ',
  Arkansas: 'AR',
  California: 'CA',
  Colorado: 'CO',
  Connecticut: 'CT',
  Delaware: 'DE',
  'District Of Columbia': 'DC',
  'Federated States Of Micronesia': 'FM',
  Florida: 'FL',
  Georgia: 'GA',
  Guam: 'GU',
  Hawaii: 'HI',
  Idaho: 'ID',
  Illinois: 'IL',
  Indiana: 'IN',
  Iowa: 'IA',
  Kansas: 'KS',
  Kentucky: 'KY',
  Louisiana: 'LA',
  Maine: 'ME',
  'Marshall Islands': 'MH',
  Maryland: 'MD',
  Massachusetts: 'MA',
  Michigan: 'MI',
  Minnesota: 'MN',
  Mississippi: 'MS',
  Missouri: 'MO',
  Montana: 'MT',
  Nebraska: 'NE',
  Nevada: 'NV',
  'New Hampshire': 'NH',
  'New Jersey': 'NJ',
  'New Mexico': 'NM',
  'New York': 'NY',
  'North Carolina': 'NC',
  'North Dakota': 'ND',
  'Northern Mariana Islands': 'MP',
  Ohio: 'OH',
  Oklahoma: 'OK',
  Oregon: 'OR',
  Palau: 'PW',
  Pennsylvania: 'PA',
  'Puerto Rico': 'PR',
  'Rhode Island': 'RI',
  'South Carolina': 'SC',
  'South Dakota': 'SD',
  Tennessee: 'TN',
  Texas: 'TX',
  Utah: 'UT',
  Vermont: 'VT',
  'Virgin Islands': 'VI',
  Virginia: 'VA',
  Washington: 'WA',
  'West Virginia': 'WV',
  Wisconsin: 'WI',
  Wyoming: 'WY',
};

export const getUSState = (name: string): string =>
  Object.hasOwn(STATE_MAP, name) ? (STATE_MAP[name] as string) : name;
