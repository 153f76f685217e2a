import { useWindowDimensions } from 'react-native';

import { Price } from '@/components/loyalty/reward-button/price';
import { RedeemReward } from '@/components/loyalty/reward-button/redeem-reward';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { HStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Text } from '@/ruv/components/text';
import { useIsExtraSmallBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import type { CartEntry } from '@/state/cart/cart-entry';
import { getMenuObjectCartQuantity } from '@/state/cart/limits';
import { wantedLines } from '@/state/cart/wanted-lines';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isFree } from '@/state/order/placement/machine';
import { usePlacementState } from '@/state/order/placement/placement';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';

import { useIsCartBusyBeside } from '../use-is-cart-busy';
import {
  CartItemButton,
  CartItemButtonText,
  CartItemEditButtonContainer,
  CartItemEditContainer,
} from './pieces';
import { useCartItemEditingTools } from './use-cart-item-editing-tools';
import { useDuplicateLine } from './use-duplicate-line';
import { useIsEditCartEnabled } from './use-is-edit-cart-enabled';

interface Props {
  item: CartEntry;
  rewardApplied: boolean;
  hasOffer: boolean;
  /** A meal that a reward brings, as the unified menu builds it. */
  isRewardCombo: boolean;
}

const { $dodBrown } = primitive.zu;
const colorOf = (isDisabled: boolean) => (isDisabled ? primitive.$blackOpacity50 : $dodBrown);

const WIDE = { minWidth: '48px' } as const;
/** Leaves room for a reward in the same row; what can be touched stays as large. */
const NARROW = { minWidth: '40px', hitSlop: { left: 4, right: 4 } } as const;

function LineIconButton({
  iconName,
  isDisabled,
  ...props
}: {
  iconName: IconVariant;
  label: string;
  testID: string;
  isDisabled: boolean;
  onPress: () => void;
}) {
  const { label, ...button } = props;
  const isNarrow = useWindowDimensions().width < 400;
  return (
    <IconButton
      {...button}
      {...(isNarrow ? NARROW : WIDE)}
      aria-label={label}
      isDisabled={isDisabled}
      minHeight="48px"
      icon={<Icon variant={iconName} size="md" color={colorOf(isDisabled)} aria-hidden />}
    />
  );
}

/** An order takes only so many of one product, also those that are on their way into the cart. */
function useIsLimitReached(item: CartEntry): boolean {
  const { indexedMenu } = useUnifiedMenuContext();
  const unifiedMenuEntry = indexedMenu.find(item._id);
  return useAppSelector(({ ordering }) => {
    const cartEntries = wantedLines(ordering.cart).map((line) =>
      '_id' in line ? line : { ...line, _id: line.id },
    );
    return getMenuObjectCartQuantity({ menuObject: item, cartEntries, unifiedMenuEntry })
      .maxCartQuantityMet;
  });
}

/** An order on its way takes the cart along as it is. */
const useIsTaken = () => !isFree(usePlacementState());

function EditButtons({ item, rewardApplied, hasOffer, isRewardCombo }: Props) {
  const formatMessage = useFormatMessage();
  // A new price is no reason to wait: it is worked out anew.
  const isTaken = useIsTaken();
  const isLimitReached = useIsLimitReached(item);
  const duplicate = useDuplicateLine(item);
  const { handleEditItem, handleRemoveItem } = useCartItemEditingTools({ item, isOffer: hasOffer });
  const isEditEnabled = useIsEditCartEnabled({ cartHasIncentive: rewardApplied });
  const isOfferEditable = useFlag(LaunchDarklyFlag.ENABLE_EDIT_OFFERS_CART_BUTTON);
  const labelOf = (id: 'remove' | 'duplicate' | 'edit') => `${formatMessage({ id })} ${item.name}`;

  const remove = () => {
    hapticNotification({ type: HapticsNotificationType.WARNING });
    handleRemoveItem();
    logButtonClick(
      { attributes: { component: ClickEventComponentNames.BUTTON, name: 'Cart item removed' } },
      { logDuplicateClickEvent: true },
    );
  };

  return (
    <CartItemEditButtonContainer>
      <LineIconButton
        iconName="zuRemove"
        label={labelOf('remove')}
        testID="remove-button"
        isDisabled={isTaken}
        onPress={remove}
      />
      {hasOffer || item.isExtra || isRewardCombo ? null : (
        <LineIconButton
          iconName="duplicateItem"
          label={labelOf('duplicate')}
          testID="duplicate-button"
          isDisabled={isTaken || isLimitReached}
          onPress={duplicate}
        />
      )}
      {isEditEnabled && (!hasOffer || isOfferEditable) ? (
        <CartItemButton
          aria-label={labelOf('edit')}
          testID="edit-button"
          disabled={isTaken}
          onPress={handleEditItem}
        >
          <CartItemButtonText color={colorOf(isTaken)}>
            {formatMessage({ id: 'edit' })}
          </CartItemButtonText>
        </CartItemButton>
      ) : null}
    </CartItemEditButtonContainer>
  );
}

/** Why the order can't go on with the reward on the line. */
function RewardProblem({ cartId }: Pick<CartEntry, 'cartId'>) {
  const formatters = useIncentiveFormatters();
  const evaluationResult = useAppSelector((state) => {
    const reward = selectors.loyalty.selectAppliedLoyaltyRewards(state)[cartId];
    return selectors.loyalty.selectRewardsFeedbackMap(state)[reward?.rewardId ?? '']?.[0];
  });
  if (!evaluationResult) return null;
  const incentiveType = LoyaltyPromotionType.REWARD;
  return (
    <Text variant="copyTwo" accessible px="$4" pb="$3" color={primitive.zu.$alertRed}>
      {getEvaluationResultMessage({ evaluationResult, formatters, incentiveType })}
    </Text>
  );
}

/** What can be done to a line, and what it costs. */
export function LineControls(props: Props) {
  const { item, rewardApplied, hasOffer, isRewardCombo } = props;
  const isBusy = useIsCartBusyBeside();
  const isTaken = useIsTaken();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const isVeryNarrow = useIsExtraSmallBreakpoint();
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  // One that is on the line can be taken off also when it can't be had any more.
  const reward = getAvailableRewardFromCartEntry(item, { includeUnavailable: rewardApplied });
  const isRedeemable = isLoyaltyEnabled && !item.isExtra && !hasOffer && !isRewardCombo;

  const redeem =
    reward && isRedeemable ? (
      <RedeemReward
        item={item}
        reward={reward}
        isRewardApplied={rewardApplied}
        disabled={isBusy || isTaken}
      />
    ) : null;
  const price = <Price item={item} rewardApplied={rewardApplied} />;
  const hasPriceBelow = Boolean(redeem) && isVeryNarrow;
  return (
    <>
      <CartItemEditContainer>
        <EditButtons {...props} />
        <HStack alignItems="center" ml="auto">
          {redeem}
          {hasPriceBelow ? null : price}
        </HStack>
      </CartItemEditContainer>
      {hasPriceBelow ? (
        <HStack justifyContent="flex-end" px="$4" pb="$3">
          {price}
        </HStack>
      ) : null}
      {rewardApplied ? <RewardProblem cartId={item.cartId} /> : null}
    </>
  );
}
