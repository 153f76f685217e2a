import { router } from 'expo-router';

import { routes } from '@/utils/routing/routes';

/** The offers are a tab: replacing a page by them would stack a second row of tabs. */
export const showOffers = () => router.dismissTo(routes.loyaltyOfferList);

/** There they celebrate the new membership. */
export const celebrateOffers = () => router.dismissTo(`${routes.loyaltyOfferList}?success=true`);
