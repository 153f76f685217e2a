import { memo } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import {
  getMultiplierLabel,
  getSelectedMultiplier,
  isMultiplierVisuallySelected,
  ModifierType,
  type ModifierMultiplier,
} from '@/state/menu/unified/modifiers';
import { useFormatMoney } from '@/state/ui/money';

import { ModifierMultipleChoices, ModifierSingleChoice } from './choices';
import { ModifierListItem } from './modifier-list-item';
import type { ModifierProps } from './modifier-props';

function usePriceSuffix() {
  const { formatCurrencyForLocale } = useFormatMoney();
  return ({ price }: ModifierMultiplier) =>
    price > 0 ? `+${formatCurrencyForLocale(price)}` : undefined;
}

/** Takes one amount of the modifier in place of the one before. */
const choose =
  ({ modifier, onSelectionsChange }: ModifierProps) =>
  (shown: ModifierMultiplier | undefined, id: string) => {
    const chosen = modifier.multipliers.find((multiplier) => multiplier.id === id);
    if (chosen) onSelectionsChange({ [id]: 1 }, modifier, { shown, chosen });
  };

/** How much of it: none, light, regular, extra. */
export function ModifierNonNumeric(props: ModifierProps) {
  const { modifier, selections } = props;
  const getSuffix = usePriceSuffix();
  const selected = getSelectedMultiplier(modifier, selections);
  const isSelected = selected !== undefined && isMultiplierVisuallySelected(selected);
  const haveNames = modifier.multipliers.every(({ prefix }) => prefix);
  return (
    <ModifierListItem
      content={modifier}
      itemValue={selected}
      isSelected={isSelected}
      badgeContent={isSelected ? getMultiplierLabel(haveNames, selected) : undefined}
      options={modifier.multipliers.map((multiplier) => ({
        label: getMultiplierLabel(haveNames, multiplier),
        labelSuffix: getSuffix(multiplier),
        value: multiplier.id,
      }))}
      selectedOption={selected?.id}
      onOptionPress={choose(props)}
    />
  );
}

/** With or without it. */
export function ModifierCheckbox(props: ModifierProps) {
  const { modifier, selections } = props;
  const formatMessage = useFormatMessage();
  const getSuffix = usePriceSuffix();
  const selected = getSelectedMultiplier(modifier, selections);
  const isSelected = selected?.multiplier === 1;
  return (
    <ModifierListItem
      content={modifier}
      itemValue={selected}
      isSelected={isSelected}
      badgeContent={isSelected ? formatMessage({ id: 'regular' }) : undefined}
      options={modifier.multipliers
        .toSorted((one, other) => one.multiplier - other.multiplier)
        .map((multiplier) => ({
          label: formatMessage({ id: multiplier.multiplier === 0 ? 'no' : 'regular' }),
          labelSuffix: getSuffix(multiplier),
          value: multiplier.id,
        }))}
      selectedOption={selected?.id}
      onOptionPress={choose(props)}
    />
  );
}

/**
 * One modifier with the control that fits what can be chosen in it. An item has many, of which a tap
 * changes one.
 */
export const Modifier = memo(function Modifier(props: ModifierProps) {
  switch (props.modifier.type) {
    case ModifierType.NON_NUMERIC:
      return <ModifierNonNumeric {...props} />;
    case ModifierType.CHECKBOX:
      return <ModifierCheckbox {...props} />;
    case ModifierType.SINGLE_CHOICE:
      return <ModifierSingleChoice {...props} />;
    case ModifierType.MULTIPLE_CHOICE:
      return <ModifierMultipleChoices {...props} />;
    default:
      return null;
  }
});
