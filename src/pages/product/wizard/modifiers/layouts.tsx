import {
  ListCardGroup,
  ListCardGroupVariant,
} from '@/components/product/product-card/list-card-group';
import { Box, VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { groupModifiersByDisplayName, type DisplayGroup } from '@/state/menu/unified/classify';
import { isChoice, type MappedModifier } from '@/state/menu/unified/modifiers';
import type { ModifierQuantities, SlotSelection } from '@/state/menu/unified/slot-selections';

import { Modifier } from './modifier';

type OnModifierSelectionChange = (selections: ModifierQuantities, modifier: MappedModifier) => void;

interface Props {
  modifiers: MappedModifier[];
  slotSelections: SlotSelection;
  onModifierSelectionChange: OnModifierSelectionChange;
}

const GroupsCustomizationModifiersContainer = VStack.withConfig({
  width: 'full',
  py: '$4',
  gap: '$6',
});
const ModifiersCustomizationContainer = Box.withConfig({
  width: 'full',
  my: '$2',
  py: '$3',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
});

interface ModifierGroupProps extends Pick<DisplayGroup, 'displayGroupName' | 'modifiers'> {
  onModifierSelectionChange: OnModifierSelectionChange;
}

/** Modifiers of one kind under a heading. A list to choose from has its own. */
function ModifierGroup({
  displayGroupName,
  modifiers,
  onModifierSelectionChange,
}: ModifierGroupProps) {
  const formatMessage = useFormatMessage();
  const draw = ({ modifier, selections }: DisplayGroup['modifiers'][number]) => (
    <Modifier
      key={modifier.id}
      modifier={modifier}
      selections={selections}
      onSelectionsChange={(changed) => onModifierSelectionChange(changed, modifier)}
    />
  );
  if (modifiers.every(({ modifier }) => isChoice(modifier))) return modifiers.map(draw);
  return (
    <ListCardGroup
      header={displayGroupName && formatMessage({ id: displayGroupName })}
      items={modifiers}
      renderItem={({ item }) => draw(item)}
    />
  );
}

/** What is on the item, what could be, and the lists to choose from. */
export const GroupsCustomizationModifiers = ({
  modifiers,
  slotSelections,
  onModifierSelectionChange,
}: Props) => (
  <GroupsCustomizationModifiersContainer>
    {groupModifiersByDisplayName(modifiers, slotSelections.modifiers)
      .filter((group) => group.modifiers.length > 0)
      .map(({ key, ...group }) => (
        <ModifierGroup key={key} {...group} onModifierSelectionChange={onModifierSelectionChange} />
      ))}
  </GroupsCustomizationModifiersContainer>
);

/** All modifiers in one frame, below the side or drink that they belong to. */
export function FlatCustomizationModifiers({
  modifiers,
  slotSelections,
  onModifierSelectionChange,
}: Props) {
  const formatMessage = useFormatMessage();
  return (
    <ModifiersCustomizationContainer>
      <ListCardGroup
        isFullContainer
        variant={ListCardGroupVariant.SINGLE}
        header={formatMessage({ id: 'customizations' })}
        items={modifiers}
        renderItem={({ item }) => (
          <Modifier
            key={item.id}
            modifier={item}
            selections={slotSelections.modifiers[item.id] ?? {}}
            onSelectionsChange={(changed) => onModifierSelectionChange(changed, item)}
          />
        )}
      />
    </ModifiersCustomizationContainer>
  );
}
