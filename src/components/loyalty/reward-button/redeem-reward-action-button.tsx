import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { Header } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

export enum RewardActions {
  ADD = 'ADD',
  REMOVE = 'REMOVE',
}

const { $dodBrown, $meltyYellow, $white } = primitive.zu;
const { $blackOpacity50 } = primitive;
const LOOKS = {
  [RewardActions.ADD]: {
    ground: $meltyYellow,
    text: $dodBrown,
    border: $meltyYellow,
    icon: $dodBrown,
  },
  [RewardActions.REMOVE]: {
    ground: $white,
    text: $dodBrown,
    border: $dodBrown,
    icon: $meltyYellow,
  },
};
const DISABLED = {
  ground: $white,
  text: $blackOpacity50,
  border: $blackOpacity50,
  icon: $blackOpacity50,
};

interface Props {
  action: RewardActions;
  points: number;
  disabled?: boolean;
  loading?: boolean;
  onRewardAdd: () => void;
  onRewardRemove: () => void;
}

/** Pays for one unit of a cart line with points, or takes the points back. */
export function RedeemRewardActionButton({
  action,
  points,
  disabled = false,
  loading = false,
  onRewardAdd,
  onRewardRemove,
}: Props) {
  const formatMessage = useFormatMessage();
  const isAdd = action === RewardActions.ADD;
  const { ground, text, border, icon } = disabled ? DISABLED : LOOKS[action];
  const whatItDoes = formatMessage({ id: isAdd ? 'redeemApply' : 'redeemRemove' }, { points });
  const press = { bg: ground, borderColor: border };
  return (
    <ActionButton
      testID={isAdd ? 'redeem-add' : 'redeem-remove'}
      aria-label={`${whatItDoes} ${formatMessage({ id: 'mirels' })}`}
      size={ActionButtonSizes.SMALL}
      px="$3"
      variant={isAdd && !disabled ? ActionButtonVariants.PRIMARY : ActionButtonVariants.OUTLINE}
      bg={ground}
      borderColor={border}
      _hover={press}
      _pressed={press}
      keepIconSize
      leftIcon={isAdd ? undefined : <Icon variant="cancel" size="xs" color="black" aria-hidden />}
      rightIcon={<LoyaltyPointsIcon width="15px" height="15px" fill={icon} />}
      disabled={disabled}
      isLoading={loading}
      onPress={() => (isAdd ? onRewardAdd() : onRewardRemove())}
    >
      <Header size="xs" lineHeight="xs" mb="$0" color={text}>
        {isAdd ? whatItDoes : points}
      </Header>
    </ActionButton>
  );
}
