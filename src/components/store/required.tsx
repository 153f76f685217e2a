import type { ComponentType } from 'react';

import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { useStoreRequired } from '@/state/store/use-store-required';

import { CardModal } from '@/components/card-modal';
import { LocationEmptyState } from '@/components/location-empty-state';

interface Options {
  /** What the guest would see with a restaurant. */
  heading: MessageId;
  isModal?: boolean;
}

/** A page that depends on the restaurant: without one it leads to the finder, and says so. */
export function withStoreRequired<Props extends object>(
  Page: ComponentType<Props>,
  { heading, isModal = false }: Options,
) {
  return function StoreRequired(props: Props) {
    const formatMessage = useFormatMessage();
    const { noStoreSelected } = useStoreRequired();
    if (!noStoreSelected) return <Page {...props} />;
    const emptyState = (
      <LocationEmptyState
        title={formatMessage({ id: heading })}
        message={formatMessage({ id: 'emptyMenuMessage' })}
      />
    );
    return isModal ? <CardModal alwaysShowHeader>{emptyState}</CardModal> : emptyState;
  };
}
