import { useState } from 'react';

import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { PickerAspectsUpdateDialog } from '../../frame/questions';
import { SelectorContainer } from '../../frame/step-frame';
import { useProductWizardContext } from '../context';

import { getPickerAspects } from './aspect-options';
import { PickerAspectOption } from './picker-aspect-option';

/** One thing that a picker asks, such as the size. */
export function PickerAspectSelector({
  pickerAspectId,
  isFirstAspect,
}: {
  pickerAspectId: string;
  isFirstAspect: boolean;
}) {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { pickerSelections, selectPickerAspectOption, isAnySlotCustomized } =
    useProductWizardContext();
  /** The option that waits for the guest's yes. */
  const [pendingId, setPendingId] = useState<string>();
  const { pickerAspect, pickerAspectOptions } = getPickerAspects(
    indexedMenu,
    posServiceMode,
    pickerAspectId,
  );
  const choose = (optionId: string) => {
    if (pickerSelections[pickerAspectId] === optionId) return;
    if (isAnySlotCustomized()) setPendingId(optionId);
    else selectPickerAspectOption(pickerAspectId, optionId);
  };
  return (
    <SelectorContainer>
      <ListCardGroup
        header={pickerAspect.name?.locale ?? undefined}
        items={pickerAspectOptions}
        renderItem={({ item: { aspectOption, defaultProduct, upcharge } }) => (
          <PickerAspectOption
            key={aspectOption.id}
            aspectOption={aspectOption}
            product={defaultProduct}
            upcharge={upcharge}
            showPriceUpcharge={!isFirstAspect}
            selected={pickerSelections[pickerAspectId] === aspectOption.id}
            onSelected={() => choose(aspectOption.id)}
          />
        )}
      />
      <PickerAspectsUpdateDialog
        showDialog={pendingId !== undefined}
        onConfirm={() => {
          if (pendingId) selectPickerAspectOption(pickerAspectId, pendingId);
          setPendingId(undefined);
        }}
        onCancel={() => setPendingId(undefined)}
        onDismiss={() => setPendingId(undefined)}
      />
    </SelectorContainer>
  );
}
