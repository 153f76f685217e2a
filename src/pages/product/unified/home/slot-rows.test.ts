import { indexTestMenu } from '@/state/menu/unified/test-menu';

import { getProductSelections } from './slot-rows';

it.each([
  ['no-onions', ['No Onions']],
  ['extra-onions', ['Regular Onions']],
])('a row names what is chosen, the usual thing too: %s', (chosen, names) => {
  const menu = indexTestMenu();
  const modifiers = { onions: { [chosen]: 1 } };
  const selections = getProductSelections(menu, 'pickup', menu.get('burger'), modifiers);
  expect(selections.map(({ name }) => name)).toEqual(names);
});
