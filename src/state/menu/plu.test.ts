import { ServiceMode } from '@/state/service-mode/modes';

import {
  bestPlusForQuantity,
  computeCompositeModifierPlu,
  getQuantityBasedPlu,
  reduceMultiConstantPluQuantity,
} from './plu';
import { getPosVendorFromStore, PluTypes, type VendorConfig } from './pos-vendors';

const packs = (...sizes: number[]) => sizes.map((quantity) => ({ quantity, plu: `p${quantity}` }));

it.each([
  [5, [4, 2], ['p4']],
  [6, [4, 2], ['p4', 'p2']],
  [6, [1, 3], ['p3', 'p3']],
  [6, [6, 9, 3], ['p3', 'p3']],
])('makes up %i of packs of %j', (wanted, sizes, expected) => {
  const prices = { p1: 1, p2: 2, p3: 3, p4: 4 };
  expect(bestPlusForQuantity(packs(...sizes), prices, wanted).map(({ plu }) => plu)).toEqual(
    expected,
  );
  expect(bestPlusForQuantity(packs(...sizes), null, wanted)).toEqual([]);
});

it('takes the very pack, or the smallest when none is asked for', () => {
  const list = packs(2, 1, 4);
  expect([3, 4, 0, undefined].map((size) => getQuantityBasedPlu(list, size))).toEqual([
    null,
    'p4',
    'p1',
    'p1',
  ]);
});

it.each([
  [[{ qualifier: 'ADD', quantity: 2 }, { qualifier: '1/2' }], 2.5],
  [[{ qualifier: 'ADD', quantity: 2 }, { qualifier: 'NO' }], 0],
  [[], 0],
])('counts %j as %d', (list, expected) => {
  expect(reduceMultiConstantPluQuantity(list)).toBe(expected);
});

describe('the code of one thing within another', () => {
  const rungAs = (config: VendorConfig) => ({ vendorConfigs: { ncr: config, sicom: config } });
  const constant = (constantPlu: string) => rungAs({ pluType: PluTypes.CONSTANT, constantPlu });
  const combo = {
    ...rungAs({ pluType: PluTypes.SIZE_BASED, sizeBasedPlu: { comboPlu: '900', comboSize: '2' } }),
    mainItem: constant('55'),
  };
  const side = rungAs({
    pluType: PluTypes.PARENT_CHILD,
    parentChildPlu: { plu: '31', childPlu: '4' },
  });
  const packed = rungAs({ pluType: PluTypes.QUANTITY, quantityBasedPlu: packs(1) });
  const half = rungAs({ pluType: PluTypes.PARENT_CHILD, parentChildPlu: { plu: '31' } });
  it.each([
    ['ncr', constant('100'), constant('7'), '100-7'],
    ['ncr', combo, side, '900-2-55-31'],
    ['sicom', combo, side, '900-2-31-4'],
    ['ncr', combo, half, null],
    ['ncr', packed, constant('7'), null],
    ['brink', constant('100'), constant('7'), null],
  ])('is for %s what its till expects', (vendor, item, modifier, expected) => {
    expect(computeCompositeModifierPlu({ item, modifier, vendor })).toBe(expected);
  });
});

it.each([
  ['NCR', undefined, 'ncr'],
  ['PRODUCT_NUMBER', ServiceMode.CATERING_DELIVERY, 'productNumber'],
  ['Halvern', ServiceMode.DELIVERY, 'halvernDelivery'],
  ['', ServiceMode.DELIVERY, null],
])('knows the till "%s"', (vendor, serviceMode, expected) => {
  expect(getPosVendorFromStore({ pos: { vendor } }, serviceMode)).toBe(expected);
});
