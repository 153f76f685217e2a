import { HStack } from '@/ruv/components/box';
import { Icon, type IconProps } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';

interface Props {
  message: string;
  iconFillColor?: IconProps['color'];
}

/** A short word on what can't be done, such as paying with a phone's wallet. */
export const WarningMessage = ({ message, iconFillColor }: Props) => (
  <HStack gap="$2">
    <Icon
      testID="error-icon"
      variant="error"
      size="4"
      {...(iconFillColor ? { color: iconFillColor } : undefined)}
      aria-hidden
    />
    <Text variant="copyTwo" flex={1}>
      {message}
    </Text>
  </HStack>
);
