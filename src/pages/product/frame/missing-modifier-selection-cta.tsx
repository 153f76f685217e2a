import { useFormatMessage } from '@/state/intl/format-message';

import { CtaButton } from './cta-button';

interface Props {
  testID?: string;
  /** Of the list to choose from. */
  name: string;
  /** How many have to be chosen, and how many can be. */
  min: number;
  max: number;
  /** How many are still missing. */
  remaining: number;
}

/** In place of the button: what the guest has to choose first. */
export function MissingModifierSelectionCta({
  testID = 'product-home-action-button',
  name,
  min,
  max,
  remaining,
}: Props) {
  const formatMessage = useFormatMessage();
  const getLabel = () => {
    if (remaining === min) {
      const itemName = formatMessage({ id: max > 1 ? 'options' : 'option' });
      return formatMessage({ id: 'selectUpTo' }, { amount: max, itemName });
    }
    if (max > 1) return formatMessage({ id: 'selectRemaining' }, { amount: remaining });
    return formatMessage({ id: 'selectSingleChoice' }, { amount: remaining, itemName: name });
  };
  return <CtaButton disabled testID={testID} label={getLabel()} />;
}
