import { actions, selectors, store } from '@/state/global-state';

import { DISCOUNT_OFFER_CART_ID, type AppliedOffer } from './incentives';

const offer = (id: string, more: Partial<AppliedOffer> = {}): AppliedOffer => ({
  id,
  cartId: `line-${id}`,
  cmsId: `content-${id}`,
  type: 'GLOBAL',
  ...more,
});
const error = (code: string) => [{ code }];
const appliedIds = () =>
  selectors.loyalty.selectAppliedOffers(store.getState()).map(({ id }) => id);
const feedback = () => selectors.loyalty.selectOfferFeedbackMap(store.getState());

beforeEach(() => {
  store.dispatch(actions.loyalty.resetAppliedOffers());
  store.dispatch(actions.loyalty.resetOfferFeedbackMap());
});

it('lets only stackable offers stand side by side, each once', () => {
  const stackable = { isStackable: true };
  for (const next of [offer('a'), offer('s', stackable), offer('t', stackable), offer('b')]) {
    store.dispatch(actions.loyalty.applyOffer(next));
  }
  expect(appliedIds()).toEqual(['s', 't', 'b']);
  store.dispatch(actions.loyalty.applyOffer(offer('s', { ...stackable, cartId: 'other' })));
  expect(appliedIds()).toEqual(['t', 'b', 's']);

  store.dispatch(actions.loyalty.applyOffer(offer('d', { cartId: DISCOUNT_OFFER_CART_ID })));
  store.dispatch(actions.loyalty.resetAppliedDiscountOffers());
  expect(appliedIds()).toEqual(['t', 's']);
});

it('keeps what is said of the cart when the list of offers says something of the others', () => {
  store.dispatch(actions.loyalty.applyOffer(offer('a')));
  const { setOffersFeedbackMap, setListedOffersFeedback } = actions.loyalty;
  store.dispatch(setOffersFeedbackMap({ a: error('below-minimum-spend') }));
  store.dispatch(setListedOffersFeedback({ a: error('invalid-store-id'), b: error('expired') }));
  expect(feedback()).toEqual({ a: error('below-minimum-spend'), b: error('expired') });
  // Only what is on the cart keeps the guest from going on.
  const { selectIncentiveErrorsFilteredByCode } = selectors.loyalty;
  expect(selectIncentiveErrorsFilteredByCode(store.getState(), 'other')).toHaveLength(1);
  store.dispatch(setOffersFeedbackMap({}));
  expect(feedback()).toEqual({ b: error('expired') });
});

it('forgets the chosen offer with the line that carried it', () => {
  const chosen = { _id: 'content-a', _type: 'systemwideOffer', loyaltyEngineId: 'a' };
  store.dispatch(actions.loyalty.applyOffer(offer('a')));
  store.dispatch(actions.loyalty.setSelectedOffer(chosen));
  store.dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId: 'line-b' }));
  expect(selectors.loyalty.selectSelectedOffer(store.getState())).toEqual(chosen);
  store.dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId: 'line-a' }));
  expect(selectors.loyalty.selectSelectedOffer(store.getState())).toBeNull();
});

it('finds the discount on the order by its content, which offers to several guests share', () => {
  const content = {
    __typename: 'ConfigOffer' as const,
    _id: 'content-d',
    _type: 'configOffer',
    loyaltyEngineId: 'config-d',
    incentives: [{ __typename: 'OfferDiscount' as const, _id: 'five', _type: 'offerDiscount' }],
  };
  store.dispatch(actions.loyalty.setCmsOffers([content]));
  const discount = () => selectors.loyalty.selectDiscountAppliedCmsOffer(store.getState());
  expect(discount()).toBeUndefined();
  store.dispatch(actions.loyalty.applyOffer(offer('d', { cartId: DISCOUNT_OFFER_CART_ID })));
  expect(discount()).toEqual({ ...content, loyaltyEngineId: 'd' });
});
