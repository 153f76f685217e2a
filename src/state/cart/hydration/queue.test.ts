import { CartEntryType, MinimalCartEntryType, type CartEntry } from '../cart-entry';
import { cartSlice, initialState } from '../cart-slice';
import { mapLegacyToMinimalCartEntries } from '../minimal/minimal-entries';
import { wantedLines } from '../wanted-lines';
import { claimLines, settle, splitUnits, type Answer, type CartState, type Claim } from './queue';

jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));

/**
 * Guests who change their minds on bad networks: whatever they do, and however late, out of order or
 * not at all the gateway answers, the cart holds what they wanted, each unit once.
 */
const STORIES = 400;
const STEPS = 30;

const PRODUCTS = ['burger', 'coffee', 'shake', 'meal', 'relic'];
const NOT_SOLD: Record<string, string> = { North: 'shake', South: 'coffee' };
/** The gateway stumbles over this one each time, and over whatever is asked for with it. */
const BROKEN = 'relic';

type Chance = (below: number) => number;

function chanceFrom(seed: number): Chance {
  let state = seed;
  return (below) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) % below;
  };
}

let ids = 0;
const newId = () => `id-${(ids += 1)}`;

type Line = ReturnType<typeof wantedLines>[number];

const toMinimal = (line: Line) =>
  '_id' in line ? mapLegacyToMinimalCartEntries([line])[0]! : line;

/** Units as texts, such as "burger+onion". */
const unitsOf = (line: Line): string[] => {
  const { id, quantity, menuSelections = [] } = toMinimal(line);
  const unit = [id, ...menuSelections.map((choice) => choice.id)].join('+');
  return Array.from({ length: quantity }, () => unit);
};

const entry = (fields: Pick<CartEntry, 'type' | '_id' | 'quantity' | 'children'>): CartEntry => {
  const id = newId();
  return { ...fields, cartId: id, lineId: id, sanityId: fields._id, name: fields._id };
};

function build({ id, quantity, menuSelections = [] }: Claim['lines'][number], storeId: string) {
  const modifiers = menuSelections.map((choice) =>
    entry({ _id: choice.id, type: CartEntryType.itemOptionModifier, quantity: 1, children: [] }),
  );
  const group = { _id: `${id}$group`, type: CartEntryType.itemOption, quantity: 1 };
  const children = modifiers.length > 0 ? [entry({ ...group, children: modifiers })] : [];
  return { ...entry({ _id: id, type: 'Item', quantity, children }), discountType: storeId };
}

function answerTo({ lines, storeId }: Claim, chance: Chance): Answer {
  if (lines.some(({ id }) => id === BROKEN)) return lines.length === 1 ? 'failed' : [];
  const sold = lines.filter(({ id }) => id !== NOT_SOLD[storeId]);
  if (sold.length < lines.length && chance(2) === 0) return [];
  // Now and then it forgets a good line among others, or makes two lines of one.
  const found = sold.flatMap((line) => {
    if (lines.length > 1 && chance(20) === 0) return [];
    const half = { ...line, quantity: 1 };
    return line.quantity === 2 && chance(5) === 0 ? [half, half] : line;
  });
  const turn = chance(found.length || 1);
  return [...found.slice(turn), ...found.slice(0, turn)].map((line) => build(line, storeId));
}

