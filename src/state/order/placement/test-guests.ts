import type { CommitOrderPayload } from './commit-payload';
import { createPlacement } from './create-placement';
import {
  isBusy,
  isFree,
  type Command,
  type Event,
  type Outcome,
  type PricedOrder,
} from './machine';
import { progressSince } from './progress';

/**
 * For tests: plays hungry guests on bad lines, each from a seed, and tells what went wrong. They tap
 * twice, change cards, leave and return, and their phones end the app; answers come late, twice or
 * never.
 */

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** A request arrives as long as it is open, and so long after the phone has given it up. */
const LATEST_ARRIVAL = 12 * SECOND;
/** After that the app gives up a request that nobody answers. */
const TIME_LIMIT = 10 * SECOND;
const COMMIT_LIMIT = 45 * SECOND;
const REFUSED_CARD = 'REFUSED';

type Refusal = 'COMMIT_ORDER_COOLING_PERIOD' | 'PAYMENTS_ERROR' | 'BAD_USER_INPUT';

/** What the payment of this play consists of: the card, when it left the phone, and for what sum. */
interface Paid {
  card: string;
  sentAt: number;
  shown: number;
}

interface Order extends PricedOrder {
  /** What the guest meant: lunch is one meal, however often it was priced. */
  meal: number;
  steps: [status: string, at: number][];
  placedAt: number;
  paid?: Paid;
}

function createRandom(seed: number) {
  let state = seed;
  const random = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    chance: (share: number) => random() < share,
    between: (low: number, high: number) => low + random() * (high - low),
    pick: <T>(choices: readonly T[]) => choices[Math.floor(random() * choices.length)]!,
  };
}

function createClock() {
  const queue: { at: number; run: () => void }[] = [];
  const clock = {
    now: 0,
    after(delay: number, run: () => void) {
      const at = clock.now + delay;
      let place = queue.length;
      while (place > 0 && queue[place - 1]!.at <= at) place -= 1;
      queue.splice(place, 0, { at, run });
    },
    runUntil(end: number) {
      for (let next = queue.at(-1); next && next.at <= end; next = queue.at(-1)) {
        queue.pop();
        clock.now = next.at;
        next.run();
      }
      clock.now = end;
    },
  };
  return clock;
}

type Random = ReturnType<typeof createRandom>;
type Clock = ReturnType<typeof createClock>;

