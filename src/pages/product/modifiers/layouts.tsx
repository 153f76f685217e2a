import {
  ListCardGroup,
  ListCardGroupVariant,
} from '@/components/product/product-card/list-card-group';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { groupModifiersByDisplayName, type DisplayGroup } from '@/state/menu/unified/classify';
import { isChoice, type MappedModifier } from '@/state/menu/unified/modifiers';
import { NO_SELECTIONS, type SlotSelection } from '@/state/menu/unified/slot-selections';

import { Modifier } from './modifier';
import type { ModifierProps } from './modifier-props';

interface Props {
  modifiers: MappedModifier[];
  slotSelections: SlotSelection;
  onModifierSelectionChange: ModifierProps['onSelectionsChange'];
  /** The lists to choose from come before what could be added. */
  areChoicesFirst?: boolean;
}

const CHOICES_FIRST: readonly DisplayGroup['key'][] = ['included', 'empty', 'addons'];

const GroupsCustomizationModifiersContainer = VStack.withConfig({
  width: 'full',
  py: '$4',
  gap: '$6',
});
const ModifiersCustomizationContainer = VStack.withConfig({
  width: 'full',
  my: '$2',
  py: '$3',
  gap: '$4',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
});

interface ModifierGroupProps extends Pick<DisplayGroup, 'displayGroupName' | 'modifiers'> {
  onModifierSelectionChange: ModifierProps['onSelectionsChange'];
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
      onSelectionsChange={onModifierSelectionChange}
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
  areChoicesFirst = false,
}: Props) => (
  <GroupsCustomizationModifiersContainer>
    {groupModifiersByDisplayName(modifiers, slotSelections.modifiers)
      .filter((group) => group.modifiers.length > 0)
      .toSorted((one, other) =>
        areChoicesFirst ? CHOICES_FIRST.indexOf(one.key) - CHOICES_FIRST.indexOf(other.key) : 0,
      )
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
  const draw = (modifier: MappedModifier) => (
    <Modifier
      key={modifier.id}
      modifier={modifier}
      selections={slotSelections.modifiers[modifier.id] ?? NO_SELECTIONS}
      onSelectionsChange={onModifierSelectionChange}
    />
  );
  return (
    <ModifiersCustomizationContainer>
      <ListCardGroup
        isFullContainer
        variant={ListCardGroupVariant.SINGLE}
        header={formatMessage({ id: 'customizations' })}
        items={modifiers.filter((modifier) => !isChoice(modifier))}
        renderItem={({ item }) => draw(item)}
      />
      {modifiers.filter(isChoice).map(draw)}
    </ModifiersCustomizationContainer>
  );
}
