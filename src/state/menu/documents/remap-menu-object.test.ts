import { getValidDataFromQuery } from './remap-menu-object';
import { comboOf, itemOf, modifierOf, rungAs, stepperOf } from './test-menu-objects';

it('shows a product as the variant of the menu has it, with whole modifiers', () => {
  const modifier = modifierOf('extra-pickles', {
    name: null,
    vendorConfigs: null,
    modifierMultiplier: {
      prefix: { locale: 'Extra' },
      vendorConfigs: rungAs('7'),
      modifier: { name: { locale: 'Pickles' }, vendorConfigs: rungAs('8') },
    },
  });
  const mainItem = itemOf('burger', { options: [stepperOf('pickles', { options: [modifier] })] });
  const received = { Combo: comboOf('meal', [], { mainItem }) };
  const remapped = getValidDataFromQuery(received as never, ({ name }) => ({
    name: { locale: `Midnight ${name?.locale}` },
  }));
  expect(remapped).toMatchObject({
    name: { locale: 'Midnight meal' },
    mainItem: {
      name: { locale: 'Midnight burger' },
      options: [
        {
          options: [
            {
              name: { locale: 'Extra Pickles' },
              quantity: 1,
              vendorConfigs: { sicom: { constantPlu: '7' }, ncr: null },
            },
          ],
        },
      ],
    },
  });
  expect(getValidDataFromQuery({ Item: null }, () => ({}))).toBeNull();
});
