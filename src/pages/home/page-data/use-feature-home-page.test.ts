import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useFeatureHomePage } from './use-feature-home-page';

const mockAnswer = jest.fn();
jest.mock('@/generated/sanity-graphql', () => ({
  useFeatureAppHomePageQuery: ({ skip }: { skip: boolean }) =>
    skip ? { loading: false } : mockAnswer(),
}));
jest.mock('@/state/errors', () => ({ useErrorContext: () => ({ setSanityDataRef: () => {} }) }));
jest.mock('./use-feature-home-page-components', () => ({
  useRefetchFailedOnFocus: () => {},
  useFeatureHomePageComponents: () => ({
    featureHomePageComponents: [],
    featureHomePageComponentsLoading: false,
  }),
}));

const page = { authenticated: { components: [] }, unauthenticated: { components: [] } };
it.each([
  ['a failure', { error: new Error('Away') }, ['hero-fallback']],
  ['an answer without a page', { data: { FeatureHomePage: null } }, ['hero-fallback']],
  ['a page', { data: { FeatureHomePage: page } }, []],
])('a guest can order after %s', (_name, answer, ids) => {
  mockAnswer.mockReturnValue({ loading: false, ...answer });
  const { result } = renderHookInApp(useFeatureHomePage, {
    auth: { isAuthenticated: false, isSessionLoading: false },
  });
  expect(result.current.featureHomePage.components.map(({ _id }) => _id)).toEqual(ids);
});

it.each([
  ['for the session of a guest who may be signed in', true, false],
  ['for the record of a guest who is', false, true],
])('the page waits %s: %s', (_name, isWaiting, isAuthenticated) => {
  mockAnswer.mockReturnValue({ loading: false, data: { FeatureHomePage: page } });
  const { result } = renderHookInApp(useFeatureHomePage, {
    auth: { isAuthenticated, isSessionLoading: true },
  });
  expect(result.current.featureHomePageLoading).toBe(isWaiting);
});
