import type { ReactNode } from 'react';

import { HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Spinner } from '@/ruv/components/spinner';
import { Text } from '@/ruv/components/text';

const RoundButton = Pressable.withConfig({
  size: '$13.5',
  borderRadius: 'full',
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'token.background-button-primary-default',
  _pressed: {
    bg: 'token.background-button-primary-hover',
    transform: [{ scale: 0.95 }],
  },
  _disabled: { bg: 'blackOpacity.30' },
});

const LoadingCircle = VStack.withConfig({
  size: '$13.5',
  borderRadius: 'full',
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'token.background-button-primary-default',
});

interface Props {
  icon: IconVariant;
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
}

/** A round button with its name below it. */
export function StoreActionsButton({
  icon,
  text,
  onPress,
  disabled = false,
  loading = false,
}: Props) {
  return (
    <VStack alignItems="center">
      {loading ? (
        <LoadingCircle accessible aria-label={text} aria-busy>
          <Spinner size="sm" color="token.icon-button-primary" />
        </LoadingCircle>
      ) : (
        <RoundButton
          role="button"
          aria-label={text}
          disabled={disabled}
          hitSlop={10}
          onPress={onPress}
        >
          <Icon
            variant={icon}
            color={disabled ? 'token.text-disabled' : 'token.icon-button-primary'}
            aria-hidden
          />
        </RoundButton>
      )}
      <Text
        variant="copyTwo"
        mt="$1"
        aria-hidden
        color={disabled || loading ? 'token.text-disabled' : 'token.text-default'}
      >
        {text}
      </Text>
    </VStack>
  );
}

/** Holds round buttons in one row. */
export const StoreActionsCard = ({ children }: { children: ReactNode }) => (
  <HStack width="full" justifyContent="center">
    {children}
  </HStack>
);
