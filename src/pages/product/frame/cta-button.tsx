import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useRoute } from '@/utils/routing/use-route';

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
  const { isTakeoverActive } = useAppTakeoverPdp(useRoute().params.id ?? '');
  const { PRIMARY, PRIMARY_TAKEOVER } = ActionButtonVariants;
  return (
    <ActionButton {...button} flex={1} variant={isTakeoverActive ? PRIMARY_TAKEOVER : PRIMARY}>
      {label}
    </ActionButton>
  );
}
