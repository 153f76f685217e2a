import { Dialog } from '@/components/dialog';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onSwap: () => void;
  incentiveType: LoyaltyPromotionType;
}

/** An order takes one: asks whether this one shall replace the other. */
export function LoyaltyIncentiveSwapDialog({ isOpen, onClose, onSwap, incentiveType }: Props) {
  const formatMessage = useFormatMessage();
  if (!isOpen) return null;
  const isReward = incentiveType === LoyaltyPromotionType.REWARD;
  return (
    <Dialog
      showDialog
      showCloseButton
      closeButtonLabelId="keepCurrent"
      modalAppearanceEventMessage=""
      heading={formatMessage({ id: isReward ? 'oneRewardPerOrder' : 'oneOfferPerOrder' })}
      body={formatMessage({ id: isReward ? 'swapRewardText' : 'replaceOffer' })}
      onDismiss={onClose}
      actions={
        <ActionButton fullWidth testID="dialog-confirm-btn" onPress={() => onSwap()}>
          {formatMessage({ id: isReward ? 'swapReward' : 'replace' })}
        </ActionButton>
      }
    />
  );
}
