import { Dialog } from '@/components/dialog';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import type { RedemptionStep } from '@/state/order/add-incentive/request';

import { parseIncentiveData } from '../incentive-data';
import { RedemptionModal } from '../orderless/redemption-modal';
import { ModalRewardItemUnavailable } from '../orderless/reward-item-unavailable';
import { LoyaltyIncentiveSwapDialog } from '../reward-button/loyalty-incentive-swap-dialog';
import { DialogActionSheet } from './dialog-action-sheet';

interface Props {
  step: RedemptionStep;
  answer: (isYes: boolean) => void;
}

/** What a guest is asked or shown on the way to redeeming something. */
export function RedemptionStepView({ step, answer }: Props) {
  const formatMessage = useFormatMessage();
  const yes = () => answer(true);
  const no = () => answer(false);

  switch (step.kind) {
    case 'swap':
      return (
        <LoyaltyIncentiveSwapDialog
          isOpen
          onClose={no}
          onSwap={yes}
          incentiveType={step.incentiveType}
        />
      );
    case 'replaceReward':
      return (
        <DialogActionSheet
          onDismiss={no}
          onConfirm={yes}
          title={formatMessage({ id: 'replaceReward' })}
          body={formatMessage({ id: 'replaceRewardText' })}
          confirmButtonLabel={formatMessage({ id: 'replaceItem' })}
        />
      );
    case 'readyToRedeem':
      return (
        <Dialog
          showDialog
          showCloseButton
          testID="ready-to-redeem-dialog"
          modalAppearanceEventMessage="Confirm Ready to Redeem"
          heading={formatMessage({ id: 'couponWillExpire' })}
          body={formatMessage({ id: 'confirmDialogBody' })}
          onDismiss={no}
          actions={
            <ActionButton fullWidth testID="dialog-confirm-btn" onPress={yes}>
              {formatMessage({ id: 'redeem' })}
            </ActionButton>
          }
        />
      );
    case 'code':
      return (
        <RedemptionModal
          selectedOffer={step.offer}
          redemptionStartTime={step.redemptionStartTime}
          onDismiss={yes}
        />
      );
    case 'refused':
      return (
        <Dialog
          showDialog
          showCloseButton
          isErrorModal
          modalAppearanceEventMessage="Invalid In Restaurant Incentive Redemption"
          heading={formatMessage({ id: 'uhoh' })}
          body={formatMessage({ id: 'unableToPlaceOrder' })}
          confirmButtonLabel={formatMessage({ id: 'okay' })}
          confirmDialog={yes}
          onDismiss={no}
        />
      );
    case 'unavailable':
      return (
        <ModalRewardItemUnavailable
          rewardName={parseIncentiveData(step.incentive).name}
          onDismiss={yes}
        />
      );
  }
}
