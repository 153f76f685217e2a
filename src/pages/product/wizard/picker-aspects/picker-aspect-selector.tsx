import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import { useFormatMessage } from '@/state/intl/format-message';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { useProductWizardContext } from '../context';
import { BodyComponent } from '../detail/body-component';
import { SelectorContainer } from '../step-frame';

import { getPickerAspects } from './aspect-options';
import { PickerAspectOption } from './picker-aspect-option';

/** Asks before another choice undoes what the guest has changed on the product. */
function PickerAspectsUpdateDialog({
  showDialog,
  onConfirm,
  onCancel,
}: {
  showDialog: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}) {
  const formatMessage = useFormatMessage();
  return (
    <ConfirmDialog
      showDialog={showDialog}
      modalAppearanceEventMessage="Confirmation: Picker Aspect will Reset Customizations to Default"
      bodyComponent={
        <BodyComponent
          heading={formatMessage({ id: 'productDetailResetHeading' })}
          content={formatMessage({ id: 'productDetailResetContent' })}
        />
      }
      confirmLabel={formatMessage({ id: 'reset' })}
      cancelLabel={formatMessage({ id: 'discard' })}
      onConfirm={onConfirm}
      onCancel={onCancel}
      onDismiss={onCancel}
    />
  );
}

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
      />
    </SelectorContainer>
  );
}
