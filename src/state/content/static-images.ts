import { useEffect } from 'react';

import {
  useFeatureStaticImagesLazyQuery,
  useFeatureStaticImagesQuery,
} from '@/generated/sanity-graphql';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Loaders and celebrations that the content service keeps, so that campaigns can change them. */
export enum StaticImages {
  StoreLocatorLoader = 'store-locator-loader',
  PullDownToReload = 'pull-down-to-reload',
  PullDownReloading = 'pull-down-reloading',
  PaymentSuccessLoader = 'payment-success-loader',
  PaymentProcessingLoader = 'payment-processing-loader',
  LoyaltyOptInAnimation = 'loyalty-opt-in-animation',
  FavoriteLoader = 'favorite-loader',
  DotLoader = 'dot-loader',
  ConfettiFries = 'confetti-fries',
  FullScreenCartLoader = 'full-screen-cart-loader',
  ViziraBounceLoader = 'vizira-bounce-loader',
  LocationPermissions = 'location-permissions',
  MarquellLocation = 'marquell-location',
  ConfettiRewardsButton = 'confetti-rewards-button',
}

const VARIABLES = { id: 'feature-static-images-singleton' };
const PRELOAD_AFTER_MS = 1000;

/** The content service's entry of that name, once it is known. */
export function useStaticImage(name: StaticImages) {
  const { data } = useFeatureStaticImagesQuery({ variables: VARIABLES });
  return data?.FeatureStaticImages?.staticImagesList?.find((entry) => entry?.uniqueId === name);
}

/** The address of a named animation. */
export const useStaticLottieUri = (name: StaticImages): string | undefined =>
  useStaticImage(name)?.lottie?.asset?.url ?? undefined;

/** Fetches the list soon after the start, so that a loader is there when something has to load. */
export function usePreloadStaticImagePaths(): void {
  const [fetchImages] = useFeatureStaticImagesLazyQuery({ variables: VARIABLES });
  const preload = useStableCallback(() => void fetchImages());
  useEffect(() => {
    setTimeout(preload, PRELOAD_AFTER_MS);
  }, [preload]);
}
