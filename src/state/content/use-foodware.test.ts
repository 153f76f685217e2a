import { renderHook } from '@testing-library/react-native';

import { useFoodware } from './use-foodware';

jest.mock('@/generated/sanity-graphql', () => ({
  useFeatureFoodwareQuery: () => ({
    data: { FeatureFoodware: { items: [{ _id: 'napkins' }, null] } },
    loading: false,
  }),
}));

test.each([
  ['an extra of the menu', { _id: 'napkins', isExtra: true }, true],
  ['a line from the gateway', { sanityId: 'napkins', isExtra: true }, true],
  [
    'a line of the menu, whatever else it refers to',
    { _id: 'fries', sanityId: 'napkins', isExtra: true },
    false,
  ],
  ['what is no extra', { _id: 'napkins', isExtra: false }, false],
  ['a line without an id', { isExtra: true }, false],
  ['nothing', undefined, false],
])('foodware: %s', (_name, entry, expected) => {
  const { isFoodware } = renderHook(useFoodware).result.current;
  expect(isFoodware(entry)).toBe(expected);
});
