import { getConfigValue } from '@/utils/environment/get-config-value';

import { sortOffers } from './sort-offers';

const [, dataset] = getConfigValue({ key: 'marquellOfferIds', defaultValue: [] });
const item = (_id: string, inlineAlertMessage?: string) => ({ _id, inlineAlertMessage });
const plain = item('plain');
const gone = item('gone', 'Not now');
const seasonal = item('seasonal');
const quarterly = item(dataset!.QUARTERLY_FREE_GRANDEL);
const daily = item(dataset!.DAILY_TWENTY_FIVE_PERCENT_OFF);
const halloween = item(dataset!.MARQUELL_NEW_HALLOWEEN25_OFFER);

it.each([
  [true, [halloween, seasonal, daily, plain, quarterly, gone]],
  [false, [halloween, quarterly, daily, plain, seasonal, gone]],
])('puts the partner’s offers before the others (in its season: %s)', (isSeasonShown, sorted) => {
  const items = [gone, plain, quarterly, seasonal, daily, halloween];
  expect(sortOffers(items, { seasonalIds: ['seasonal'], isSeasonShown })).toEqual(sorted);
});
