import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';

import { transformProductWizardStepToEventAttr, type ProductWizardStep } from './steps';

/** The header's two ways out, with the step that they leave. */
export const logHeaderClick = (
  component:
    | ClickEventComponentNames.PRODUCT_DETAIL_BACK_NAVIGATION
    | ClickEventComponentNames.PRODUCT_DETAIL_CLOSE,
  step: ProductWizardStep,
  comboSlotType?: string,
): void => {
  const name = transformProductWizardStepToEventAttr(step);
  logButtonClick({ attributes: { name, component, ...(comboSlotType && { comboSlotType }) } });
};

/** What the guest has answered to one of the page's questions, in the guest's words. */
export const logCTAEvent = (name: string): void =>
  logButtonClick({
    attributes: { component: ClickEventComponentNames.PRODUCT_DETAIL_CLOSE_ACTION_CTA, name },
  });

/** The main button, whose own words change with the price. */
export const logMainButtonClick = (
  name: 'Product Addition' | 'Product Update' | 'Update Picker',
): void =>
  logButtonClick(
    { attributes: { component: ClickEventComponentNames.BUTTON, name } },
    { logDuplicateClickEvent: true },
  );
