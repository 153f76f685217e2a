import { useState } from 'react';

import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { SelectionLabel } from '@/state/cart/selection-labels';
import { useFormatMessage } from '@/state/intl/format-message';

const COLLAPSED_LENGTH = 2;

interface Props {
  selections: readonly SelectionLabel[];
  /** Long lists have a button that shows the rest; without it they say how many there are. */
  expandable?: boolean;
}

/** What was chosen in a product, a line each. */
export function SelectionsList({ selections, expandable = false }: Props) {
  const formatMessage = useFormatMessage();
  const [isExpanded, setIsExpanded] = useState(false);
  const hiddenCount = Math.max(0, selections.length - COLLAPSED_LENGTH);
  const shown = isExpanded ? selections : selections.slice(0, COLLAPSED_LENGTH);
  return (
    <VStack>
      {shown
        .filter(({ isDummyItem }) => !isDummyItem)
        .map(({ id, element }, position) => (
          <Text key={`${id}-${position}`} variant="copyTwo" testID={`modifiers-list-${id}`}>
            {element}
          </Text>
        ))}
      {hiddenCount > 0 && !expandable ? (
        <Text variant="copyTwo">
          {formatMessage({ id: 'amountMore' }, { amountMore: hiddenCount })}
        </Text>
      ) : null}
      {hiddenCount > 0 && expandable ? (
        <ActionButton
          size={ActionButtonSizes.SMALL}
          variant={ActionButtonVariants.TEXT_ONLY}
          alignSelf="flex-start"
          px="$0"
          _text={{ textDecorationLine: 'underline' }}
          aria-expanded={isExpanded}
          onPress={(event) => {
            // The row may lead somewhere.
            event?.stopPropagation?.();
            setIsExpanded(!isExpanded);
          }}
        >
          {formatMessage({ id: isExpanded ? 'showLess' : 'showMore' })}
        </ActionButton>
      ) : null}
    </VStack>
  );
}
