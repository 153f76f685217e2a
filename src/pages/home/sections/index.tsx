import { useState } from 'react';
import { useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';

import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { isWeb } from '@/utils/environment';
import { usePatience } from '@/utils/hooks/use-patience';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { useFocusEffect } from '@/utils/routing/use-focus-effect';

import { FOOTER } from '../page-data/page-parts';
import { chooseHero, hasHeroForDayPart } from './choose-hero';
import { Features } from './features';
import type { HomePart } from './section';
import { HomePageSkeleton } from './skeleton';

/** Headers and tabs, about, until the list has been measured. */
const FRAME_HEIGHT = 144;
/** For which a page waits to know what is served now. The splash lies over most of it. */
const LONGEST_WAIT_FOR_DAY_PARTS = 2000;
const NONE: [] = [];

/** The height that the page had last, for when it opens again. */
let lastHeight = 0;

function usePageHeight() {
  const { height: windowHeight } = useWindowDimensions();
  const [height, setHeight] = useState(lastHeight || windowHeight - FRAME_HEIGHT);
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    lastHeight = nativeEvent.layout.height;
    setHeight(lastHeight);
  };
  return { height, handleLayout };
}

/** The parts of the day that are served now, which choose the page's first picture. */
function useHeroDayParts(isNeeded: boolean) {
  const { dayParts, activeDayParts } = useMenuDayPartsContext();
  const isComing = isNeeded && dayParts.length === 0;
  const { isWaiting, isLate } = usePatience(isComing, LONGEST_WAIT_FOR_DAY_PARTS);
  return { isPending: isWaiting, activeDayParts: isLate ? NONE : activeDayParts };
}

interface Props {
  isLoading: boolean;
  featureHomePage: { components: readonly HomePart[] };
  /** Asks again for what didn't come. */
  onRetry: () => void;
}

/** What the guest sees of the home page. */
export function HomePageView({ isLoading, featureHomePage, onRetry }: Props) {
  const { height, handleLayout } = usePageHeight();
  const parts = isWeb ? [...featureHomePage.components, FOOTER] : featureHomePage.components;
  const { isPending: areDayPartsPending, activeDayParts } = useHeroDayParts(
    hasHeroForDayPart(parts),
  );
  useFocusEffect(() => emitEvent(EventName.SCREEN_RENDER, { screenId: 'home' }));
  return (
    <View style={{ flex: 1 }} onLayout={handleLayout}>
      {isLoading || areDayPartsPending ? (
        <HomePageSkeleton />
      ) : (
        <Features
          components={chooseHero(parts, activeDayParts)}
          height={height}
          onRetry={onRetry}
        />
      )}
    </View>
  );
}
