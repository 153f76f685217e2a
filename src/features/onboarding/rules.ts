import type { FeatureOnboardingQuery, OnboardingScreenFragment } from '@/generated/sanity-graphql';

export enum TriggerRule {
  ON_FIRST_APP_LOAD_NEW_USER = 'firstAppLoadNewUser',
  ON_FIRST_APP_LOAD_EXISTING_USER = 'firstAppLoadExistingUser',
}

/** The content service has flows for other apps too. */
const CHANNEL = 'android';

/** What the device remembers of the steps that the guest has been through. */
export interface OnboardingState {
  /** Older versions read it. */
  loyaltyEnrolled: boolean;
  onboardingDocs: { id: string; screens: { id: string; completed: boolean }[] }[];
}

export interface Permissions {
  /** Whether the guest has granted notifications, and whether they may still be asked. */
  push: { isKnown: boolean; isGranted: boolean; canAskAgain: boolean };
  /** Whether the guest has answered at all. */
  isLocationKnown: boolean;
}

export type OnboardingDocuments = FeatureOnboardingQuery['allFeatureOnboardings'];

/** The steps that one start of the app shows. */
export interface OnboardingPlan {
  triggerRule: TriggerRule;
  screens: OnboardingScreenFragment[];
}

export const addCompletedScreen = (
  state: OnboardingState | null | undefined,
  rule: TriggerRule,
  id: string,
): OnboardingState => {
  const { loyaltyEnrolled = false, onboardingDocs = [] } = state ?? {};
  const entry = onboardingDocs.find((one) => one.id === rule) ?? { id: rule, screens: [] };
  const others = entry.screens.filter((screen) => screen.id !== id);
  const changed = { id: rule, screens: [...others, { id, completed: true }] };
  return {
    loyaltyEnrolled,
    onboardingDocs: [...onboardingDocs.filter((one) => one.id !== rule), changed],
  };
};

const isCompleted = (state: OnboardingState | null | undefined, rule: TriggerRule, id: string) =>
  state?.onboardingDocs
    .find((one) => one.id === rule)
    ?.screens.some((screen) => screen.id === id && screen.completed) ?? false;

/** A step that asks for what the guest has answered already is done, or of no use any more. */
function judge(
  { buttonAction }: OnboardingScreenFragment,
  { push, isLocationKnown }: Permissions,
): 'shown' | 'done' | 'useless' {
  switch (buttonAction?.actionUrl?.locale) {
    case '/OS/push':
      if (push.isKnown && push.isGranted) return 'done';
      return push.isKnown && !push.canAskAgain ? 'useless' : 'shown';
    case '/OS/location':
      return isLocationKnown ? 'done' : 'shown';
    case '/OS/att':
      return 'done';
    default:
      return 'shown';
  }
}

/**
 * What this start shows, and what the device then remembers. New guests see their steps first;
 * whoever is through with them sees those for guests who know the app.
 */
export function planOnboarding(
  documents: OnboardingDocuments,
  permissions: Permissions,
  stored: OnboardingState | null | undefined,
): { plan: OnboardingPlan | undefined; state: OnboardingState | null | undefined } {
  let state = stored;
  for (const triggerRule of Object.values(TriggerRule)) {
    const document = documents.find(
      (one) => one.channel === CHANNEL && one.triggerRule === triggerRule,
    );
    if (!document) return { plan: undefined, state };
    const all = (document.screens ?? []).filter(
      (screen): screen is OnboardingScreenFragment => screen !== null && '_id' in screen,
    );
    const verdicts = new Map(all.map((screen) => [screen, judge(screen, permissions)]));
    for (const [{ _id }, verdict] of verdicts) {
      if (verdict === 'done') state = addCompletedScreen(state, triggerRule, _id);
    }
    const screens = all.filter(
      (screen) => verdicts.get(screen) === 'shown' && !isCompleted(state, triggerRule, screen._id),
    );
    if (screens.length > 0) return { plan: { triggerRule, screens }, state };
  }
  return { plan: undefined, state };
}
