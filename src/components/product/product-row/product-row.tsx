import type { ReactNode } from 'react';

import { HStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Pressable } from '@/ruv/components/pressable';
import { primitive } from '@/ruv/themes/zu/primitives';

const BORDER_BOTTOM_VALUE = 1;

const look = {
  flexDirection: 'row',
  flexGrow: 1,
  minHeight: '90px',
  px: '$4',
  py: '$2',
  gap: '$2',
  alignItems: 'center',
  justifyContent: 'space-between',
  borderBottomWidth: BORDER_BOTTOM_VALUE,
  borderColor: 'token.border-color-default',
} as const;
const ListItemContent = HStack.withConfig(look);
const ListItemButton = Pressable.withConfig(look);
const ListItemLink = LinkBase.withConfig(look);

export interface ProductRowProps {
  isClickable?: boolean;
  /** Leads to another page; it wins over `onProductClick`. */
  onNavigate?: () => void;
  onProductClick?: () => void;
  /** Heads the rows below it. */
  isHeader?: boolean;
  /** What a row without `onNavigate` is to a screen reader. */
  accessibilityRole?: 'button' | 'checkbox' | 'radio';
  accessibilityLabel?: string;
  accessibilitySelected?: boolean;
  accessibilityChecked?: boolean;
}

/** A row of a list of products. When it can be pressed, all of it can. */
export function ProductRow({
  isClickable = false,
  onNavigate,
  onProductClick,
  isHeader = false,
  accessibilityRole,
  accessibilityLabel,
  accessibilitySelected,
  accessibilityChecked,
  children,
}: ProductRowProps & { children: ReactNode }) {
  const ground = isHeader ? { bg: primitive.zu.$mayoEggWhite } : undefined;
  if (!isClickable) {
    return (
      <ListItemContent testID="product-list-item-content" {...ground}>
        {children}
      </ListItemContent>
    );
  }
  const shared = {
    ...ground,
    testID: 'product-list-item-button',
    'aria-label': accessibilityLabel,
    'aria-selected': accessibilitySelected,
    'aria-checked': accessibilityChecked,
  };
  if (onNavigate) {
    return (
      <ListItemLink {...shared} onPress={() => onNavigate()}>
        {children}
      </ListItemLink>
    );
  }
  return (
    <ListItemButton {...shared} role={accessibilityRole} onPress={() => onProductClick?.()}>
      {children}
    </ListItemButton>
  );
}