/** What is in the second list and not in the first, each unit counted. */
function missingFrom(list: readonly string[], wanted: readonly string[]): string[] {
  const rest = [...list];
  return wanted.filter((unit) => {
    const at = rest.indexOf(unit);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

/** Plays one guest's story, and tells it when something went wrong. */
function play(seed: number): string[] | undefined {
  const chance = chanceFrom(seed);
  const choose = <T>(list: readonly T[]): T | undefined => list[chance(list.length || 1)];
  const story: string[] = [`Story ${seed}`];
  const { actions, reducer } = cartSlice;
  let cart: CartState = initialState;
  let requests: Claim[] = [];
  let wanted: string[] = [];
  let storeId = 'North';

  const apply = (action: Parameters<typeof reducer>[1]) => (cart = reducer(cart, action));
  const swap = (before: readonly string[], after: readonly string[]) =>
    (wanted = [...missingFrom(before, wanted), ...after]);
  const hydrate = () => {
    for (;;) {
      const next = claimLines(cart, { id: newId(), storeId });
      if (!next) return;
      apply(actions.setCart(next.cart));
      requests.push(next.claim);
    }
  };
  const hear = (isHealthy: boolean) => {
    const claim = choose(requests);
    if (!claim) return;
    requests = requests.filter((other) => other !== claim);
    const answer = !isHealthy && chance(5) === 0 ? 'failed' : answerTo(claim, chance);
    story.push(`${claim.lines.map(({ id }) => id).join(', ')}: ${answer.length} built`);
    const settled = settle(cart, claim, answer);
    apply(actions.setCart(settled.cart));
    requests.push(...settled.again);
    for (const line of settled.refused) {
      story.push(`is told: no ${line.id} here`);
      if (line.id !== NOT_SOLD[claim.storeId]) continue;
      // A new line is gone; a changed one stands as it was.
      const standing = cart.cartEntries.filter(({ cartId }) => cartId === line.cartId);
      swap(unitsOf(line), standing.flatMap(unitsOf));
    }
  };
  const compose = (cartId: string, id = choose(PRODUCTS) ?? '') => ({
    cartId,
    id,
    name: id,
    url: '',
    type: MinimalCartEntryType.item,
    quantity: 1 + Number(chance(4) === 0),
    menuSelections: ['onion', 'cheese']
      .filter(() => chance(2))
      .map((one) => ({ id: one, quantity: 1 })),
    children: [],
  });
  const act = () => {
    const row = choose(wantedLines(cart));
    switch (chance(10)) {
      case 0:
      case 1:
      case 2: {
        const line = compose(newId());
        story.push(`adds ${unitsOf(line).join(', ')}`);
        apply(actions.addMinimalCartEntry(line));
        if (chance(2)) hydrate();
        return swap([], unitsOf(line));
      }
      case 3:
      case 4: {
        if (!row) return;
        const line = { ...compose(row.cartId, choose([toMinimal(row).id, 'meal'])), isEdit: true };
        story.push(`changes ${unitsOf(row).join(', ')} to ${unitsOf(line).join(', ')}`);
        const before = unitsOf(row);
        apply(actions.addMinimalCartEntry(line));
        hydrate();
        return swap(before, unitsOf(line));
      }
      case 5:
        if (!row) return;
        story.push(`removes ${unitsOf(row).join(', ')}`);
        apply(actions.removeCartEntries([row.cartId]));
        return swap(unitsOf(row), []);
      case 6:
      case 7: {
        // What is out already is asked for once more, and both requests may be answered.
        story.push('opens the cart');
        apply(actions.setCart(splitUnits(cart)));
        apply(actions.forgetRequests());
        return hydrate();
      }
      case 8:
        storeId = storeId === 'North' ? 'South' : 'North';
        story.push(`goes to ${storeId}`);
        for (const line of wantedLines(cart)) {
          apply(actions.addMinimalCartEntry({ ...toMinimal(line), isEdit: true }));
        }
        return hydrate();
      default: {
        story.push('kills the app and starts it again');
        requests = [];
        const kept = JSON.stringify({ ...cart, sent: {} });
        return apply(actions.setCart(JSON.parse(kept) as CartState));
      }
    }
  };
  const isWrong = (): boolean => {
    const units = wantedLines(cart).flatMap(unitsOf);
    const lost = missingFrom(units, wanted);
    const extra = missingFrom(wanted, units);
    const heard = new Set(requests.flatMap(({ lines }) => lines.map(({ cartId }) => cartId)));
    const forgotten = Object.keys(cart.sent).filter((cartId) => !heard.has(cartId));
    if (lost.length + extra.length + forgotten.length === 0) return false;
    story.push(`lost: ${lost.join()}; too many: ${extra.join()}; unheard: ${forgotten.join()}`);
    return true;
  };

  for (let step = 0; step < STEPS; step += 1) {
    if (chance(3) === 0) hear(false);
    else act();
    if (isWrong()) return story;
  }
  // At last all is well with the gateway, and the cart must come to rest.
  hydrate();
  for (let answers = 0; requests.length > 0; answers += 1) {
    if (answers > 200) return [...story, 'never ends'];
    hear(true);
    if (isWrong()) return story;
  }
  const isLeft = cart.minimalCartEntries.some(({ id }) => id !== BROKEN);
  const strays = cart.cartEntries.filter(
    ({ _id, discountType }) =>
      discountType !== storeId && _id !== NOT_SOLD[storeId] && _id !== BROKEN,
  );
  return isLeft || strays.length > 0 ? [...story, 'does not come to rest'] : undefined;
}

it('keeps what the guest wanted, each unit once', () => {
  for (let seed = 1; seed <= STORIES; seed += 1) expect(play(seed)?.join('\n')).toBeUndefined();
});

it('makes single lines of what a reward pays for, the first under the id that it was known by', () => {
  const waited = {
    cartId: 'coffee-line',
    id: 'coffee',
    name: 'Coffee',
    type: MinimalCartEntryType.item,
    url: '/menu/coffee',
    quantity: 2,
    children: [],
    rewardBenefitId: 'coffee',
    isUpsell: true,
  };
  const request = { id: 'request', storeId: '1' };
  const { cart, claim } = claimLines({ ...initialState, minimalCartEntries: [waited] }, request)!;
  const built = entry({ _id: 'coffee', type: 'Item', quantity: 2, children: [] });
  const [first, second, third] = settle(cart, claim, [built]).cart.cartEntries;
  expect(first).toMatchObject({ cartId: 'coffee-line', quantity: 1, url: '/menu/coffee' });
  expect(second).toMatchObject({ quantity: 1, isUpsell: true });
  expect(second!.cartId).not.toBe('coffee-line');
  expect(third).toBeUndefined();
});
