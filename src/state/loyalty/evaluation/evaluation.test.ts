import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useIncentiveFormatters } from '../formatters';
import { RewardRedemptionMethod } from '../incentives';
import { parseEntriesForOffers, parseEntriesForRewards } from './evaluation-entries';
import { createAppliedFeedbackMap } from './feedback-maps';
import { getEvaluationResultMessage } from './feedback/message';

const line = (cartId: string, quantity: number, children: object[] = []) => ({
  _id: `product-${cartId}`,
  cartId,
  quantity,
  price: 500,
  children: children as never[],
});

it('tells the engine of the lines that may count for an offer or for a reward', () => {
  const reward = {
    rewardId: 'r',
    pointCost: 1,
    rewardBenefitId: 'b',
    redemptionMethod: RewardRedemptionMethod.MOBILE,
  };
  const cart = [line('a', 3), line('b', 3), line('c', 1, [line('d', 1)])];
  const rewards = { a: { ...reward, timesApplied: 3 }, b: { ...reward, timesApplied: 2 } };
  expect(parseEntriesForOffers(cart, rewards)).toEqual([
    { sanityId: 'product-b', lineId: 'b', price: 500, quantity: 3 },
    {
      sanityId: 'product-c',
      lineId: 'c',
      price: 500,
      quantity: 1,
      children: [{ sanityId: 'product-d', lineId: 'd', price: 500, quantity: 1 }],
    },
  ]);
  const lineIds = parseEntriesForRewards(cart, [{ cartId: 'c' }]).map(({ lineId }) => lineId);
  expect(lineIds).toEqual(['a', 'b']);
});

it('holds against an applied offer what the engine says, or that it says nothing of it', () => {
  const answer = [
    { id: 'a', errors: [{ code: 'invalid-store-id' }] },
    { id: 'b', errors: [] },
  ];
  expect(createAppliedFeedbackMap('offer', ['a', 'b', 'c'], answer)).toEqual({
    a: [{ code: 'invalid-store-id' }],
    c: [expect.objectContaining({ code: 'offer-not-available' })],
  });
});

const TARGETS: [code: string, current: unknown, target: unknown, en: string, fr: string][] = [
  [
    'below-minimum-spend',
    750,
    1000,
    'Spend $2.5 more to use this offer.',
    'Ajoutez 2,5 $ à votre commande pour utiliser cette offre.',
  ],
  [
    'invalid-day-of-the-week',
    null,
    ['MONDAY', 'sunday'],
    'This offer is only available on: \nMonday\nSunday',
    'Cette offre est valable seulement : \nLundi\nDimanche',
  ],
  [
    'invalid-time-span',
    null,
    { startTime: '14:00:00', endTime: '17:30:00' },
    'This offer is only available from 2:00 PM to 5:30 PM.',
    'Cette offre est valable seulement de 14 h 00 à 17 h 30.',
  ],
  [
    'invalid-payment-method',
    null,
    'APPLE_PAY',
    'Pay with Apple Pay to use this offer.',
    'Payez avec Apple Pay pour utiliser cette offre.',
  ],
  [
    'within-cool-down-period',
    '2026-07-08T12:00:00Z',
    '2026-07-08T13:30:59Z',
    'You can use this offer in 90 minutes.',
    'Vous pourrez utiliser cette offre dans 90 minutes.',
  ],
  [
    'unsatisfied-cart-requirements-exclusion',
    null,
    [{ id: 'product-a' }],
    "This can't be combined with Coffee",
    'Ne peut pas être combiné avec Coffee',
  ],
  [
    'unsatisfied-cart-requirements-exclusion',
    null,
    [{ id: 'within-a-meal' }],
    "This offer can't be used right now.",
    'Cette offre ne peut pas être utilisée pour le moment.',
  ],
  [
    'below-minimum-spend',
    null,
    1000,
    "This offer can't be used right now.",
    'Cette offre ne peut pas être utilisée pour le moment.',
  ],
  [
    'out-of-day-part',
    null,
    { incentive: { __typename: 'SystemwideOffer', daypart: ['Breakfast'] } },
    'Not available at this time of day',
    'Non offert à cette heure-ci',
  ],
  [
    'a-new-rule',
    null,
    null,
    "This offer can't be used right now.",
    'Cette offre ne peut pas être utilisée pour le moment.',
  ],
];

it.each(TARGETS)(
  'says what %s means in both languages',
  (code, currentValue, targetValue, en, fr) => {
    const said = (['en-US', 'fr-CA'] as const).map((locale) =>
      getEvaluationResultMessage({
        evaluationResult: { code, currentValue, targetValue },
        incentiveType: 'OFFER',
        cartEntries: [{ _id: 'product-a', name: 'Coffee' }],
        formatters: renderHookInApp(useIncentiveFormatters, { locale }).result.current,
      }),
    );
    expect(said.map((text) => text.replace(/[\u00a0\u202f]/g, ' '))).toEqual([en, fr]);
  },
);