/** Nobody promised one habit or the other, so some gateways have it and some don't. */
function createGateway({ chance, between }: Random, clock: Clock, getMeal: () => number) {
  const orders: Order[] = [];
  const takesAnotherCard = chance(0.5);
  const keepsUnpaidOrders = takesAnotherCard && chance(0.7);
  const refusesRepeats = chance(0.5);
  const serviceMode = chance(0.3) ? 'DELIVERY' : 'TAKEOUT';
  const find = (id: string) => orders.find((order) => order.id === id)!;
  const lastStepOf = ({ steps }: Order) => steps.findLast(([, at]) => at <= clock.now)!;
  const statusOf = (order: Order) => lastStepOf(order)[0];
  const updatedAtOf = (order: Order) => String(lastStepOf(order)[1]);
  const isUnpaid = (order: Order) => statusOf(order) === 'PAYMENT_ERROR';

  const look = (priced: PricedOrder) => {
    const order = find(priced.id);
    const age = clock.now - order.placedAt;
    const onTheWay = age < 5 * MINUTE ? 'ORDER_CREATED' : 'ORDER_PICKED_UP';
    return progressSince(priced, {
      status: statusOf(order),
      updatedAt: updatedAtOf(order),
      cart: { serviceMode },
      delivery: { status: age < SECOND ? 'QUOTE_SUCCESSFUL' : onTheWay },
    } as Parameters<typeof progressSince>[1]);
  };

  return {
    orders,
    look,
    price(): PricedOrder {
      const last = orders.at(-1);
      if (last && keepsUnpaidOrders && last.meal === getMeal() && isUnpaid(last)) {
        return { id: last.id, cents: last.cents, failedAt: updatedAtOf(last) };
      }
      const cents = chance(0.05) ? 1100 : 1000;
      const id = `order ${orders.length + 1}`;
      const steps: Order['steps'] = [['PRICE_SUCCESSFUL', clock.now]];
      orders.push({ id, cents, meal: getMeal(), steps, placedAt: Infinity });
      return { id, cents };
    },
    commit(id: string, paid: Paid, isMeant: boolean, isHeard: boolean): 'taken' | Refusal {
      const order = find(id);
      const { now } = clock;
      // Sent twice, it counts once, also while it waits for its turn.
      const isAtRest = order.steps.at(-1)![1] <= now;
      const isOpen =
        statusOf(order) === 'PRICE_SUCCESSFUL' || (takesAnotherCard && isUnpaid(order));
      if (!isAtRest || !isOpen) return refusesRepeats ? 'BAD_USER_INPUT' : 'taken';
      const isTooSoon = orders.some(
        (one) => one.placedAt <= now && now - one.placedAt < 2 * MINUTE,
      );
      if (isTooSoon && !isMeant) return 'COMMIT_ORDER_COOLING_PERIOD';
      if (paid.card === REFUSED_CARD) return 'PAYMENTS_ERROR';
      // At lunchtime some begin long after the yes. The app can know only if it has heard the yes.
      const begin = now + (isHeard && chance(0.1) ? between(0, 40) * SECOND : 0);
      // Some take long, and once in a while one is stuck for ever.
      const end = begin + (chance(0.05) ? between(5, 100) * SECOND : between(300, 3000));
      order.steps.push(['PAYMENT_REQUESTED', begin]);
      if (chance(0.002)) return 'taken';
      order.steps.push([paid.card, end]);
      if (paid.card === 'INSERT_SUCCESSFUL') Object.assign(order, { placedAt: end, paid });
      return 'taken';
    },
  };
}

