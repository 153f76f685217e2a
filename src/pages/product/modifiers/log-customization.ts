import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';

export const logProductModifierCustomization = (
  name: string,
  headerText: string,
  componentId: string,
  quantity?: number,
): void =>
  logButtonClick(
    {
      attributes: {
        component: ClickEventComponentNames.PRODUCT_MODIFIER_CUSTOMIZATION,
        componentId,
        headerText,
        name,
        ...(quantity && { quantity }),
      },
    },
    { logDuplicateClickEvent: true },
  );
