import type { ComponentType } from 'react';

import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { LocationEmptyState } from '@/components/location-empty-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useStoreContext } from '@/state/store';

/** A page of the menu, or without a restaurant the question which one it shall be. */
export function withMenuEmptyState<Props extends object>(Page: ComponentType<Props>) {
  return function PageWithRestaurant(props: Props) {
    const formatMessage = useFormatMessage();
    const { isSelectingStore, noStoreSelected } = useStoreContext();
    if (isSelectingStore) return <LoyaltyLoader />;
    if (!noStoreSelected) return <Page {...props} />;
    return (
      <LocationEmptyState
        title={formatMessage({ id: 'emptyMenuHeading' })}
        message={formatMessage({ id: 'emptyMenuMessage' })}
      />
    );
  };
}
