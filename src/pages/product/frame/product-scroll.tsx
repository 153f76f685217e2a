import type { ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';

import { FullWidthAutoHeightImage } from '@/components/picture';
import { toImageSource } from '@/pages/menu/tiles/tile-takeover';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useRoute } from '@/utils/routing/use-route';

/** What a step shows between its header and its button, on a campaign's ground if there is one. */
export function ProductScroll({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) {
  const { backgroundColor, backgroundImage } = useAppTakeoverPdp(useRoute().params.id ?? '');
  const campaignImage = toImageSource(backgroundImage);
  return (
    <ScrollView
      ref={ref}
      showsVerticalScrollIndicator={false}
      style={{ flex: 1, backgroundColor: backgroundColor ?? primitive.$white }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {campaignImage ? (
        <FullWidthAutoHeightImage source={campaignImage} style={{ position: 'absolute' }} />
      ) : null}
      {children}
    </ScrollView>
  );
}
