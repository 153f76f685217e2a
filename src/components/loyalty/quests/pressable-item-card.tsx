import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable, type PressableProps } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { useMenuCalories } from '@/state/menu/calories/format-calories';
import { useFormatMoney } from '@/state/ui/money';

interface PressableItemCardProps extends Omit<PressableProps, 'children'> {
  image?: ImageReference | null;
  altImage?: string;
  name: string;
  /** In cents, or in words. */
  price?: number | string;
  calories?: number;
  icon?: IconVariant;
  disabled?: boolean;
}

function ItemCard({
  image,
  altImage = '',
  name,
  price,
  calories,
  icon,
  disabled = false,
  ...row
}: PressableItemCardProps) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const { formatCalories } = useMenuCalories();
  const cost = typeof price === 'number' ? formatCurrencyForLocale(price) : price;
  const facts = [cost, calories === undefined ? '' : formatCalories(calories)];
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="$3"
      p="$3"
      isDisabled={disabled}
      {...row}
    >
      <HStack flex={1} alignItems="center" gap="$3" opacity={disabled ? 0.5 : 1}>
        {image ? (
          <Picture image={image} alt={altImage} width="64px" height="64px" objectFitContain />
        ) : null}
        <VStack flex={1}>
          <Text bold>{name}</Text>
          <Text variant="copyTwo" color="token.text-disabled">
            {facts.filter(Boolean).join('  ')}
          </Text>
        </VStack>
      </HStack>
      {icon ? <Icon variant={icon} size="md" aria-hidden /> : null}
    </Pressable>
  );
}

/** A product as a row that leads to it. */
export const PressableItemCard = addWithConfig(ItemCard);
