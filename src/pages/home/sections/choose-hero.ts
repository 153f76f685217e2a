import { FeatureHomePageComponentTypes, HERO_FALLBACK } from '../page-data/page-parts';

interface Part {
  __typename?: string;
  daypart?: string | null;
}

const ALL = 'All';

const isHero = ({ __typename }: Part): boolean =>
  __typename === FeatureHomePageComponentTypes.SimpleHomePage ||
  __typename === HERO_FALLBACK.__typename;

/** Whether the time of the day decides with which hero the page opens. */
export const hasHeroForDayPart = (parts: readonly Part[]): boolean =>
  parts.some((part) => isHero(part) && part.daypart && part.daypart !== ALL);

/** One hero first, that of what is served now, else the one for all day; then all the rest. */
export function chooseHero<Shown extends Part>(
  parts: readonly Shown[],
  activeDayParts: readonly { key: string }[],
): Shown[] {
  const heroes = parts.filter(isHero);
  const hero =
    heroes.find(({ daypart }) => daypart && activeDayParts.some(({ key }) => key === daypart)) ??
    heroes.find(({ daypart }) => daypart === ALL);
  return [...(hero ? [hero] : []), ...parts.filter((part) => !isHero(part))];
}
