import { useState } from 'react';

import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import { useFormatMessage } from '@/state/intl/format-message';
import type { MappedModifier, ModifierMultiplier } from '@/state/menu/unified/modifiers';

import { ModifierListItem, type CardOption } from './modifier-list-item';
import type { ModifierProps } from './modifier-props';
import { SelectionQueue } from './selection-queue';

function useHeader({ name, quantity }: MappedModifier): string {
  const formatMessage = useFormatMessage();
  return formatMessage({ id: 'chooseItemAmount' }, { amount: quantity.max, itemName: name });
}

/** One of a list, such as a dressing. */
export function ModifierSingleChoice({ modifier, selections, onSelectionsChange }: ModifierProps) {
  // What the guest has to choose isn't chosen before.
  const isLeftAsItComes = modifier.quantity.min === 0 && Object.keys(selections).length === 0;
  const usualId = isLeftAsItComes ? modifier.defaultMultipliers[0] : undefined;
  const choose = (multiplier: ModifierMultiplier | undefined) => {
    if (!multiplier) return;
    const press = { shown: multiplier, chosen: multiplier };
    onSelectionsChange({ [multiplier.id]: 1 }, modifier, press);
  };
  return (
    <ListCardGroup
      header={useHeader(modifier)}
      items={modifier.multipliers}
      renderItem={({ item }) => (
        <ModifierListItem
          key={item.id}
          isOneOfMany
          content={item}
          itemValue={item}
          isSelected={item.id === usualId || Boolean(selections[item.id])}
          onListItemPress={choose}
        />
      )}
    />
  );
}

const createQuantityOptions = (max: number): CardOption[] =>
  Array.from({ length: max }, (_, at) => ({ label: String(at + 1), value: String(at + 1) }));

/** Several of a list, such as dips. */
export function ModifierMultipleChoices({
  modifier,
  selections,
  onSelectionsChange,
}: ModifierProps) {
  const [queue] = useState(() => new SelectionQueue(modifier.quantity.max, selections));
  const options = createQuantityOptions(modifier.quantity.max);
  const choose = (multiplier: ModifierMultiplier | undefined, value: string) => {
    if (!multiplier) return;
    const quantity = Number(value);
    const press = { shown: multiplier, chosen: multiplier, quantity };
    onSelectionsChange(queue.update(multiplier.id, quantity), modifier, press);
  };
  return (
    <ListCardGroup
      header={useHeader(modifier)}
      items={modifier.multipliers}
      renderItem={({ item }) => {
        const quantity = selections[item.id] ?? 0;
        return (
          <ModifierListItem
            // A card whose quantity changes shows its front again.
            key={`${item.id}-${quantity}`}
            content={item}
            itemValue={item}
            isSelected={quantity > 0}
            badgeContent={quantity > 0 ? String(quantity) : undefined}
            options={options}
            selectedOption={String(quantity)}
            onOptionPress={choose}
          />
        );
      }}
    />
  );
}
