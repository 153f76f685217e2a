import { createTestMenu, entryOf, indexTestMenu } from '@/state/menu/unified/test-menu';

import { getProductSelections } from './slot-rows';

it.each([
  ['no-onions', 'Onions', ['No Onions']],
  ['extra-onions', 'Onions', ['Regular Onions']],
  ['many-onions', 'Onion', ['Many onions']],
])('a row names what is chosen, the usual thing too: %s', (chosen, group, names) => {
  const options = ['no-onions', 'extra-onions', 'many-onions'];
  const menu = indexTestMenu({
    entries: [
      ...createTestMenu().entries!,
      entryOf('MODIFIER', 'many-onions', [], { name: { locale: 'Many onions' } }),
      entryOf('MODIFIER_GROUP', 'onions', options, { name: { locale: group } }),
    ],
  });
  const modifiers = { onions: { [chosen]: 1 } };
  const selections = getProductSelections(menu, 'pickup', menu.get('burger'), modifiers);
  expect(selections.map(({ name }) => name)).toEqual(names);
});
