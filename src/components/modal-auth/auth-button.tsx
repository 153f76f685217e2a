import { memo, type ReactElement } from 'react';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';

/** The ways to sign in stand below each other: whatever their icons, they are equally high. */
export const WayInButton = ActionButton.withConfig({
  fullWidth: true,
  keepIconSize: true,
  variant: ActionButtonVariants.OUTLINE,
  color: Styles.color.black,
  borderColor: Styles.color.black,
  minHeight: '44px',
  my: '$2',
});

interface AuthButtonProps {
  icon: ReactElement;
  label: string;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One way to sign in, beside others. */
export function AuthButton({
  icon,
  label,
  loading = false,
  disabled = false,
  onPress,
}: AuthButtonProps) {
  return (
    <WayInButton
      leftIcon={icon}
      isLoading={loading}
      disabled={disabled || loading}
      onPress={onPress}
    >
      {label}
    </WayInButton>
  );
}

interface AuthActionsProps {
  eventName?: string;
  primaryActionDisabled?: boolean;
  primaryActionIsLoading?: boolean;
  primaryActionLabel: string;
  primaryActionQaId?: string;
  onPress: () => void;
}

/** The button that sends an account form. */
export const AuthActions = memo(function AuthActions({
  eventName,
  primaryActionDisabled = false,
  primaryActionIsLoading = false,
  primaryActionLabel,
  primaryActionQaId,
  onPress,
}: AuthActionsProps) {
  return (
    <Box mt="$4">
      <ActionButton
        fullWidth
        eventName={eventName}
        testID={primaryActionQaId}
        isLoading={primaryActionIsLoading}
        disabled={primaryActionDisabled}
        onPress={onPress}
      >
        {primaryActionLabel}
      </ActionButton>
    </Box>
  );
});
