import { useEffect, useState } from 'react';

import { behindFlag } from '@/components/debug-tools/behind-flag';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Box, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { ListItemCheckboxGroup } from '@/ruv/components/list-item-checkbox';
import { Pressable } from '@/ruv/components/pressable';
import { Header } from '@/ruv/components/text';
import { createCartEntry } from '@/state/cart/build-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useFoodware } from '@/state/content/use-foodware';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

const FoodwareDebug = behindFlag(
  LaunchDarklyFlag.ENABLE_DEBUG_TOOL,
  (tools) => tools.FoodwareDebug,
);

const Card = VStack.withConfig({
  bg: 'token.background-pattern',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const Description = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  minHeight: '48px',
  px: '$4',
  pb: '$4',
});

/** Longer than this, a guest would rather see a line move than no cart. */
const LONGEST_WAIT_MS = 1000;

/**
 * Whether the cart can't be shown yet: which of its extras stand among the lines, and which in the
 * card below them, only the content tells.
 */
export function useIsFoodwareDue(): boolean {
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS);
  const hasExtras = useAppSelector(({ ordering }) =>
    ordering.cart.cartEntries.some(({ isExtra }) => isExtra),
  );
  const { loading } = useFoodware();
  const [isWaitOver, setIsWaitOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaitOver(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return loading && !isWaitOver && (isOn || hasExtras);
}

/** Cutlery, napkins and a bag, if the guest wants them. What is ticked is what is in the cart. */
function Foodware() {
  const formatMessage = useFormatMessage();
  const { featureFoodware, loading } = useFoodware();
  const { getPricingAndAvailability } = useMainMenuContext();
  const { addItemToCart, removeFromCart } = useCartOperations();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { isSold } = useRestaurantMenu();
  const items = (featureFoodware?.items ?? []).flatMap((item) =>
    item && '_id' in item ? item : [],
  );
  const lineOf = (id: string) => cartEntries.find((line) => line.isExtra && line._id === id);
  const selection = items.map(({ _id }) => _id).filter(lineOf);
  const [toggled, setToggled] = useState<boolean>();
  const isExpanded = toggled ?? selection.length > 0;
  if (loading || items.length === 0) return null;

  const change = (ids: readonly string[]) => {
    // Unticking the last one doesn't close the card under the guest's finger.
    setToggled(true);
    const removed = selection.find((id) => !ids.includes(id));
    const line = removed && lineOf(removed);
    if (line) removeFromCart(line);
    const added = items.find(({ _id }) => ids.includes(_id) && !selection.includes(_id));
    if (!added) return;
    const { price } = getPricingAndAvailability(added._id) ?? {};
    const entry = createCartEntry({ item: added, price: price?.default || price?.min || 0 });
    addItemToCart({ ...entry, isExtra: true }, undefined, true, true);
  };

  return (
    <Card testID="foodware">
      <Header variant="headerTwo" accessible mb="$0" px="$4" pt="$4" pb="$2">
        {featureFoodware?.title?.locale}
      </Header>
      <Description role="button" aria-expanded={isExpanded} onPress={() => setToggled(!isExpanded)}>
        <Box maxWidth="90%">
          <SanityBlockRenderer content={featureFoodware?.description?.localeRaw} />
        </Box>
        <Icon variant={isExpanded ? 'collapse' : 'select'} aria-hidden />
      </Description>
      {isExpanded ? <FoodwareDebug /> : null}
      {isExpanded ? (
        <ListItemCheckboxGroup
          value={selection}
          onChange={change}
          listItems={items.map(({ _id, name }) => {
            const disabled = !isSold(_id);
            const note = disabled ? ` (${formatMessage({ id: 'unavailable' })})` : '';
            const label = `${name?.locale ?? ''}${note}`;
            return { value: _id, label, accessibilityLabel: label, disabled };
          })}
        />
      ) : null}
    </Card>
  );
}

export const FoodwareContainer = () =>
  useFlag(LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS) ? <Foodware /> : null;
