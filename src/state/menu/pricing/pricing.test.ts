/*
 * Checks the two ways of pricing the menu, by the codes of the till and by the restaurant's own
 * prices, against the same burger, fries, salad and meal. Both go through the pricing object that
 * they create, so the expected sums show how base price, modifiers and slots add up. `choose` and
 * `choosing` turn the fixtures into selections such as a guest would make.
 */
import {
  comboOf,
  itemOf,
  modifierOf,
  rungAs,
  slotOf,
  stepperOf,
  TEST_VENDOR,
} from '../documents/test-menu-objects';
import type { MenuItem, MenuObject } from '../documents/menu-data';
import { convertModActionsToSelections } from '../documents/build-entries/convert-actions';
import { getItemModifiers } from '../documents/build-entries/selections';
import { PluTypes } from '../pos-vendors';
import type { ComboSlotSelections, ModifierSelection } from '../selections';
import { createPluPricing } from './plu-pricing';
import { createStoreMenuPricing } from './store-menu-pricing';

/** That modifier of the item's only option. */
function choose(item: MenuItem, at: number, quantity = 1, comboSlotId?: string) {
  // Keeps the keys of the item's first generated selection and swaps in the modifier at that
  // index, so a choice can point at a step that isn't the default.
  const [selection] = convertModActionsToSelections(getItemModifiers(item, [], comboSlotId));
  const modifier = item.options?.[0]?.options?.[at];
  return { ...selection, modifier: { ...modifier, quantity } } as ModifierSelection;
}

const burger = itemOf('burger', { options: [stepperOf('cheese')] });
const fries = itemOf('fries');
const salad = itemOf('salad', { options: [stepperOf('bacon')] });
/**
 * Holds two at most, and fries are the default against which salad is measured.
 */
const side = slotOf('side', [fries, salad], { maxAmount: 2 });
const meal = comboOf('meal', [side], { mainItem: burger });

const choosing = (...items: [item: MenuItem, quantity: number][]): ComboSlotSelections => ({
  side: {
    data: side,
    selections: items.map(([item, quantity]) => ({
      option: side.options!.find((option) => option?.option === item)!,
      quantity,
    })),
  },
});

