import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import type { VendorConfigs } from '@/state/menu/pos-vendors';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';

/** A large order of meals, each with a burger without onions, a side and a drink. */
const LINES = 30;
const ROUNDS = 400;

const { combo, comboSlot, item, itemOption, itemOptionModifier } = CartEntryType;
const vendorConfigs: VendorConfigs = {
  brink: { pluType: 'constantPlu', constantPlu: '20417' },
  brinkDelivery: { pluType: 'constantPlu', constantPlu: '30417' },
};

let lines = 0;
function line(type: CartEntryType, id: string, children: CartEntry[] = []): CartEntry {
  const cartId = `3f0e2f6a-7f52-4c0d-9d0e-${String((lines += 1)).padStart(12, '0')}`;
  return {
    cartId,
    lineId: cartId,
    _id: id,
    sanityId: id,
    type,
    name: `Flame-grilled ${id}`,
    quantity: 1,
    price: 0,
    url: '',
    pickerSelections: {},
    vendorConfigs,
    children,
  };
}

const both = (price: number) => ({ pickup: price, delivery: price + 50 });
const entry = (id: string, type: EntryTypeEnum, price = 0, options: string[] = []) =>
  ({
    id,
    type,
    price: both(price),
    options: { entries: options.map((entryId) => ({ entryId, price: both(price) })) },
  }) as MenuEntryDto;

const { COMBO, COMBO_SLOT, ITEM, MODIFIER, MODIFIER_GROUP } = EntryTypeEnum;
const entries: MenuEntryDto[] = [];
const cart = Array.from({ length: LINES }, (_, at) => {
  const meal = `meal-${at}`;
  const burger = `burger-${at}`;
  const onions = `${burger}$onions`;
  const slots = ['main', 'side', 'drink'].map((name) => `${meal}$${name}`);
  entries.push(
    entry(meal, COMBO, 900 + at, slots),
    entry(burger, ITEM, 500, [onions]),
    entry(onions, MODIFIER_GROUP, 10, ['no-onions', 'extra-onions']),
    ...slots.map((slot) => entry(slot, COMBO_SLOT, 20, [burger, 'fries', 'cola'])),
  );
  const modifiers = [line(itemOptionModifier, 'no-onions')];
  const [main, side, drink] = slots as [string, string, string];
  return line(combo, meal, [
    line(comboSlot, main, [line(item, burger, [line(itemOption, onions, modifiers)])]),
    line(comboSlot, side, [line(item, 'fries')]),
    line(comboSlot, drink, [line(item, 'cola')]),
  ]);
});
entries.push(entry('fries', ITEM, 250), entry('cola', ITEM, 200), entry('no-onions', MODIFIER));
const menu = createIndexedMenu({ rootMenuEntryId: 'menu', entries });

/** The median, in milliseconds. */
function time(run: () => unknown): number {
  const times = Array.from({ length: ROUNDS }, () => {
    const began = performance.now();
    run();
    return performance.now() - began;
  });
  return times.toSorted((a, b) => a - b)[ROUNDS / 2] ?? Number.NaN;
}

const text = JSON.stringify(cart);
const priced = repriceByUnifiedMenu(menu, 'pickup', cart);
if (priced[0]?.price !== 900) throw new Error('The cart was not priced');
console.log(
  JSON.stringify({
    parse: time(() => JSON.parse(text)),
    first: time(() => repriceByUnifiedMenu(menu, 'pickup', cart)),
    again: time(() => repriceByUnifiedMenu(menu, 'pickup', priced)),
    changed: repriceByUnifiedMenu(menu, 'pickup', [...priced.slice(1), cart[0]!]).filter(
      (one) => !priced.includes(one),
    ).length,
  }),
);
