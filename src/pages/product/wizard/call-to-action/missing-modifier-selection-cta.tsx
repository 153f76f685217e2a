import { useFormatMessage } from '@/state/intl/format-message';

import { CtaButton } from './cta-button';
import type { RequiredModifierInformation } from './required-modifier';

/** In place of the button: what the guest has to choose first. */
export function MissingModifierSelectionCta({
  modifierInformation: { modifier, modifierRemainingSelections: remaining, modifierQuantity },
}: {
  modifierInformation: RequiredModifierInformation;
}) {
  const formatMessage = useFormatMessage();
  const min = modifierQuantity.min ?? 0;
  const max = modifierQuantity.max ?? 0;
  const getLabel = () => {
    if (remaining === min) {
      const itemName = formatMessage({ id: max > 1 ? 'options' : 'option' });
      return formatMessage({ id: 'selectUpTo' }, { amount: max, itemName });
    }
    if (max > 1) return formatMessage({ id: 'selectRemaining' }, { amount: remaining });
    const itemName = modifier.name?.locale ?? '';
    return formatMessage({ id: 'selectSingleChoice' }, { amount: remaining, itemName });
  };
  return <CtaButton disabled testID="product-home-action-button" label={getLabel()} />;
}
