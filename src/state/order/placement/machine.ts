import type { MessageId } from '@/state/intl/format-message';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';

import type { CommitOrderPayload } from './commit-payload';

/**
 * Placing an order: one press, one order, one payment, and the truth on the screen.
 *
 * `next` takes the state and what happened, and gives the new state and what is to be done. It
 * knows no screen, no network and no clock, so that a test can play every road through it.
 *
 * Three rules carry it:
 * - The order's id is pinned from the press to the end; whatever is priced meanwhile isn't followed.
 * - Only the order itself says what became of it. The answer to the commit is a hint: it may be lost.
 * - One thing is asked at a time, and whoever carries out a command answers it exactly once. Only a
 *   commit that takes long says so first: the order is looked at before its answer is there.
 */

/** An order as the button shows it. */
export interface PricedOrder {
  id: string;
  /** What the guest pays, with the tip. */
  cents: number;
  /** An earlier payment has failed, and this is the order's `updatedAt` since. */
  failedAt?: string;
  /** The gateway has said yes, or the order was seen to move. At lunchtime that takes a while. */
  hasBegun?: boolean;
  /** Lunch keeps the ids of its lines when it is priced anew, and tomorrow's has others. */
  lineIds?: readonly string[];
  /** The guest was told that it wasn't placed, only because it showed no sign. */
  isSilent?: boolean;
  /** To pay this order. The gift card keeps that money, whatever becomes of the order. */
  isGiftCardLoaded?: boolean;
}

/** Why the gateway didn't take the order. */
export interface Refusal {
  /** The first error's `extensions.code`, or empty. */
  code: string;
  error: unknown;
}

/** What the guest has still to be told, in words or by the page that opens. */
export type Outcome =
  | { what: 'placed'; order: string }
  /** By the gateway, with its reason, or by whoever was asked for the money. */
  | { what: 'refused'; refusal?: Refusal; isGiftCardLoaded?: boolean }
  | { what: 'not placed'; isGiftCardLoaded?: boolean }
  | { what: 'no price' | 'other price' | 'unsure' }
  /** The way of paying gave nothing to pay with; the message says it better than the usual one. */
  | { what: 'no payment'; messageId?: MessageId };

type RequestState = 'open' | 'just ended';

interface Press {
  order: PricedOrder;
  needsNewPrice?: boolean;
}

export type State =
  /** Nothing is being placed. An order that has `ended`, well or badly, isn't paid as it is. */
  | {
      at: 'rest';
      ended?: string;
      outcome?: Outcome;
      /** It `isSilent`: the next press looks again. */
      silent?: PricedOrder;
    }
  | { at: 'pricing'; order: PricedOrder }
  | { at: 'preparing'; order: PricedOrder }
  | { at: 'committing'; order: PricedOrder; payment: CommitOrderPayload }
  | {
      at: 'following';
      order: PricedOrder;
      waited: number;
      /** For how long no request of the app's has been under way that could still place it. */
      settled: number;
      /** The commit's request. As long as it is open, the gateway may still carry it out. */
      request?: RequestState;
      /** What the guest wants to order, unless this one is placed after all. */
      press?: Press;
      payment?: CommitOrderPayload;
      refusal?: Refusal;
    }
  /** The guest has ordered a moment ago: is this one meant too? */
  | { at: 'asking'; order: PricedOrder; payment: CommitOrderPayload }
  /** Nobody could say in time. The button looks again, and so do a start and the network's return. */
  | { at: 'unsure'; order: PricedOrder; outcome?: Outcome; request?: RequestState };

