import { Divider } from '@/ruv/components/box';
import type { WithVendorConfigs } from '@/state/menu/pos-vendors';
import type { LocaleField } from '@/utils/intl/content-locale';

import { DebugToolButton, useDebugToolPosVendor } from './index';
import { SelectedItemDebug } from './selected-item-debug';

interface Props {
  addOn: WithVendorConfigs & { _id: string; _type?: string | null; name?: LocaleField | null };
}

/** Stands above each of the small things that go with an order. */
export function AddExtrasDebug({ addOn }: Props) {
  const { storePosVendor } = useDebugToolPosVendor();
  return (
    <DebugToolButton
      text="View Condiments info"
      onOpenEventMessage="Menu Debug Tool: Add Condiments"
    >
      <SelectedItemDebug
        selectedItemVendorConfig={addOn}
        productName={addOn.name?.locale ?? ''}
        posVendor={storePosVendor}
        selectedItemType={addOn._type ?? ''}
      />
      <Divider my="$2" />
    </DebugToolButton>
  );
}
