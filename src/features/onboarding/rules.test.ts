import {
  addCompletedScreen,
  planOnboarding,
  TriggerRule,
  type OnboardingDocuments,
  type OnboardingState,
} from './rules';

const document = (triggerRule: string, links: string[], channel = 'android') => ({
  _id: triggerRule,
  channel,
  triggerRule,
  screens: [
    ...links.map((locale) => ({ _id: locale, buttonAction: { actionUrl: { locale } } })),
    { __typename: 'TitleAndBody' },
    null,
  ],
});
const LINKS = ['/OS/continue', '/OS/push', '/OS/location', '/OS/att'];
const documents = [
  document('firstAppLoadNewUser', ['/menu'], 'ios'),
  document('firstAppLoadNewUser', LINKS),
  document('firstAppLoadExistingUser', ['/rewards']),
] as OnboardingDocuments;

const NEW = TriggerRule.ON_FIRST_APP_LOAD_NEW_USER;
const complete = (ids: string[]) =>
  ids.reduce<OnboardingState | null>((state, id) => addCompletedScreen(state, NEW, id), null);

const unknown = { isKnown: false, isGranted: false, canAskAgain: true };
const granted = { isKnown: true, isGranted: true, canAskAgain: false };
const refused = { isKnown: true, isGranted: false, canAskAgain: false };

test.each([
  ['a new phone', unknown, false, [], ['/OS/continue', '/OS/push', '/OS/location']],
  ['answers given elsewhere', granted, true, [], ['/OS/continue']],
  ['notifications refused for good', refused, false, [], ['/OS/continue', '/OS/location']],
  ['a restart after the first step', unknown, true, ['/OS/continue'], ['/OS/push']],
  ['a guest who is through', granted, true, ['/OS/continue'], ['/rewards']],
])('%s', (_name, push, isLocationKnown, completed, expected) => {
  const { plan, state } = planOnboarding(documents, { push, isLocationKnown }, complete(completed));
  expect(plan?.screens.map(({ _id }) => _id)).toEqual(expected);
  expect(state?.onboardingDocs[0]?.screens).toContainEqual({ id: '/OS/att', completed: true });
});
