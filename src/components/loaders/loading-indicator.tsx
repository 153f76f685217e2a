import { Center } from '@/ruv/components/box';

import { LoadingAnimation } from './loading-animation';

/** A spinner in the middle of its place. */
export const LoadingIndicator = ({ ariaLabel }: { ariaLabel?: string }) => (
  <Center testID="store-locator-loading" width="full" height="full" flex={1}>
    <LoadingAnimation aria-label={ariaLabel} />
  </Center>
);
