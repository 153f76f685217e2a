import { useRef, useState } from 'react';

import { Box, HStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';

export const accordionItemTestIds = {
  accordionItemTestId: 'accordion-item',
  accordionActivatorButtonTestId: 'accordion-item-activation-button',
  accordionItemTitleTestId: 'accordion-item-title',
  accordionItemContentTestId: 'accordion-item-content',
} as const;

export type OnInteract = (isActive: boolean, isFirstInteraction: boolean) => void;

/** Whether an item is open; its first toggle is told apart from later ones. */
export function useAccordionItem({ onInteract }: { onInteract?: OnInteract } = {}) {
  const [isActive, setIsActive] = useState(false);
  const isFirst = useRef(true);
  const handleToggle = (forced?: boolean) => {
    const next = forced ?? !isActive;
    setIsActive(next);
    onInteract?.(next, isFirst.current);
    isFirst.current = false;
  };
  return { isActive, handleToggle };
}

export const AccordionWrapper = Box.withConfig({
  mx: '$4',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});

export const AccordionActivatorButton = Pressable.withConfig({
  width: 'full',
  py: '$4',
  px: '$8',
  bg: 'transparent',
});

export const SpreadContentContainer = HStack.withConfig({
  width: 'full',
  justifyContent: 'space-between',
  alignItems: 'center',
});

export const AccordionContentWrapper = Box.withConfig({
  width: 'full',
  mt: '$8',
  mr: '$4',
  mb: '$4',
  px: '$8',
});
