/*
 * Picks the attributes meant for Amplitude out of a larger record and sends them in one identify
 * call. Extraction copies values under the names in a table and settles ad consent; the setter
 * then uses the UNSET marker, which extraction may leave on the email, to tell removals from
 * writes. Consent is compared with the text FALSE, so booleans must have become texts before
 * extraction. A separate helper works out an age.
 */
import { analytics } from '@/platform/amplitude';

import { FALSE, TRUE, UNSET } from './event-names';
import type { AttributeRecord } from './value-rules';

const SAME_NAME = [
  'ccToken',
  'Join Date',
  'language',
  'Locale',
  'Legacy User',
  'Location Services',
  'marketingEmail',
  'marketingPush',
  'orderStatus',
  'rewardsEmail',
  'rewardsPush',
  'Timezone',
  'Type Preference',
  'Snack Preference',
  'Size Preference',
  'Time Preference',
];

/** Each attribute that the service may have, and the names it has there; all others stay here. */
const OUTPUT_NAMES: readonly (readonly [name: string, outputs: readonly string[]])[] = [
  ['brand', ['brand']],
  ['customerid', ['TOVAR Cognito ID', 'userId', 'customerid', 'customerId']],
  ['env', ['env']],
  ['favoriteStores', ['favoriteStores']],
  ['promotionalEmails', ['Email Opt In']],
  ['region', ['region']],
  ['zipcode', ['$Zip', 'Zip']],
  ...SAME_NAME.map((name) => [name, [name]] as const),
  ['IOS Location Permissions', ['IOS Location Permissions', 'locationPermission']],
  ['Android Location Permissions', ['locationPermission']],
  ['UTM Source', ['UTM Source', 'utmSource']],
  ['UTM Medium', ['UTM Medium', 'utmMedium']],
  ['UTM Campaign', ['UTM Campaign', 'utmCampaign']],
  ['UTM Term', ['UTM Term', 'utmTerm']],
  ['UTM Content', ['UTM Content', 'utmContent']],
];

export function extractAmplitudeUserAttributes(record: AttributeRecord): AttributeRecord {
  const extracted: AttributeRecord = {};
  const optOut = record.adsPersonalizationOptOut;
  // The text FALSE passes this check, but a boolean false would skip the block and leave out both
  // consent and email.
  if (optOut) {
    const wantsAds = optOut === FALSE;
    extracted.adsPersonalizationOptOut = optOut;
    extracted['Interest-based Advertising'] = wantsAds ? TRUE : FALSE;
    // An opt-out marks the email for removal instead of just omitting it, since an omitted
    // attribute would not be in the unset list.
    if (!wantsAds) extracted.email = UNSET;
    else if (record.email) extracted.email = record.email;
  }
  for (const [name, outputs] of OUTPUT_NAMES) {
    // Empty texts, null, 0 and false are skipped. Both location permissions write
    // locationPermission, so the Android one, later in the table, wins when a record has both.
    if (record[name]) for (const output of outputs) extracted[output] = record[name];
  }
  return extracted;
}

export function setAmplitudeUserAttributes(record: AttributeRecord): void {
  const entries = Object.entries(record);
  analytics.identify({
    set: Object.fromEntries(entries.filter(([, value]) => value !== UNSET)),
    unset: entries.filter(([, value]) => value === UNSET).map(([name]) => name),
  });
}

/** Whole years since a date of birth written as "yyyy-MM-dd". */
export function getAge(dob: string | null | undefined, now = new Date()): number | undefined {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(dob ?? '') ?? [];
  if (!year || !month || !day) return undefined;
  // Months count from 0 in Date, hence the + 1. Born 2000-06-15, a guest is 2024 - 2000 - 1 = 23
  // on 14 June 2024 and 24 a day later.
  const hadBirthday =
    now.getMonth() + 1 > Number(month) ||
    (now.getMonth() + 1 === Number(month) && now.getDate() >= Number(day));
  return now.getFullYear() - Number(year) - (hadBirthday ? 0 : 1);
}
