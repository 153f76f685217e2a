import { PluTypes, type VendorConfig, type VendorConfigs } from '../pos-vendors';
import type {
  MenuCombo,
  MenuComboSlot,
  MenuComboSlotOption,
  MenuItem,
  MenuItemOption,
  MenuModifier,
  MenuPicker,
} from './menu-data';

/** For tests: objects of the older menu, each rung up under its own id unless said otherwise. */

export const TEST_VENDOR = 'sicom';

export const rungAs = (config: string | VendorConfig) =>
  ({
    [TEST_VENDOR]:
      typeof config === 'string' ? { pluType: PluTypes.CONSTANT, constantPlu: config } : config,
  }) satisfies VendorConfigs as MenuItem['vendorConfigs'];

export const modifierOf = (key: string, more: Partial<MenuModifier> = {}): MenuModifier => ({
  _key: key,
  _type: 'itemOptionModifier',
  name: { locale: key },
  vendorConfigs: rungAs(key),
  ...more,
});

/** One to choose more or less of: 0, 1 (the usual) and 2 times. */
export const stepperOf = (key: string, more: Partial<MenuItemOption> = {}): MenuItemOption => ({
  _key: key,
  _type: 'itemOption',
  name: { locale: key },
  componentStyle: 'stepper',
  maxAmount: 1,
  options: [0, 1, 2].map((multiplier) =>
    modifierOf(`${key}-${multiplier}`, {
      default: multiplier === 1,
      modifierMultiplier: { multiplier },
    }),
  ),
  ...more,
});

export const itemOf = (id: string, more: Partial<MenuItem> = {}): MenuItem => ({
  _id: id,
  _type: 'item',
  name: { locale: id },
  vendorConfigs: rungAs(id),
  options: [],
  ...more,
});

export const slotOf = (
  id: string,
  items: (MenuItem | MenuComboSlotOption)[],
  more: Partial<MenuComboSlot> = {},
): MenuComboSlot => ({
  _id: id,
  _type: 'comboSlot',
  minAmount: 1,
  maxAmount: 1,
  vendorConfigs: rungAs({ pluType: PluTypes.IGNORE }),
  options: items.map((one, at) =>
    '_id' in one
      ? {
          _key: one._id,
          defaultAmount: at === 0 ? 1 : 0,
          maxAmount: 1,
          enableUpsellPricing: true,
          option: one,
        }
      : one,
  ),
  ...more,
});

export const comboOf = (
  id: string,
  slots: MenuComboSlot[],
  more: Partial<MenuCombo> = {},
): MenuCombo => ({
  _id: id,
  _type: 'combo',
  name: { locale: id },
  vendorConfigs: rungAs(id),
  options: slots,
  ...more,
});

/** A picker of one aspect, "size", whose values are the products' ids. */
export const pickerOf = (id: string, products: (MenuItem | MenuCombo)[]): MenuPicker => ({
  _id: id,
  _type: 'picker',
  pickerAspects: [
    {
      _id: 'size',
      _type: 'pickerAspect',
      pickerAspectOptions: products.map(({ _id }) => ({ identifier: _id })),
    },
  ],
  pickerDefaults: products.slice(0, 1).map(({ _id }) => toMapping(_id)),
  options: products.map((option) => ({
    _type: 'pickerOption',
    _key: option._id,
    pickerItemMappings: [toMapping(option._id)],
    option,
  })),
});

const toMapping = (pickerAspectValueIdentifier: string) => ({
  pickerAspect: { _id: 'size' },
  pickerAspectValueIdentifier,
});
