import type { ReactNode } from 'react';

import { Box, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

const Frame = VStack.withConfig({
  bg: 'white',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
  overflow: 'hidden',
});
const Divider = Box.withConfig({ borderTopWidth: 1, borderColor: 'token.border-color-default' });
const Entry = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '56px',
  px: '$3',
  gap: '$3',
});

interface ListProps {
  /** What shows while the list is closed: the method that is chosen. */
  head: ReactNode;
  isOpen: boolean;
  /** Nothing where there is nothing else to choose. */
  toggle?: () => void;
  children: ReactNode[];
}

/** A framed list that folds up to the one that is chosen. */
export function MethodList({ head, isOpen, toggle, children }: ListProps) {
  const formatMessage = useFormatMessage();
  return (
    <Frame testID="payment-methods-container">
      <Box flexDirection="row" alignItems="center">
        <Box flex={1}>{head}</Box>
        {toggle ? (
          <IconButton
            testID="payment-options-display-toggle"
            aria-label={formatMessage({ id: 'selectPaymentMethodDrawer' })}
            aria-expanded={isOpen}
            icon={<Icon variant="select" style={{ transform: [{ scaleY: isOpen ? -1 : 1 }] }} />}
            onPress={toggle}
          />
        ) : null}
      </Box>
      {isOpen
        ? children.filter(Boolean).map((child, at) => <Divider key={at}>{child}</Divider>)
        : null}
    </Frame>
  );
}

interface EntryProps {
  icon: IconVariant;
  text: string;
  onPress?: () => void;
}

/** A row for something that isn't there yet. */
export const PaymentMethodAddNewItemOption = ({ icon, text, onPress }: EntryProps) => (
  <Entry isDisabled={!onPress} onPress={onPress}>
    <Icon variant={icon} size="lg" aria-hidden />
    <Text variant="copyOne" flexShrink={1}>
      {text}
    </Text>
  </Entry>
);
