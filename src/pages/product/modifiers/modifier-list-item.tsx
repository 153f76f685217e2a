import { memo } from 'react';

import { ProductCard } from '@/components/product/product-card/product-card';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { ModifierMultiplier } from '@/state/menu/unified/modifiers';

export interface CardOption {
  label: string;
  labelSuffix?: string;
  value: string;
}

interface Props {
  /** What the card shows: the modifier, or one of its choices. */
  content: { name: string; image?: string };
  /** What the card's price and calories are of. */
  itemValue?: ModifierMultiplier;
  badgeContent?: string;
  isSelected: boolean;
  /** One of several that exclude each other. */
  isOneOfMany?: boolean;
  /** On the card's back, which a tap turns up. */
  options?: CardOption[];
  selectedOption?: string;
  onListItemPress?: (itemValue: ModifierMultiplier | undefined) => void;
  onOptionPress?: (itemValue: ModifierMultiplier | undefined, value: string) => void;
}

/** One card of a modifier's control. */
export const ModifierListItem = memo(function ModifierListItem({
  content,
  itemValue,
  badgeContent,
  isSelected,
  isOneOfMany = false,
  options,
  selectedOption,
  onListItemPress,
  onOptionPress,
}: Props) {
  const formatCalories = useFormatCalories();
  // What is left off has no calories of its own to tell. A choice has, also when it names no amount.
  const isLeftOff = content !== itemValue && itemValue?.multiplier === 0;
  return (
    <ProductCard
      badgeContent={badgeContent}
      isSelected={isSelected}
      accessibilityRole={isOneOfMany ? 'radio' : 'button'}
      accessibilitySelected={isSelected}
      productProps={{
        name: content.name,
        image: content.image,
        price: itemValue?.price,
        calories: isLeftOff ? '' : formatCalories(itemValue?.nutrition?.calories?.def ?? 0),
      }}
      options={options}
      selectedOption={selectedOption}
      onProductPress={() => onListItemPress?.(itemValue)}
      onOptionPress={onOptionPress && ((value) => onOptionPress(itemValue, value))}
    />
  );
});
