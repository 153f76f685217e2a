import { Icon } from '@/ruv/components/icon';
import { LinkBase } from '@/ruv/components/link-base';
import { Header } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';

interface Props {
  messageId: Exclude<MessageId, never>;
  onPress: () => void;
  withBorder?: boolean;
}

/** A row that leads to more about the product. */
export function TextWithArrowButton({ messageId, onPress, withBorder = false }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <LinkBase
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight="48px"
      gap="$2"
      borderBottomWidth={withBorder ? 1 : 0}
      borderColor="token.border-color-default"
      onPress={() => onPress()}
    >
      <Header variant="headerFour" accessibilityLevel={3} flexShrink={1} mb="$0">
        {formatMessage({ id: messageId })}
      </Header>
      <Icon variant="next" aria-hidden />
    </LinkBase>
  );
}
