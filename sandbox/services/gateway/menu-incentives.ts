import { offers, rewards, type Offer } from '../../brand/loyalty';
import { pictureAsset } from '../../brand/pictures';
import type { Restaurant } from '../../brand/restaurants';

import { isAvailable, type Channel } from './prices';

const ONE = { def: 1, min: 1, max: 1 };

const bothModes = (of: (channel: Channel) => unknown) => ({
  pickup: of('pickup'),
  delivery: of('delivery'),
});

const present = (offer: Offer, restaurant: Restaurant) => ({
  id: offer.contentId,
  type: offer.isPersonalized ? 'CONFIG_OFFER' : 'SYSTEM_WIDE_OFFER',
  loyaltyEngineId: offer.id,
  name: offer.name,
  description: offer.description,
  image: { resource: pictureAsset(offer.picture), altText: offer.name },
  discountType: offer.discountPercent ? 'PERCENTAGE' : offer.discountCents ? 'AMOUNT' : null,
  discountValue: offer.discountPercent ?? offer.discountCents ?? null,
  // For pickup or delivery only: that is the loyalty engine's to say, with its reason.
  availability: bothModes((channel) => isAvailable(offer.product ?? '', restaurant, channel)),
  price: bothModes(() => offer.price ?? 0),
  quantity: ONE,
  // Money off leads to no product, but without an option it wouldn't stand on the menu.
  options: [{ entryId: offer.product ?? offer.contentId, isMainItem: true, type: 'ENTRY' }],
});

/** Offers and rewards as a restaurant's unified menu lists them. */
export const incentivesOf = (restaurant: Restaurant) => ({
  systemWideOffers: offers
    .filter((one) => !one.isPersonalized)
    .map((one) => present(one, restaurant)),
  configOffers: offers.filter((one) => one.isPersonalized).map((one) => present(one, restaurant)),
  rewards: rewards.map((reward) => ({
    id: reward.contentId,
    type: 'REWARD',
    loyaltyEngineId: reward.id,
    loyaltyPoints: reward.points,
    name: reward.name,
    availability: bothModes((channel) => isAvailable(reward.product, restaurant, channel)),
    price: bothModes(() => 0),
    quantity: ONE,
    options: [{ entryId: reward.product, isMainItem: true, type: 'ENTRY' }],
  })),
});
