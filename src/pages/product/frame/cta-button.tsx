import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';

import { useProductTakeover } from './use-product-takeover';

interface Props {
  testID: string;
  label: string;
  /** Says more than the label to those who can't see the page. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** What analytics wants to know of a press besides the label. */
  eventAttributes?: Record<string, string>;
  onPress?: () => void;
}

/** The page's main button, in what the stepper leaves of the row. */
export function CtaButton({ label, ...button }: Props) {
  const { isTakeoverActive } = useProductTakeover();
  const { PRIMARY, PRIMARY_TAKEOVER } = ActionButtonVariants;
  return (
    <ActionButton {...button} flex={1} variant={isTakeoverActive ? PRIMARY_TAKEOVER : PRIMARY}>
      {label}
    </ActionButton>
  );
}