describe('by the codes of the till', () => {
  // The keys are codes. A joined one such as `burger-cheese-2` is the price of the second on the
  // first, here 80 instead of the 90 that `cheese-2` costs alone.
  const prices = {
    burger: 500,
    'cheese-0': 10,
    'cheese-1': 50,
    'cheese-2': 90,
    'burger-cheese-2': 80,
    meal: 900,
    fries: 200,
    salad: 350,
    'bacon-2': 70,
    p1: 100,
    p2: 180,
    '31': 60,
    '900': 900,
    '900-55': 850,
  };
  const pricing = createPluPricing({ prices, vendor: TEST_VENDOR });
  const priceOf = (item: MenuObject, quantity?: number) =>
    pricing.pricingFunction({ item, quantity });

  const packs = [
    { quantity: 1, plu: 'p1' },
    { quantity: 2, plu: 'p2' },
  ];
  const inPacks = { pluType: PluTypes.QUANTITY, quantityBasedPlu: packs };
  const parentChild = {
    pluType: PluTypes.PARENT_CHILD,
    parentChildPlu: { plu: '31', childPlu: '4' },
  };
  const mainItem = itemOf('main', { vendorConfigs: rungAs('55') });
  it.each<[string, MenuObject, number, number]>([
    ['units', burger, 2, 1000],
    ['packs, the largest first', itemOf('x', { vendorConfigs: rungAs(inPacks) }), 3, 280],
    ['a parent alone twice', itemOf('x', { vendorConfigs: rungAs(parentChild) }), 1, 120],
    [
      'a meal by its main item',
      comboOf('x', [], { mainItem, vendorConfigs: rungAs('900') }),
      1,
      850,
    ],
    ['nothing without a code', itemOf('x', { vendorConfigs: null }), 1, 0],
  ])('prices %s', (_what, item, quantity, expected) => {
    expect(priceOf(item, quantity)).toBe(expected);
  });

  it('charges for more than what comes with an item, at its price there', () => {
    const cheese = burger.options![0]!;
    const pricesOfSteps = (itemOption: typeof cheese) =>
      cheese.options!.map((modifier) =>
        pricing.priceForItemOptionModifier({ item: burger, itemOption, modifier }),
      );
    // The middle step comes with the burger. A stepper gives the first two free, an upsell charges
    // all three, and a selector frees just the default, so going below it costs 10.
    expect(pricesOfSteps(cheese)).toEqual([0, 0, 80]);
    expect(pricesOfSteps({ ...cheese, upsellModifier: true })).toEqual([10, 50, 80]);
    expect(pricesOfSteps({ ...cheese, componentStyle: 'selector' })).toEqual([10, 0, 80]);

    // An ADD of 1 and a half make 1.5 units, charged at the burger's price for the code: 1.5 * 80
    // = 120. Without the upsell flag the same modifier adds 0.
    const half = {
      pluType: PluTypes.MULTI_CONSTANT,
      multiConstantPlus: [
        { plu: 'cheese-2', qualifier: 'ADD', quantity: 1 },
        { plu: 'cheese-2', qualifier: '1/2' },
      ],
    };
    const modifier = modifierOf('half', { vendorConfigs: rungAs(half) });
    expect(pricing.priceForItemOptionModifier({ item: burger, itemOption: cheese, modifier })).toBe(
      0,
    );
    const itemOption = { ...cheese, upsellModifier: true };
    expect(pricing.priceForItemOptionModifier({ item: burger, itemOption, modifier })).toBe(120);
    const modifierSelections = [choose(burger, 2)];
    // The cheese is charged on each burger: (500 + 80) * 2 = 1160.
    expect(pricing.pricingFunction({ item: burger, quantity: 2, modifierSelections })).toBe(1160);
  });

  it('charges in a meal for what is dearer than usual, and in full beyond the maximum', () => {
    const priceWith = (
      comboSlotSelections: ComboSlotSelections,
      modifierSelections: ModifierSelection[] = [],
    ) => pricing.pricingFunction({ item: meal, comboSlotSelections, modifierSelections });
    // Fries add nothing to the 900, and salad adds 350 - 200 = 150. A salad on top of two fries
    // exceeds the maximum and adds its full 350.
    expect(priceWith(choosing([fries, 1]))).toBe(900);
    expect(priceWith(choosing([salad, 1]))).toBe(1050);
    expect(priceWith(choosing([fries, 2], [salad, 1]))).toBe(1250);
    // Two salads add the 150 once but their bacon twice.
    const extras = [choose(burger, 2), choose(salad, 2, 1, 'side')];
    expect(priceWith(choosing([salad, 2]), extras)).toBe(900 + 150 + 80 + 2 * 70);
  });

  it('says that it knows no prices', () => {
    const unknown = createPluPricing({ prices: null, vendor: TEST_VENDOR });
    expect(unknown.allPricingDependenciesAreSettled).toBe(false);
    expect(unknown.pricingFunction({ item: meal })).toBe(0);
  });
});

it('prices by what the restaurant says of each object', () => {
  const optionsOf = (id: string, ...prices: number[]) => [
    { id, options: prices.map((price, at) => ({ id: `${id}-${at}`, price })) },
  ];
  const entities = [
    { id: 'burger', price: { default: 500 }, options: optionsOf('cheese', 0, 0, 90) },
    { id: 'meal', price: { default: 900 } },
    {
      id: 'salad',
      price: { default: 350, overrides: [{ key: 'a/meal', price: 150 }] },
      options: optionsOf('bacon', 0, 0, 70),
    },
  ];
  const { pricingFunction } = createStoreMenuPricing(
    (id) => entities.find((entity) => entity.id === id),
    true,
  );
  // Three of the cheese are asked for, yet the price is (500 + 90) * 2 = 1180, as this pricing
  // doesn't multiply by a modifier's quantity.
  const modifierSelections = [choose(burger, 2, 3)];
  expect(pricingFunction({ item: burger, quantity: 2, modifierSelections })).toBe(1180);
  // The 150 is the salad's override whose key contains `meal`; its default of 350 isn't charged
  // inside the combo. One meal comes to 1210, two to 2420.
  expect(
    pricingFunction({
      item: meal,
      quantity: 2,
      comboSlotSelections: choosing([salad, 1]),
      modifierSelections: [...modifierSelections, choose(salad, 2, 1, 'side')],
    }),
  ).toBe(2 * (900 + 90 + 150 + 70));
});
