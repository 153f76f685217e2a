/** What the home page may consist of, by the names of the content's types. */
export enum FeatureHomePageComponentTypes {
  AppDownload = 'AppDownload',
  Alert = 'Alert',
  LockedOffers = 'LockedOffers',
  MarketingTileGroup = 'MarketingTileGroup',
  MarketingCardGroup = 'MarketingCardGroup',
  RecentItems = 'RecentItems',
  RewardsSection = 'RewardsSection',
  QuestsSection = 'QuestsSection',
  SimpleHomePage = 'SimpleHomePage',
}

/** A part as the home document names it. */
export interface PartReference {
  _id?: string;
  __typename?: string;
}

/** Parts of one kind: all that have arrived, and whether more are on their way. */
export interface LoadedParts<Part extends { _id: string } = { _id: string }> {
  parts: readonly (Part | null)[] | null | undefined;
  isPending: boolean;
}

/** Ends the page of the brand's web site. */
export const FOOTER = { _id: 'Footer', __typename: 'Footer' };

/** Takes the place of a hero that didn't come: the guest can order all the same. */
export const HERO_FALLBACK = {
  _id: 'hero-fallback',
  __typename: 'HeroFallback',
  daypart: 'All',
};

export const getIds = (
  references: readonly (PartReference | null)[],
  kind: FeatureHomePageComponentTypes,
): string[] => [
  ...new Set(
    references.flatMap((part) => (part?.__typename === kind && part._id ? [part._id] : [])),
  ),
];

/** These say all by being there. */
const WITHOUT_CONTENT: readonly string[] = [
  FeatureHomePageComponentTypes.LockedOffers,
  FeatureHomePageComponentTypes.RecentItems,
  FeatureHomePageComponentTypes.QuestsSection,
];

/**
 * The page's parts in the order of its document. What stands below a part that is still on its way
 * waits for it, or it would be pushed down while the guest reads it; a part that failed is left out.
 */
export function placeParts<Part extends { _id: string }>(
  references: readonly (PartReference | null)[],
  loaded: Partial<Record<string, LoadedParts<Part>>>,
): { placed: (Part | Required<PartReference>)[]; isPending: boolean } {
  const placed: (Part | Required<PartReference>)[] = [];
  for (const reference of references) {
    const { _id, __typename = '' } = reference ?? {};
    if (!_id) continue;
    if (WITHOUT_CONTENT.includes(__typename)) placed.push({ _id, __typename });
    const kind = loaded[__typename];
    const part = kind?.parts?.find((candidate) => candidate?._id === _id);
    if (part) placed.push(part);
    else if (kind?.isPending) return { placed, isPending: true };
  }
  return { placed, isPending: false };
}
