import type { ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';

import { FullWidthAutoHeightImage } from '@/components/picture';
import { toImageSource } from '@/pages/menu/tiles/tile-takeover';
import { primitive } from '@/ruv/themes/zu/primitives';

import { useProductTakeover } from './use-product-takeover';

/** What a step shows between its header and its button, on a campaign's ground if there is one. */
export function ProductScroll({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) {
  const { backgroundColor, backgroundImage } = useProductTakeover();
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
