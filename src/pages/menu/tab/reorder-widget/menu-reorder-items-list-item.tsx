import { SelectionsList } from '@/components/cart/product-list-item/selections-list';
import { Picture } from '@/components/picture';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { CartEntryType } from '@/state/cart/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import type { OrderEntry } from './use-last-order';

const MOST_LINES = 2;

/** What was chosen in the product: a few changes a line each, many of them in one. */
function Selections({ itemSelections }: Pick<OrderEntry, 'itemSelections'>) {
  const isModifier = ({ type }: OrderEntry['itemSelections'][number]) =>
    type === CartEntryType.itemOptionModifier;
  const modifiers = itemSelections.filter(isModifier).map(({ element }) => element);
  const lines = modifiers.length > MOST_LINES ? [modifiers.join(', ')] : modifiers;
  return (
    <>
      {lines.map((line) => (
        <Text key={line} variant="copyTwo">
          {line}
        </Text>
      ))}
      <SelectionsList expandable selections={itemSelections.filter((one) => !isModifier(one))} />
    </>
  );
}

/** One product of the last order, and whether the restaurant has it. */
export function MenuReorderItemsListItem({ item }: { item: OrderEntry }) {
  const formatMessage = useFormatMessage();
  const { name, image, isAvailable, itemSelections, vendorConfigs } = item;
  const notice = formatMessage({ id: 'itemCurrentlyNotAvailable' });
  useLogUserErrorMessage({
    message: notice,
    logWhenTrue: !isAvailable,
    severity: LogUserErrorSeverity.Informational,
    context: { moreInfo: 'is-reorder-card', name, vendorConfigs },
  });
  return (
    <HStack gap="$3" px="$4" py="$3" alignItems="center">
      {image?.asset ? (
        <Picture image={image} alt="" width="60px" height="60px" objectFitContain />
      ) : null}
      <VStack flex={1}>
        <Text bold color={isAvailable ? 'token.text-default' : 'token.text-disabled'}>
          {name}
        </Text>
        {isAvailable ? (
          <Selections itemSelections={itemSelections} />
        ) : (
          <HStack gap="$1" alignItems="center">
            <Icon variant="infoFill" size="xs" aria-hidden />
            <Text variant="copyTwo" flexShrink={1}>
              {notice}
            </Text>
          </HStack>
        )}
      </VStack>
    </HStack>
  );
}
