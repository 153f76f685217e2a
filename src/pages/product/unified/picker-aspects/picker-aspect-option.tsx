import { ProductCard } from '@/components/product/product-card/product-card';
import { formatCalorieRange } from '@/state/menu/calories/calories';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { stringifySanityImage } from '@/state/menu/unified/images';
import type { MenuEntryDto, PriceDto } from '@/state/menu/unified/menu-entry';
import { getEntryPrice } from '@/state/menu/unified/products';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { getAspectOptionMinMaxCalories, sanitizeAspectOptionName } from './aspect-options';

interface Props {
  aspectOption: MenuEntryDto;
  product: MenuEntryDto;
  selected: boolean;
  onSelected: () => void;
  /** Says what it costs more than the others, instead of what the product costs. */
  showPriceUpcharge: boolean;
  upcharge?: PriceDto | null;
}

export function PickerAspectOption({
  aspectOption,
  product,
  selected,
  onSelected,
  showPriceUpcharge,
  upcharge,
}: Props) {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const formatFn = useFormatCalories();
  const calories = getAspectOptionMinMaxCalories(indexedMenu, posServiceMode, aspectOption.id);
  return (
    <ProductCard
      isFlippable={false}
      isSelected={selected}
      accessibilityRole="radio"
      accessibilitySelected={selected}
      productProps={{
        name: sanitizeAspectOptionName(aspectOption.name?.locale),
        image: stringifySanityImage(aspectOption.image) ?? stringifySanityImage(product.image),
        price: showPriceUpcharge
          ? (upcharge?.[posServiceMode] ?? undefined)
          : getEntryPrice(product, posServiceMode),
        showPriceUpcharge,
        calories: formatCalorieRange({ ...calories, formatFn }),
      }}
      onProductPress={onSelected}
    />
  );
}
