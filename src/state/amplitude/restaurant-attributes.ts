/** A restaurant, as far as events tell where it is. */
export interface LocatedRestaurant {
  _id?: string | null;
  physicalAddress?: {
    address1?: string | null;
    city?: string | null;
    stateProvince?: string | null;
    postalCode?: string | null;
    country?: string | null;
  } | null;
}

/** How every event names its restaurant. */
export function restaurantAttributes(restaurant: LocatedRestaurant | null | undefined) {
  const address = restaurant?.physicalAddress;
  return {
    restaurantId: restaurant?._id ?? '',
    restaurantAddress: address?.address1 ?? '',
    restaurantZip: address?.postalCode ?? '',
    restaurantCity: address?.city ?? '',
    restaurantState: address?.stateProvince ?? '',
    restaurantCountry: address?.country ?? '',
  };
}
