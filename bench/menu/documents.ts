import type { MenuCombo, MenuItem, MenuObject } from '@/state/menu/documents/menu-data';
import { applyFiltersForAvailability } from '@/state/menu/documents/filter-menu-data';
import { getDefaultModifiersForMenuItem } from '@/state/menu/documents/modifiers';
import { PluTypes, PosVendors } from '@/state/menu/pos-vendors';
import { createPluPricing } from '@/state/menu/pricing/plu-pricing';

/** As the content service sends them: each level with its codes for every make of till. */
const OBJECTS = 1000;
const COMBO_SHARE = 5;
const ROUNDS = 12;
const VENDOR = PosVendors.SICOM;

const prices: Record<string, number> = {};

function codes(constantPlu: string, price: number) {
  prices[constantPlu] = price;
  const config = {
    pluType: PluTypes.CONSTANT,
    parentSanityId: null,
    constantPlu,
    quantityBasedPlu: null,
    multiConstantPlus: null,
    parentChildPlu: null,
    sizeBasedPlu: null,
  };
  const known = [VENDOR, PosVendors.SICOM_DELIVERY];
  return Object.fromEntries(
    Object.values(PosVendors).map((vendor) => [vendor, known.includes(vendor) ? config : null]),
  );
}

const named = (id: string) => ({
  _id: id,
  name: { locale: `Flame-grilled ${id}` },
  image: { asset: { _id: `image-${id}-1200x800-png` } },
  imageDescription: { locale: `A ${id}` },
});

const modifier = (id: string, multiplier: number) => ({
  _key: id,
  type: 'itemOptionModifier',
  name: { locale: id },
  default: multiplier === 1,
  nutrition: { calories: 20 * multiplier },
  vendorConfigs: codes(id, 40),
  modifierMultiplier: {
    multiplier,
    prefix: { locale: 'Extra' },
    vendorConfigs: codes(id, 40),
    modifier: { name: { locale: id }, vendorConfigs: codes(id, 40) },
  },
});

const item = (id: string, groups: readonly string[]) => ({
  ...named(id),
  _type: 'item',
  nutritionWithModifiers: { calories: 660, fat: 40, proteins: 28, salt: 2.4, sodium: 980 },
  operationalItem: { daypart: ['Main Menu'] },
  vendorConfigs: codes(id, 500),
  options: groups.map((group) => ({
    _key: `${id}-${group}`,
    type: 'itemOption',
    name: { locale: group },
    componentStyle: 'stepper',
    minAmount: 0,
    maxAmount: 1,
    options: [0, 1, 2].map((step) => modifier(`${id}-${group}-${step}`, step)),
  })),
});

const combo = (id: string) => ({
  ...named(id),
  _type: 'combo',
  vendorConfigs: codes(id, 900),
  mainItem: item(`${id}-burger`, ['onions', 'cheese']),
  options: ['side', 'drink'].map((slot) => ({
    ...named(`${id}-${slot}`),
    _type: 'comboSlot',
    uiPattern: 'show',
    minAmount: 1,
    maxAmount: 1,
    vendorConfigs: codes(`${id}-${slot}`, 0),
    options: [0, 1, 2].map((at) => ({
      _key: `${id}-${slot}-${at}`,
      defaultAmount: at === 0 ? 1 : 0,
      maxAmount: 1,
      enableUpsellPricing: true,
      option: item(`${id}-${slot}-${at}`, []),
    })),
  })),
});

/** Each comes in an answer of its own. */
const answers = Array.from({ length: OBJECTS }, (_, at) =>
  JSON.stringify(
    at % COMBO_SHARE === 0 ? combo(`combo-${at}`) : item(`item-${at}`, ['onions', 'cheese']),
  ),
);

const filter = applyFiltersForAvailability({
  activeDayParts: [{ key: 'Main Menu' }],
  dayParts: [{ key: 'Main Menu' }],
  prices,
  vendor: VENDOR,
});
const { pricingFunction, priceForComboSlotSelection } = createPluPricing({
  prices,
  vendor: VENDOR,
});

/** What the product's page shows as it opens: the price, and what each choice in a meal adds. */
function priceObject(object: MenuObject): number {
  const modifierSelections = getDefaultModifiersForMenuItem(object);
  let total = pricingFunction({ item: object, modifierSelections });
  for (const comboSlot of (object as MenuCombo).mainItem ? (object as MenuCombo).options! : []) {
    for (const selectedOption of comboSlot?.options ?? []) {
      total += priceForComboSlotSelection({
        combo: object as MenuCombo,
        comboSlot,
        selectedOption,
      });
    }
  }
  return total;
}

const parse: number[] = [];
const ready: number[] = [];
for (let round = 0; round < ROUNDS; round += 1) {
  let [parseTime, readyTime] = [0, 0];
  for (const answer of answers) {
    const start = performance.now();
    const object = JSON.parse(answer) as MenuItem | MenuCombo;
    const parsed = performance.now();
    const sold = filter(object);
    if (!sold || priceObject(sold) === 0) throw new Error(`${object._id} is not sold`);
    parseTime += parsed - start;
    readyTime += performance.now() - parsed;
  }
  parse.push(parseTime);
  ready.push(readyTime);
}
// The quickest rounds: whatever else the machine does can only add to them.
console.log(JSON.stringify({ parse: Math.min(...parse), index: Math.min(...ready) }));
