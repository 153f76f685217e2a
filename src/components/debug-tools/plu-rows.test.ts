/*
 * Checks which codes and labels come out of each kind of till configuration, including gaps in the
 * content, an unknown kind and no configuration at all.
 */
import { getPluRows } from './plu-rows';

/**
 * Keeps only label and code, so the table says nothing about stacking and dividers.
 */
const read = (config: Parameters<typeof getPluRows>[0]) =>
  getPluRows(config).map(({ label, plu }) => [label, plu]);

// The null between two codes shows that a gap in the list is skipped and doesn't become an empty
// row.
it.each([
  [{ pluType: 'constantPlu', constantPlu: '12' }, [['constantPlu: 12', '12']]],
  [
    { pluType: 'multiConstantPlus', multiConstantPlus: [{ plu: '1' }, null, { plu: '2' }] },
    [
      ['PLU: 1', '1'],
      ['PLU: 2', '2'],
    ],
  ],
  [
    { pluType: 'parentChildPlu', parentChildPlu: { plu: '1', childPlu: '2' } },
    [
      ['Parent PLU: 1', '1'],
      ['Child PLU: 2', '2'],
      ['ParentChild PLU: 1-2', '1-2'],
    ],
  ],
  [
    { pluType: 'quantityBasedPlu', quantityBasedPlu: [{ plu: '6', quantity: 4 }] },
    [['PLU: 6 - QUANTITY: 4', '6']],
  ],
  [
    { pluType: 'sizeBasedPlu', sizeBasedPlu: { comboPlu: '9', comboSize: 'L' } },
    [['sizeBasedPlu: 9-L', '9-L']],
  ],
  // No code, so no price either.
  [{ pluType: 'sizeBasedPlu', sizeBasedPlu: { comboPlu: '9' } }, [['sizeBasedPlu: ', '']]],
  [{ pluType: 'another', constantPlu: '12' }, []],
  [undefined, []],
])('reads the codes of %j', (config, rows) => expect(read(config)).toEqual(rows));
