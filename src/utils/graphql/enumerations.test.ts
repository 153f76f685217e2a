import { enumerations } from './enumerations';

test('a table knows its members by name and nothing else', () => {
  const { CartEntryType } = enumerations({ CartEntryType: 'Combo ComboSlot' });
  expect(CartEntryType).toEqual({ COMBO: 'Combo', COMBOSLOT: 'ComboSlot' });
  const others = ['', 'ComboSlot', 'constructor'];
  expect(others.filter((name) => CartEntryType?.[name] !== undefined)).toEqual([]);
});
