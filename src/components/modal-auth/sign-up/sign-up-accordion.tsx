import { useEffect, useEffectEvent, type ReactNode } from 'react';

import {
  AccordionActivatorButton,
  accordionItemTestIds,
  SpreadContentContainer,
  useAccordionItem,
} from '@/components/accordion';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';

interface SignupAccordionProps {
  id: string;
  title: string;
  /** Forces the section open or closed whenever it changes. */
  isOpen: boolean;
  disabled?: boolean;
  onInteract?: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A part of the form that guests may leave alone. */
export function SignupAccordion({
  id,
  title,
  isOpen,
  disabled = false,
  onInteract,
  children,
}: SignupAccordionProps) {
  const { isActive, handleToggle } = useAccordionItem({ onInteract });
  const force = useEffectEvent((forced: boolean) => {
    if (forced !== isActive) handleToggle(forced);
  });
  useEffect(() => force(isOpen), [isOpen]);

  return (
    <Box testID={accordionItemTestIds.accordionItemTestId}>
      <AccordionActivatorButton
        testID={accordionItemTestIds.accordionActivatorButtonTestId}
        px="0"
        role="button"
        isDisabled={disabled}
        aria-expanded={isActive}
        aria-controls={`${id}-section`}
        onPress={() => handleToggle()}
      >
        <SpreadContentContainer>
          <Text
            id={id}
            variant="copyTwo"
            flexShrink={1}
            testID={accordionItemTestIds.accordionItemTitleTestId}
          >
            {title}
          </Text>
          <Icon variant={isActive ? 'collapse' : 'select'} aria-hidden />
        </SpreadContentContainer>
      </AccordionActivatorButton>
      {isActive ? (
        <Box
          id={`${id}-section`}
          aria-labelledby={id}
          mb="$4"
          testID={accordionItemTestIds.accordionItemContentTestId}
        >
          {children}
        </Box>
      ) : null}
    </Box>
  );
}
