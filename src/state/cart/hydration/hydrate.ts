import {
  Platform,
  type HydrateCartMutation,
  type HydrateCartMutationVariables,
} from '@/generated/graphql-gateway';
import { randomUUID } from '@/platform/random';
import { getGraphQLErrors, GraphQLErrorCodes } from '@/remote/graphql/errors';
import { actions, store } from '@/state/global-state';
import type { ServiceMode } from '@/state/service-mode/modes';
import { logger } from '@/utils/logger';
import { answerWithin } from '@/utils/network/settled-within';

import type { CartEntry, MinimalCartEntry } from '../cart-entry';
import { buildMinimalCartEntriesLookup } from '../minimal/lookup';
import { mapHydratedCart } from '../minimal/map-hydrated-cart';
import type { MenuSelection } from '../minimal/menu-selections';
import { claimLines, settle, type Answer, type Arrival, type Claim } from './queue';

export type HydrateCart = (options: {
  variables: HydrateCartMutationVariables;
}) => Promise<{ data?: HydrateCartMutation | null }>;

interface Request {
  cartEntries: readonly MinimalCartEntry[];
  /** The restaurant's number. */
  storeId: string;
  serviceMode: ServiceMode;
  hydrateCart: HydrateCart;
}

/** A guest who looks at an empty cart won't wait any longer. The lines are asked for again later. */
const ANSWER_LIMIT_MS = 20_000;

/** The gateway takes nothing else of a selection. */
const toInput = ({ id, quantity, menuSelections }: MenuSelection): MenuSelection => ({
  id,
  quantity,
  menuSelections: menuSelections?.map(toInput),
});

async function askGateway({ cartEntries, storeId, serviceMode, hydrateCart }: Request) {
  const cart = { menuSelections: cartEntries.map(toInput) };
  const variables = { channel: Platform.APP, input: { cart, serviceMode, storeId } };
  const { data } = await answerWithin(ANSWER_LIMIT_MS, hydrateCart({ variables }));
  const built = data?.hydrateCart?.cartEntries;
  if (!built) throw new Error('The gateway answered without a cart');
  return mapHydratedCart(built, buildMinimalCartEntriesLookup(cartEntries));
}

/** The lines as the restaurant's till understands them. The cart stays as it is. */
export async function hydrateAndReturnEntries(request: Request): Promise<CartEntry[] | undefined> {
  try {
    return await askGateway(request);
  } catch (error) {
    logger.error({
      message: 'Minimal Cart Entries Hydration Failed',
      newStoreId: request.storeId,
      cartEntries: JSON.stringify(request.cartEntries),
      error,
    });
    return undefined;
  }
}

/** With these the gateway says that it doesn't know a product, or that nobody sells it there. */
const REFUSALS: readonly unknown[] = [
  GraphQLErrorCodes.BAD_USER_INPUT,
  GraphQLErrorCodes.RESOURCE_NOT_FOUND,
];

/** A fault of the network or the gateway refuses nothing: the lines go on waiting. */
function toAnswer(error: unknown, { lines }: Claim): Answer {
  const errors = getGraphQLErrors(error);
  const isRefused =
    lines.length > 1
      ? errors.length > 0
      : errors.some(({ extensions }) => REFUSALS.includes(extensions?.code));
  return isRefused ? [] : 'failed';
}

export interface Hydration extends Omit<Request, 'cartEntries'> {
  /** Gets the built lines ready to go into the cart. */
  prepare: (entries: CartEntry[], lines: readonly MinimalCartEntry[]) => Promise<CartEntry[]>;
  /** Runs in the same go in which the lines arrive. */
  onArrived: (arrival: Arrival) => void;
  onRefused: (line: MinimalCartEntry) => void;
}

const readCart = () => store.getState().ordering.cart;

async function send(claim: Claim, hydration: Hydration): Promise<void> {
  const { prepare, onArrived, onRefused } = hydration;
  const answer = await askGateway({ ...hydration, cartEntries: claim.lines })
    .then((entries) => prepare(entries, claim.lines))
    .catch((error: unknown) => toAnswer(error, claim));
  const { cart, arrivals, refused, again } = settle(readCart(), claim, answer);
  store.dispatch(actions.ordering.setCart(cart));
  arrivals.forEach(onArrived);
  refused.forEach(onRefused);
  await Promise.all(again.map((next) => send(next, hydration)));
}

const underway = new Set<Promise<void>>();

/**
 * Has the gateway build the lines that wait, all or those with the given ids, and puts them into the
 * cart. It ends when there is an answer for each, also for those that were asked for before, and
 * tells whether all are built. The others are asked for again when the cart is next opened.
 */
export async function hydrateEntries(
  hydration: Hydration,
  cartIds?: readonly string[],
): Promise<boolean> {
  const isAskedFor = ({ cartId }: MinimalCartEntry) => !cartIds || cartIds.includes(cartId);
  const { storeId } = hydration;
  for (;;) {
    const next = claimLines(readCart(), { id: randomUUID(), storeId }, isAskedFor);
    if (!next) break;
    store.dispatch(actions.ordering.setCart(next.cart));
    const request = send(next.claim, hydration).finally(() => underway.delete(request));
    underway.add(request);
  }
  const isOut = (line: MinimalCartEntry) => isAskedFor(line) && line.cartId in readCart().sent;
  while (underway.size > 0 && readCart().minimalCartEntries.some(isOut)) {
    await Promise.race(underway);
  }
  return !readCart().minimalCartEntries.some(isAskedFor);
}
