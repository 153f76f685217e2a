/*
 * Tests the landing page's rules by calling them directly with plain objects: which parameter
 * holds the code, which address the guest is sent to, and when linking is refused.
 */
import { findObstacle, getPartnerAddress, readAuthorizationCode, type Eligibility } from './rules';

// Taking away one name after the other shows the order of precedence. A repeated parameter arrives
// as an array and still reports hasCode, so that a spoiled return can be told from an ordinary
// visit.
test('the partner names its code in three ways, and one that comes twice is none', () => {
  expect(readAuthorizationCode({ AuthZCode: 'c', code: 'b', authz: 'a' }).code).toBe('a');
  expect(readAuthorizationCode({ AuthZCode: 'c', code: 'b' }).code).toBe('b');
  expect(readAuthorizationCode({ AuthZCode: 'c' }).code).toBe('c');
  expect(readAuthorizationCode({ authz: ['a', 'b'] })).toEqual({ hasCode: true, code: undefined });
  expect(readAuthorizationCode({ type: 'offers' }).hasCode).toBe(false);
});

// The code is appended as it is, so the promotion address must already end in its parameter.
test('a guest’s promotion code counts only where the partner has a page for it', () => {
  const plus = { marquellPlusUrl: 'https://p.example/plus' };
  const both = { ...plus, marquellPromotionUrl: 'https://p.example/trial?code=' };
  expect(getPartnerAddress(both, 'M-1')).toBe('https://p.example/trial?code=M-1');
  expect(getPartnerAddress(both)).toBe('https://p.example/plus');
  expect(getPartnerAddress(plus, 'M-1')).toBe('https://p.example/plus');
  expect(getPartnerAddress(undefined)).toMatch(/^https:.*\/plus\/program\?benefitName=/);
});

// No answer at all counts as a refusal.
test('accounts can be linked only when the gateway says so', () => {
  const answer = { eligible: false, notEligibleReason: null } as Eligibility;
  expect(findObstacle({ ...answer, eligible: true })).toBeUndefined();
  expect(findObstacle({ ...answer, notEligibleReason: 'WRONG_TIER' })).toBe('WRONG_TIER');
  expect(findObstacle(answer)).toBe('DEFAULT');
  expect(findObstacle(undefined)).toBe('DEFAULT');
});
