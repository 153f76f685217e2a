import { LayoutContainer } from '@/components/layout-container';
import { QuestSection } from '@/components/loyalty/quests/quest-section';
import { MarketingTileGroup } from '@/components/marketing/tile-group';
import type {
  AlertFrangmentFragment,
  AppDownloadFragment,
  MarketingCardGroupFragment,
  MarketingTileGroupFragment,
  RewardsSectionFragment,
  SimpleHomePageFragment,
} from '@/generated/sanity-graphql';
import { Box } from '@/ruv/components/box';

import { Alert } from '../alert';
import { SimpleHomePage } from '../hero';
import { HeroFallback } from '../hero/fallback';
import {
  FeatureHomePageComponentTypes as Kind,
  FOOTER,
  HERO_FALLBACK,
} from '../page-data/page-parts';
import { RewardsSection } from '../rewards';
import { AppDownloadSection } from '../web/app-download';
import { Footer } from '../web/footer';

/** A part of the page as the content service gives it. */
export interface HomePart {
  _id: string;
  __typename?: string;
}

interface SectionProps {
  first?: boolean;
  last?: boolean;
  shouldRenderDefaultBackground?: boolean;
}

/** Frames a group of tiles or cards. */
export const Section = Box.withConfig<SectionProps>(
  ({ first = false, last = false, shouldRenderDefaultBackground = false }) => ({
    px: '$0',
    pt: first ? { base: '$4', md: '$7' } : '$4',
    pb: last ? '$7' : '$4',
    bg: shouldRenderDefaultBackground ? 'token.background-default' : 'transparent',
  }),
);

interface Props {
  part: HomePart;
  place: number;
  count: number;
  /** Of the list, in px. */
  height: number;
  onRetry: () => void;
}

/** One part of the home page, drawn by its kind. */
export function HomeSection({ part, place, count, height, onRetry }: Props) {
  const frame = { first: place === 0, last: place + 1 === count };
  switch (part.__typename) {
    case Kind.SimpleHomePage:
      return <SimpleHomePage item={part as SimpleHomePageFragment} height={height} />;
    case HERO_FALLBACK.__typename:
      return <HeroFallback height={height} onRetry={onRetry} />;
    case Kind.Alert: {
      const { heading, body, learnMoreText, learnMoreUrl } = part as AlertFrangmentFragment;
      return (
        <Alert
          headline={heading?.locale ?? ''}
          body={body?.locale ?? ''}
          learnMore={learnMoreText?.locale ?? ''}
          learnMoreUrl={learnMoreUrl?.locale ?? ''}
        />
      );
    }
    case Kind.MarketingCardGroup:
      return (
        <LayoutContainer mt="$4">
          <Section {...frame} shouldRenderDefaultBackground>
            <MarketingTileGroup item={part as MarketingCardGroupFragment} />
          </Section>
        </LayoutContainer>
      );
    case Kind.MarketingTileGroup:
      return (
        <LayoutContainer>
          <Section {...frame}>
            <MarketingTileGroup item={part as MarketingTileGroupFragment} />
          </Section>
        </LayoutContainer>
      );
    case Kind.RewardsSection:
      return (
        <LayoutContainer isFullContainer>
          <RewardsSection item={part as RewardsSectionFragment} />
        </LayoutContainer>
      );
    case Kind.QuestsSection:
      return (
        <LayoutContainer>
          <QuestSection />
        </LayoutContainer>
      );
    case Kind.AppDownload:
      return <AppDownloadSection item={(part as AppDownloadFragment).details} />;
    case FOOTER.__typename:
      return <Footer />;
    default:
      return null;
  }
}
