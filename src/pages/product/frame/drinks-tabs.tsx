import { HStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { DrinkCategory } from '@/state/menu/unified/classify';

const LABELS = {
  [DrinkCategory.SOFTS]: 'softs',
  [DrinkCategory.SHAKES]: 'shakes',
  [DrinkCategory.FROZENS]: 'frozens',
  [DrinkCategory.OTHERS]: 'others',
} as const;

const DrinksTabsWrapper = HStack.withConfig({
  testID: 'product-customization-drinks-tabs',
  width: 'full',
  role: 'tablist',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});
const DrinksTabLink = Pressable.withConfig({
  role: 'tab',
  flex: 1,
  minHeight: 12,
  px: '$1',
  alignItems: 'center',
  justifyContent: 'center',
  borderBottomWidth: 3,
});
const DrinksTabLinkText = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });

export const ProductCustomizationDrinksTabs = ({
  categories,
  activeTab,
  onTabPress,
}: {
  categories: DrinkCategory[];
  activeTab: DrinkCategory;
  onTabPress: (category: DrinkCategory) => void;
}) => {
  const formatMessage = useFormatMessage();
  return (
    <DrinksTabsWrapper>
      {categories.map((category) => {
        const isActive = category === activeTab;
        return (
          <DrinksTabLink
            key={category}
            aria-selected={isActive}
            borderColor={isActive ? 'token.icon-active' : 'transparent'}
            onPress={() => onTabPress(category)}
          >
            <DrinksTabLinkText bold={isActive}>
              {formatMessage({ id: LABELS[category] })}
            </DrinksTabLinkText>
          </DrinksTabLink>
        );
      })}
    </DrinksTabsWrapper>
  );
};
