import { useState, type ComponentType } from 'react';

import type { IncentiveContent } from '@/state/loyalty/offers/types';
import type { AddIncentiveToCart, RedemptionStep } from '@/state/order/add-incentive/request';
import { useAddIncentive } from '@/state/order/add-incentive/use-add-incentive';

import { RedemptionStepView } from './redemption-step-view';
import { useSwitchCartMethodDialog } from './use-switch-cart-method-dialog';

interface Shown {
  step: RedemptionStep;
  answer: (isYes: boolean) => void;
}

/** Shows one step after the other; each is over with the guest's answer. */
function useSteps() {
  const [shown, setShown] = useState<Shown>();
  const show = (step: RedemptionStep): Promise<boolean> =>
    new Promise((resolve) => {
      const answer = (isYes: boolean) => {
        setShown(undefined);
        resolve(isYes);
      };
      setShown({ step, answer });
    });
  return { shown, show };
}

export interface WithAddIncentiveToCart {
  addIncentiveToCart: AddIncentiveToCart;
}

/** Lets a screen redeem the offer or the reward that it shows, with all that has to be asked first. */
export function withAddIncentiveToCart<Props extends { selectedIncentive: IncentiveContent }>(
  Screen: ComponentType<Props & WithAddIncentiveToCart>,
): ComponentType<Props> {
  return function RedeemingScreen(props: Props) {
    const { shown, show } = useSteps();
    const { switchCartMethodDialog, openSwitchCartMethod } = useSwitchCartMethodDialog();
    const addIncentiveToCart = useAddIncentive(show, openSwitchCartMethod);
    return (
      <>
        {shown ? <RedemptionStepView {...shown} /> : null}
        {switchCartMethodDialog}
        <Screen {...props} addIncentiveToCart={addIncentiveToCart} />
      </>
    );
  };
}
