import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/picture';
import { useFeatureLoyaltyBackgroundQuery } from '@/generated/sanity-graphql';
import { Box } from '@/ruv/components/box';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';

/** Stands still behind what scrolls, so that it doesn't grow with a long history. */
export function LoyaltyBackground({ children }: { children: ReactNode }) {
  const { data } = useFeatureLoyaltyBackgroundQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  const image = data?.LoyaltyUI?.imageBackground?.image;
  return (
    <Box testID="lyl-bg" flex={1} bg="white">
      {image ? (
        <View style={StyleSheet.absoluteFill}>
          <Picture image={image} width="full" height="full" importantForAccessibility="no" />
        </View>
      ) : null}
      {children}
    </Box>
  );
}
