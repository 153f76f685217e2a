import { router, usePathname } from 'expo-router';

import { useSelectStore } from '@/components/store/actions/use-select-store';
import { toaster } from '@/components/toaster';
import { useIsLayerOpen } from '@/ruv/components/open-layers';
import { actions, useAppDispatch } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { ServiceMode } from '@/state/service-mode/modes';
import { isWithinMenu } from '@/state/store/closest-store-rules';
import { useClosestStoreOffer } from '@/state/store/use-closest-store-offer';
import { useDistanceText } from '@/state/store/use-distance';
import type { Coordinates } from '@/utils/geolocation/device';
import { routes } from '@/utils/routing/routes';

/** The nearer restaurant on offer, and what the guest's answer does. */
export function useAuoSelectClosestStorePrompt({
  userCoordinates,
}: {
  userCoordinates: Coordinates;
}) {
  const formatMessage = useFormatMessage();
  const pathname = usePathname();
  const dispatch = useAppDispatch();
  const selectStore = useSelectStore();
  const { fetchingPosData } = useOrderContext();
  const offer = useClosestStoreOffer({ userCoordinates, isHeldBack: useIsLayerOpen() });
  const { restaurant } = offer;
  const { distanceText } = useDistanceText({
    restaurant,
    shouldUseUserCoordinatesIfAvailable: true,
  });

  const confirmRestaurant = async () => {
    if (!restaurant) return;
    const choice = await selectStore({
      newStore: restaurant,
      requestedServiceMode: ServiceMode.DRIVE_THRU,
      skipChangeStoreMessage: true,
    });
    // The guest may still keep the restaurant, or try again.
    if (choice === 'declined' || choice === 'failed') return;
    offer.close();
    if (choice === 'refused') return;
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    if (isWithinMenu(pathname)) router.navigate(routes.menu);
    toaster.positive(formatMessage({ id: 'weHaveSelectedClosestStore' }));
  };

  return {
    restaurant,
    distanceText,
    isLoading: fetchingPosData,
    isOpen: offer.isOpen,
    confirmRestaurant,
    handleCloseAutoSelectPrompt: offer.dismiss,
  };
}
