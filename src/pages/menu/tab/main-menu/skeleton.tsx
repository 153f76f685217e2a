import { View } from 'react-native';

import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';

import { TILE_PICTURE, TILE_PICTURE_GROUND, tileFrameStyle } from '../../tiles/tile';

const ROWS = ['a', 'b', 'c', 'd', 'e', 'f'];

/** The shape of the menu while it loads. */
export function MenuSkeletonLoader() {
  const isMobile = useIsMobileBreakpoint();
  if (!isMobile) return <LoadingIndicator />;
  return (
    <VStack flex={1} overflow="hidden" testID="menu-skeleton">
      {ROWS.map((row) => (
        <View key={row} style={tileFrameStyle}>
          <Skeleton {...TILE_PICTURE} startColor={TILE_PICTURE_GROUND} />
          <VStack flex={1} px="$3">
            <Skeleton width="85%" height="$4" borderRadius="full" />
          </VStack>
        </View>
      ))}
    </VStack>
  );
}
