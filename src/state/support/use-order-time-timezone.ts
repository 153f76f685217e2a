import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { useGetRestaurantsQuery } from '@/generated/sanity-graphql';

const NO_ORDER_TIME = 'No order time';
const UTC = 'UTC';

const formatTime = (date: Date, timeZone: string) =>
  new Intl.DateTimeFormat('en-US', { timeStyle: 'medium', timeZone })
    .format(date)
    // Some devices put a narrow space there.
    .replaceAll(/\s/g, ' ');

/** A moment as the restaurant's clock showed it, for those who ask there. */
export function getOrderTime(createdAt: string, timeZone: string): string {
  const date = new Date(createdAt);
  try {
    return `${formatTime(date, timeZone)} ${timeZone}`;
  } catch {
    return `${formatTime(date, UTC)} ${UTC}`;
  }
}

type Order = Pick<UserOrderFragment, 'createdAt' | 'cart'>;

/** When an order was placed, in the time of its restaurant. */
export function useOrderTimeTimezone(order: Order | undefined) {
  const storeId = order?.cart.storeId;
  const { data } = useGetRestaurantsQuery({
    variables: { filter: { number: String(storeId) }, limit: 1 },
    skip: !storeId,
  });
  const timeZone = data?.allRestaurants[0]?.timezone || UTC;
  return {
    orderTimeTimezone: order?.createdAt ? getOrderTime(order.createdAt, timeZone) : NO_ORDER_TIME,
  };
}
