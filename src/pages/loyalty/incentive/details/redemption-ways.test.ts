import { getRedemptionWays } from './redemption-ways';

type Situation = Parameters<typeof getRedemptionWays>[0];

const OPEN: Situation = {
  isOffer: true,
  isLocked: false,
  errorMessage: '',
  isOffersCooldownActive: false,
  evaluationResults: [],
  isMobileOrderOnly: false,
  isCodeTakenHere: true,
  isCodeOpenToRewards: true,
};
const says = (code: string) => ({ evaluationResults: [{ code }] });
const both = { onOrder: true, inRestaurant: true };
const orderOnly = { onOrder: true, inRestaurant: false };
const none = { onOrder: false, inRestaurant: false };

it.each<[string, Partial<Situation>, typeof both]>([
  ['nothing in the way', {}, both],
  ['too little in the cart, which the guest can change', says('below-minimum-spend'), both],
  ['another way of getting the order', says('invalid-service-mode'), none],
  ['used up', says('exceeds-max-redemption'), none],
  ['not sold here', { errorMessage: 'Not here' }, none],
  ['the pause after an offer', { isOffersCooldownActive: true }, none],
  ['the same for a reward', { isOffersCooldownActive: true, isOffer: false }, both],
  ['a reward beyond the points', { isOffer: false, isLocked: true }, none],
  ['only for orders', { isMobileOrderOnly: true }, orderOnly],
  ['a restaurant without My Code', { isCodeTakenHere: false }, orderOnly],
  ['My Code for offers only', { isCodeOpenToRewards: false, isOffer: false }, orderOnly],
])('ways to redeem with %s', (_name, situation, ways) => {
  expect(getRedemptionWays({ ...OPEN, ...situation })).toEqual(ways);
});
