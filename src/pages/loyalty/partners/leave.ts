import { router } from 'expo-router';

import { routes } from '@/utils/routing/routes';

/** Closes the partner's pages: the offers are a tab beneath them. */
export const showOffers = () => router.dismissTo(routes.loyaltyOfferList);

/** There they celebrate the new membership. */
export const celebrateOffers = () => router.dismissTo(`${routes.loyaltyOfferList}?success=true`);
