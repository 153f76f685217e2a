import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';

import { CartEntryType, type CartEntry } from './cart-entry';
import { repriceByMenuObjects } from './pricing/by-menu-objects';
import { repriceByUnifiedMenu } from './pricing/by-unified-menu';

const { combo, comboSlot, item, itemOption, itemOptionModifier, offerCombo } = CartEntryType;

const line = (
  type: CartEntryType,
  _id: string,
  children: CartEntry[] = [],
  more: Partial<CartEntry> = {},
): CartEntry => ({ _id, cartId: _id, type, name: _id, quantity: 1, price: 0, children, ...more });

const pricesOf = ({ _id, price, children }: CartEntry): Record<string, unknown> =>
  Object.assign({ [_id]: price }, ...children.map(pricesOf));

const burger = line(item, 'burger', [
  line(itemOption, 'cheese', [line(itemOptionModifier, 'extra', [], { quantity: 2 })]),
]);
const sides = line(comboSlot, 'sides', [
  line(item, 'fries'),
  line(item, 'salad', [], { enableUpsellPricing: true }),
]);

describe('by the unified menu', () => {
  const entry = (pickup: number, options: Record<string, number> = {}) => ({
    price: { pickup, delivery: pickup + 100 },
    options: {
      entries: Object.entries(options).map(([entryId, cents]) => ({
        entryId,
        price: { pickup: cents, delivery: cents },
      })),
    },
  });
  const entries: Record<string, object> = {
    burger: entry(349),
    burger$cheese: entry(10, { extra: 40 }),
    meal: entry(899),
    meal$sides: entry(0, { salad: 150 }),
    fries: entry(200),
  };
  const menu = { find: (id: string) => entries[id] as MenuEntryDto } as IndexedMenu;
  const cart = [{ ...burger, quantity: 2 }, line(combo, 'meal', [sides])];

  it('prices units, extras and what a slot lists at a price of its own', () => {
    const priced = repriceByUnifiedMenu(menu, 'pickup', cart);
    expect(priced.map(pricesOf)).toEqual([
      { burger: 698, cheese: 0, extra: 100 },
      { meal: 899, sides: 0, fries: 200, salad: 150 },
    ]);
    expect(repriceByUnifiedMenu(menu, 'pickup', priced)).toBe(priced);
    const delivered = repriceByUnifiedMenu(menu, 'delivery', priced);
    expect(delivered[0]?.price).toBe(898);
  });

  it('takes nothing more for what is in an offer', () => {
    const [offer] = repriceByUnifiedMenu(menu, 'pickup', [line(offerCombo, 'meal', [sides])]);
    expect(pricesOf(offer!)).toEqual({ meal: 899, sides: 0, fries: 0, salad: 0 });
  });
});

describe('by the older menu', () => {
  const pricing = {
    pricingFunction: ({ quantity = 1 }) => 500 * quantity,
    priceForItemInComboSlotSelection: () => 150,
    priceForItemOptionModifier: () => 40,
  };

  it('prices lines, modifiers and what a slot asks more for, and nothing that a price covers', () => {
    // The gateway builds lines without prices.
    const { price: _price, ...unpriced } = burger;
    const cart = [
      { ...unpriced, quantity: 2 },
      // The unified menu prices a meal's main item, too.
      line(combo, 'meal', [line(item, 'main', [], { price: 599 }), sides]),
      line(offerCombo, 'offer', [line(item, 'treat', [], { price: 99 })], { price: 700 }),
    ];
    expect(repriceByMenuObjects(pricing, cart).map(pricesOf)).toEqual([
      { burger: 1000, cheese: 0, extra: 40 },
      { meal: 500, main: undefined, sides: 0, fries: 0, salad: 150 },
      { offer: 700, treat: undefined },
    ]);
  });
});