export type Event =
  | ({ type: 'pressed' } & Press)
  | { type: 'priced'; order?: PricedOrder }
  /** While the payment is being prepared. */
  | { type: 'gift card loaded' }
  | { type: 'prepared'; payment: CommitOrderPayload }
  /** The guest has closed the wallet. */
  | { type: 'left' }
  | { type: 'not prepared'; messageId?: MessageId }
  /** The restaurant couldn't be asked whether it takes orders, or the press is over. */
  | { type: 'not reached' }
  | { type: 'committed'; answer: Answer | 'open' }
  | { type: 'looked'; progress?: Progress; took: number }
  | { type: 'answered'; isMeant: boolean }
  | { type: 'woken' }
  /** The guest has been told. */
  | { type: 'heard' }
  /** The guest wants to order anew, not knowing. */
  | { type: 'let go' };

export type Answer = 'taken' | 'lost' | 'unsent' | Refusal;

export type Command =
  | { do: 'price' }
  | { do: 'prepare'; order: PricedOrder }
  | { do: 'commit'; order: PricedOrder; payment: CommitOrderPayload; isMeant: boolean }
  | { do: 'look'; order: PricedOrder; after: number }
  | { do: 'empty cart' };

export type Step = [state: State, command?: Command];

/** How far an order is, whenever it is looked at. */
export type Progress = 'priced' | 'under way' | 'placed' | 'failed';

const COOLING_PERIOD = 'COMMIT_ORDER_COOLING_PERIOD';
/** A commit whose request has ended without an answer, and that has not begun by then, never will. */
const SETTLED_MS = 15_000;
/** Longer than that nobody looks at a button that turns. */
const PATIENCE_MS = 60_000;

/** Often at first, since most orders are through in a second or two. */
const pause = (waited: number) => Math.min(Math.max(waited / 4, 250), 1500);

const stop = (outcome: Outcome, ended?: PricedOrder): Step => [
  { at: 'rest', ended: ended?.id, outcome },
];

const prepare = (order: PricedOrder): Step => [
  { at: 'preparing', order },
  { do: 'prepare', order },
];

const begin = ({ order, needsNewPrice }: Press, ended?: string): Step =>
  needsNewPrice || order.id === ended
    ? [{ at: 'pricing', order }, { do: 'price' }]
    : prepare(order);

const commit = (order: PricedOrder, payment: CommitOrderPayload, isMeant: boolean): Step => [
  { at: 'committing', order, payment },
  { do: 'commit', order, payment, isMeant },
];

type Following = Extract<State, { at: 'following' }>;

const follow = (order: PricedOrder, known: Partial<Following> = {}): Step => [
  { at: 'following', order, waited: 0, settled: 0, ...known },
  { do: 'look', order, after: 0 },
];

/** The first step after a start that finds an order on the device. */
export const resume = (order: PricedOrder): Step =>
  order.isSilent ? [{ at: 'rest', ended: order.id, silent: order }] : follow(order);

const isSameMeal = ({ lineIds }: PricedOrder, earlier: PricedOrder): boolean =>
  !lineIds || !earlier.lineIds || lineIds.some((id) => earlier.lineIds!.includes(id));

/** What the answer to a commit tells of the order. */
function learn(order: PricedOrder, answer: Answer | 'open'): Partial<Following> {
  if (answer === 'open') return { request: 'open' };
  if (answer === 'taken') return { order: { ...order, hasBegun: true } };
  return typeof answer === 'string' ? {} : { refusal: answer };
}

