import { indexTestMenu } from '@/state/menu/unified/test-menu';

import { getProductSelections } from './slot-rows';

it.each([
  ['no-onions', []],
  ['extra-onions', ['Regular Onions']],
])('a row names only what differs from how the item comes: %s', (chosen, names) => {
  const menu = indexTestMenu();
  const modifiers = { onions: { [chosen]: 1 } };
  const selections = getProductSelections(menu, 'pickup', menu.get('burger'), modifiers);
  expect(selections.map(({ name }) => name)).toEqual(names);
});
