import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOfferExpiration } from './use-offer-expiration';

test.each([
  ['2026-07-08', 'Expires 07/08/26'],
  ['2026-07-08T12:00:00.000Z', 'Expires 07/08/26'],
  ['9999-12-31T00:00:00.000Z', undefined],
  ['soon', undefined],
])('says of an offer that ends on %s: %s', (endDate, said) => {
  const flags = { 'enable-offer-expiration-display': true };
  const { result } = renderHookInApp(useOfferExpiration, { flags });
  expect(result.current(endDate)).toBe(said);
});