function judge(state: Following, progress: Progress | undefined, took: number): Step {
  const { payment, refusal } = state;
  const { isGiftCardLoaded } = state.order;
  const hasBegun = state.order.hasBegun || progress === 'under way';
  const order = { ...state.order, hasBegun };
  const waited = state.waited + took;
  const settled = state.request ? 0 : state.settled + took;
  const request = state.request === 'open' ? 'open' : undefined;

  if (progress === 'placed') {
    const outcome = { what: 'placed', order: order.id } as const;
    return [{ at: 'rest', ended: order.id, outcome }, { do: 'empty cart' }];
  }
  // Once this one has begun, it is what the guest waits for.
  const press = hasBegun ? undefined : state.press;
  const isOver = waited >= (press ? PRESS_LIMIT_MS : PATIENCE_MS);
  if (press && !isOver && progress) return begin(press, order.id);
  if (progress === 'failed') return stop({ what: 'refused', isGiftCardLoaded }, order);
  // A look from before the request's end says nothing of what it did.
  if (progress === 'priced' && !state.request) {
    if (refusal?.code === COOLING_PERIOD && payment) return [{ at: 'asking', order, payment }];
    if (refusal) return stop({ what: 'refused', refusal, isGiftCardLoaded });
    if (settled >= SETTLED_MS && !hasBegun) {
      const outcome = { what: 'not placed', isGiftCardLoaded } as const;
      return [{ at: 'rest', ended: order.id, outcome, silent: { ...order, isSilent: true } }];
    }
  }
  if (isOver) {
    return [{ at: 'unsure', order, outcome: { what: 'unsure' }, request }];
  }
  return [
    { ...state, order, waited, settled, request },
    { do: 'look', order, after: pause(waited) },
  ];
}

export function next(state: State, event: Event): Step {
  switch (state.at) {
    case 'rest': {
      if (event.type === 'heard') return [{ ...state, outcome: undefined }];
      if (event.type !== 'pressed') break;
      const { order, needsNewPrice } = event;
      const press = { order, needsNewPrice };
      if (state.silent && isSameMeal(order, state.silent)) return follow(state.silent, { press });
      return begin(press, state.ended);
    }
    case 'pricing':
      if (event.type !== 'priced') break;
      if (!event.order) return stop({ what: 'no price' }, state.order);
      // Nobody pays what the button didn't say.
      if (event.order.cents !== state.order.cents) return stop({ what: 'other price' });
      return prepare(event.order);

    case 'preparing': {
      const { isGiftCardLoaded } = state.order;
      if (event.type === 'gift card loaded') {
        return [{ ...state, order: { ...state.order, isGiftCardLoaded: true } }];
      }
      if (event.type === 'left') return [{ at: 'rest' }];
      if (event.type === 'not prepared') {
        return stop({ what: 'no payment', messageId: event.messageId });
      }
      if (event.type === 'not reached') return stop({ what: 'not placed', isGiftCardLoaded });
      if (event.type !== 'prepared') break;
      return commit(state.order, event.payment, false);
    }

    case 'committing': {
      if (event.type !== 'committed') break;
      const { order, payment } = state;
      const { answer } = event;
      if (answer === 'unsent') {
        return stop({ what: 'not placed', isGiftCardLoaded: order.isGiftCardLoaded });
      }
      return follow(order, { payment, ...learn(order, answer) });
    }
    case 'following':
      if (event.type === 'committed') {
        return [{ ...state, ...learn(state.order, event.answer), request: 'just ended' }];
      }
      if (event.type !== 'looked') break;
      return judge(state, event.progress, event.took);

    case 'asking':
      if (event.type !== 'answered') break;
      return event.isMeant ? commit(state.order, state.payment, true) : [{ at: 'rest' }];

    case 'unsure':
      if (event.type === 'committed') return follow(state.order, learn(state.order, event.answer));
      if (event.type === 'pressed' || event.type === 'woken') {
        return follow(state.order, { request: state.request });
      }
      if (event.type === 'let go') return [{ at: 'rest', ended: state.order.id }];
      if (event.type === 'heard') return [{ ...state, outcome: undefined }];
  }
  // A second tap, most of the time.
  return [state];
}

/** The order whose fate is open. It is kept on the device before the commit leaves. */
export function openOrder(state: State): PricedOrder | undefined {
  if (state.at === 'rest') return state.silent;
  const isOpen = state.at === 'committing' || state.at === 'following' || state.at === 'unsure';
  return isOpen ? state.order : undefined;
}

/** Whether the cart may be changed and priced. */
export const isFree = (state: State): boolean => state.at === 'rest';

/** Whether the guest has to wait: the button turns. */
export const isBusy = (state: State): boolean => !isFree(state) && state.at !== 'unsure';
