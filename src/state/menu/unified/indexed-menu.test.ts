import { createMainMenuNode } from './main-menu';
import { createIndexedOffers } from './offers';
import { findCheapestAvailableProduct, getPickerProduct } from './products';
import { both, createTestMenu, entryOf, indexTestMenu } from './test-menu';

const incentive = (id: string, entryIds: string[], more = {}) => ({
  id,
  type: 'CONFIG_OFFER',
  loyaltyEngineId: `engine-${id}`,
  options: entryIds.map((entryId) => ({ entryId })),
  ...more,
});

it('has offers as entries, at their prices', () => {
  const menu = createTestMenu({
    configOffers: [
      incentive('deal', ['burger-picker'], { price: both(100) }),
      incentive('off', ['burger-picker'], { discountType: 'PERCENTAGE' }),
      incentive('gone', ['milkshake'], { price: both(50) }),
      incentive('twice', ['fries'], { price: both(1) }),
    ],
    systemWideOffers: [incentive('twice', ['cola'], { price: both(2) })],
  });
  const before = JSON.stringify(menu);
  const index = indexTestMenu(menu);
  expect(index.find('deal')).toMatchObject({
    type: 'PICKER',
    price: both(100),
    loyaltyEngineIdReference: 'engine-deal',
  });
  // What the picker leads to costs that, too.
  expect(index.find('burger')?.price).toEqual(both(100));
  expect(index.find('gone')).toMatchObject({ type: 'ITEM', price: both(50) });
  expect(index.find('twice')?.name?.locale).toBe('fries');
  expect(createIndexedOffers(menu).find('twice')?.options?.[0]?.entryId).toBe('cola');
  // The answer may be indexed again.
  expect(JSON.stringify(menu)).toBe(before);
});

it('has rewards as entries: a product of the menu, or a combo of what they give', () => {
  const index = indexTestMenu({
    rewards: [incentive('free-cola', ['cola']), incentive('box', ['secret', 'fries'])],
  });
  expect(index.find('free-cola')).toMatchObject({ type: 'ITEM', rewardIdReference: 'free-cola' });
  expect(index.find('box')).toMatchObject({ type: 'COMBO' });
  const slot = index.get('box_comboSlot_1');
  expect(slot.options?.entries).toMatchObject([{ entryId: 'fries', price: both(0) }]);
  expect(index.find('fries')?.rewardIdReference).toBe('box');
});

it('shows what can be ordered now, without empty sections', () => {
  const menu = createTestMenu();
  const show = (posServiceMode: 'pickup' | 'delivery', dayPartIds: string[]) =>
    createMainMenuNode(indexTestMenu(menu), 'menu', { posServiceMode, dayPartIds })?.children.map(
      ({ id, children }) => [id, ...children.map((child) => child.id)],
    );
  expect(show('pickup', ['Main Menu'])).toEqual([
    ['burgers', 'burger-picker', 'burger', 'meal'],
    ['drinks', 'cola'],
  ]);
  expect(show('pickup', [])).toEqual([
    ['burgers', 'burger-picker', 'meal'],
    ['drinks', 'cola'],
  ]);
  menu.entries?.push(entryOf('ITEM', 'cola', [], { availability: { delivery: false } }));
  expect(show('delivery', [])).toEqual([['burgers', 'burger-picker', 'meal']]);
});

it('names in English what has no name in the language of the guest', () => {
  const name = { locale: null, en: 'Vegan Nuggets' };
  const menu = indexTestMenu({ entries: [entryOf('ITEM', 'nuggets', [], { name })] });
  expect(menu.get('nuggets').name?.locale).toBe('Vegan Nuggets');
});

describe('the product that a picker stands for', () => {
  const sizes = (availability: Record<string, boolean>, prices = [500, 300, 300]) =>
    indexTestMenu({
      entries: [
        entryOf('PICKER', 'picker', ['aspect']),
        entryOf('PICKER_ASPECT', 'aspect', ['option0', 'option1', 'option2']),
        ...prices.flatMap((price, at) => [
          entryOf('ASPECT_OPTION', `option${at}`, [`item${at}`], {
            availability: { pickup: availability[at] ?? true },
          }),
          entryOf('ITEM', `item${at}`, [], { price: both(price) }),
        ]),
      ],
    });
  it.each([
    ['its default, though others are cheaper', sizes({}), {}, 'item0'],
    ['the cheapest when the default is not sold', sizes({ 0: false }), {}, 'item1'],
    ['the cheapest, wherever it stands', sizes({ 0: false }, [1, 300, 200]), {}, 'item2'],
    ['what the guest chose', sizes({}), { aspect: 'option2' }, 'item2'],
  ])('is %s', (_which, menu, selections, expected) => {
    expect(getPickerProduct(menu, menu.get('picker'), selections, 'pickup').id).toBe(expected);
  });

  it('is another meal when one is not sold, no part of that one', () => {
    const menu = indexTestMenu({
      entries: [
        entryOf('PICKER', 'picker', ['aspect']),
        entryOf('PICKER_ASPECT', 'aspect', ['small', 'large']),
        entryOf('ASPECT_OPTION', 'small', ['small-meal']),
        entryOf('ASPECT_OPTION', 'large', ['large-meal']),
        entryOf('COMBO', 'small-meal', ['side'], { availability: { pickup: false } }),
        entryOf('COMBO', 'large-meal', ['side'], { price: both(900) }),
        entryOf('COMBO_SLOT', 'side', ['fries']),
        entryOf('ITEM', 'fries', [], { price: both(200) }),
      ],
    });
    expect(getPickerProduct(menu, menu.get('picker'), {}, 'pickup').id).toBe('large-meal');
  });

  it('is missing when nothing is sold', () => {
    const menu = sizes({ 0: false, 1: false, 2: false });
    expect(() => getPickerProduct(menu, menu.get('picker'), {}, 'pickup')).toThrow(
      'No available product found under picker "picker"',
    );
  });

  it('never becomes an item once it was a combo', () => {
    const menu = indexTestMenu();
    const meal = menu.get('meal');
    expect(findCheapestAvailableProduct(menu, 'cola', 'pickup', false, meal)).toBe(meal);
  });
});
