import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useMethodTexts } from './use-method-texts';

it('tells of a card what is known', () => {
  const { result } = renderHookInApp(useMethodTexts, { money: {} });
  const credit = { cardType: 'VISA', alias: '0004', expiryMonth: '12', expiryYear: '40' };
  expect(result.current({ accountIdentifier: 'visa', credit })).toEqual({
    name: 'VISA',
    details: ['ends in 0004', 'Exp. 12/40'],
  });
  expect(result.current({ accountIdentifier: 'bare', credit: { expiryMonth: null } })).toEqual({
    name: 'CARD',
    details: [],
  });
});