/** One guest, one phone, one gateway, for 25 minutes. */
export function playGuest(seed: number) {
  const random = createRandom(seed);
  const { chance, between, pick } = random;
  const clock = createClock();
  const { after } = clock;
  const story: string[] = [];
  const wrong = new Set<string>();
  const note = (text: string) => story.push(`${(clock.now / SECOND).toFixed(1)} s  ${text}`);
  const fail = (what: string) => {
    wrong.add(what);
    note(`WRONG: ${what}`);
  };

  /** Outlives the app: the meal in the cart (0: none), and what the placement wants kept. */
  const device: { cart: number; openOrder?: PricedOrder } = { cart: 1 };
  const gateway = createGateway(random, clock, () => device.cart);
  const cards = [
    'INSERT_SUCCESSFUL',
    'INSERT_SUCCESSFUL',
    REFUSED_CARD,
    'PAYMENT_ERROR',
    'INSERT_ERROR',
  ];
  const isWallet = chance(0.5);
  const needsNewPrice = chance(0.2);
  let card = pick(cards);
  let meals = 1;
  let presses = 0;
  let timesUnsure = 0;
  let waitsSince: number | undefined;
  let shown = 0;
  const toldFailed: { meal: number; at: number }[] = [];

  let app: ReturnType<typeof openApp> | undefined;
  const endedAt = new Map<typeof app, number>();
  /** What the app has begun ends with it. */
  const later = (delay: number, run: () => void) => {
    const owner = app;
    after(delay, () => owner === app && run());
  };

  const faults = pick([0, 0.1, 0.3]);
  const outage = chance(0.3) ? between(0, 3 * MINUTE) : Infinity;
  /** Answers once; with nothing when the answer is lost. */
  function send<T>(
    carryOut: (isHeard: boolean) => T,
    onAnswer: (value?: T) => void,
    limit = TIME_LIMIT,
  ) {
    let isAnswered = false;
    const answer = (value?: T) => {
      if (!isAnswered) onAnswer(value);
      isAnswered = true;
    };
    const isDown = clock.now > outage && clock.now < outage + 2 * MINUTE;
    const kinds = ['absent', 'error', 'cut', 'slow', 'hanging', 'sent twice'] as const;
    const fault = isDown ? 'absent' : chance(faults) ? pick(kinds) : undefined;
    if (fault) note(`line: ${fault}`);
    const isLong = fault === 'slow' || fault === 'hanging';
    const travel = isLong ? between(0, Math.max(limit, LATEST_ARRIVAL)) : between(10, 150);
    later(limit, answer);
    if (fault === 'absent' || fault === 'error') return later(travel, answer);
    const owner = app;
    after(travel, () => {
      if (owner !== app && clock.now > endedAt.get(owner)! + LATEST_ARRIVAL) return;
      // A connection that has just been closed is used again, and the request repeated.
      if (fault === 'sent twice') carryOut(false);
      const value = carryOut(!fault || fault === 'slow');
      if (fault === 'hanging') return;
      after(between(10, 150), () => owner === app && answer(fault === 'cut' ? undefined : value));
    });
  }

  function hear(outcome: Outcome) {
    note(`guest is told: ${outcome.what}`);
    waitsSince = undefined;
    if (outcome.what === 'placed') {
      const { placedAt } = gateway.orders.find(({ id }) => id === outcome.order)!;
      if (placedAt > clock.now) fail('told placed when it is not');
      if (chance(0.3)) after(between(SECOND, 3 * MINUTE), fillCart);
      return;
    }
    if (outcome.what === 'unsure') timesUnsure += 1;
    else toldFailed.push({ meal: device.cart, at: clock.now });
    if (chance(0.7)) card = cards[0]!;
    if (outcome.what === 'unsure' && timesUnsure > 2) later(SECOND, orderAnew);
  }

  /** The app itself, with the part of its surroundings that an order needs. */
  function openApp() {
    let isEnded = false;
    /** Now and then the phone ends the app between two steps. */
    const mayEnd = () => {
      if (clock.now < 15 * MINUTE && chance(0.002)) {
        isEnded = true;
        closeApp();
      }
      return isEnded;
    };
    const button: { order?: PricedOrder; isPricing: boolean } = { isPricing: false };

    const pay = (answer: (event: Event) => void) =>
      later(isWallet ? between(SECOND, 20 * SECOND) : 0, () => {
        // Back from the wallet, the cart is in front again.
        if (isWallet && chance(0.5)) showCart();
        const end = isWallet && chance(0.15) ? pick(['left', 'not prepared'] as const) : undefined;
        if (end === 'left') waitsSince = undefined;
        later(isWallet ? SECOND : 0, () => {
          const payment = { card, sentAt: clock.now, shown } as CommitOrderPayload;
          answer(end ? { type: end } : { type: 'prepared', payment });
        });
      });

    function carryOut(command: Command, answer: (event: Event) => void) {
      if (isEnded) return;
      const begin = clock.now;
      switch (command.do) {
        case 'price':
          return send(gateway.price, (order) => {
            button.order = order ?? button.order;
            answer({ type: 'priced', order });
          });
        case 'prepare':
          return pay(answer);
        case 'commit': {
          const { order, payment, isMeant } = command;
          let isOpen = true;
          later(TIME_LIMIT, () => isOpen && answer({ type: 'committed', answer: 'open' }));
          return send(
            (isHeard) => gateway.commit(order.id, payment as unknown as Paid, isMeant, isHeard),
            (said) => {
              isOpen = false;
              const isRefused = said && said !== 'taken';
              const heard = isRefused ? { code: said, error: undefined } : (said ?? 'lost');
              answer({ type: 'committed', answer: heard });
            },
            COMMIT_LIMIT,
          );
        }
        case 'look':
          return later(command.after, () =>
            send(
              () => gateway.look(command.order),
              (progress) => answer({ type: 'looked', progress, took: clock.now - begin }),
            ),
          );
        case 'empty cart':
          device.cart = 0;
      }
    }

    const placement = createPlacement({
      carryOut,
      keep(order) {
        if (isEnded || (!order && mayEnd())) return;
        device.openOrder = order;
        if (order) mayEnd();
      },
    });
    const isCartFree = () => isFree(placement.getState());

    function showCart() {
      button.isPricing = Boolean(device.cart) && isCartFree();
      if (!button.isPricing) return;
      send(gateway.price, (order) => {
        if (!order) return later(3 * SECOND, showCart);
        button.isPricing = false;
        if (isCartFree()) button.order = order;
      });
    }

    placement.subscribe(() => {
      const state = placement.getState();
      if (isEnded) return;
      if ('outcome' in state && state.outcome) {
        hear(state.outcome);
        placement.happen({ type: 'heard' });
      }
      if (state.at !== 'asking') return;
      // A guest who was told that it failed believes it.
      const isMeant = chance(0.8);
      note(`guest has "just ordered", and wants this one too: ${isMeant}`);
      waitsSince = undefined;
      later(between(SECOND, 5 * SECOND), () => {
        if (isMeant) waitsSince = clock.now;
        placement.happen({ type: 'answered', isMeant });
      });
    });

    return {
      placement,
      showCart,
      isCartFree,
      isBusy: () => isBusy(placement.getState()),
      press() {
        const { order } = button;
        if (!device.cart || !order || button.isPricing) return;
        if (!isBusy(placement.getState()) && waitsSince === undefined) {
          waitsSince = clock.now;
          shown = order.cents;
        }
        note(`guest presses, with ${order.id} on the screen`);
        placement.happen({ type: 'pressed', order, needsNewPrice });
      },
    };
  }

  function startApp() {
    if (app) return;
    app = openApp();
    if (device.openOrder) app.placement.resume(device.openOrder);
    app?.showCart();
  }
  function closeApp() {
    note('the app is ended');
    endedAt.set(app, clock.now);
    app = undefined;
    waitsSince = undefined;
  }
  function fillCart() {
    if (device.cart || !app?.isCartFree()) return;
    device.cart = meals += 1;
    note('guest fills the cart again');
    app.showCart();
  }
  function orderAnew() {
    app?.placement.happen({ type: 'let go' });
    if (!app?.isCartFree()) return;
    note('guest orders anew, not knowing');
    device.cart = meals += 1;
    app.showCart();
  }
  function live() {
    if (clock.now > 15 * MINUTE) return;
    if (!app) startApp();
    else if (chance(0.03)) closeApp();
    else if (chance(0.1)) app.showCart();
    else if (!app.isBusy() && presses < 8) {
      presses += 1;
      app.press();
      if (chance(0.3)) after(between(30, 400), () => app?.press());
    }
    after(app ? between(SECOND, 20 * SECOND) : between(SECOND, 5 * MINUTE), live);
  }

  startApp();
  after(2 * SECOND, live);
  clock.runUntil(17 * MINUTE);
  // The line is good again, and the guest has a last look.
  startApp();
  app?.placement.happen({ type: 'woken' });
  clock.runUntil(25 * MINUTE);

  const placed = gateway.orders.filter(({ placedAt }) => placedAt < Infinity);
  const isPlaced = (meal: number) => placed.some((order) => order.meal === meal);
  if (new Set(placed.map(({ meal }) => meal)).size < placed.length) fail('one meal placed twice');
  const isUntrue = ({ meal, at }: (typeof toldFailed)[number]) =>
    placed.some((order) => order.meal === meal && order.paid!.sentAt <= at);
  if (toldFailed.some(isUntrue)) fail('told failed when it is placed');
  if (isPlaced(device.cart)) fail('placed, and still in the cart');
  if (!device.cart && !isPlaced(meals)) fail('not placed, and gone from the cart');
  if (placed.some(({ cents, paid }) => cents !== paid!.shown))
    fail('another sum than the button’s');
  if (waitsSince !== undefined || app?.isBusy()) fail('a press without an end');
  return { seed, wrong: [...wrong], placed: placed.length, story };
}
