import { useCheckoutContext } from '../state/context';
import { useCheckoutSubmit, type SubmitOptions } from '../submit/use-checkout-submit';
import { useCheckoutValidation } from '../validation';

import { SumButton, type SumButtonProps } from './sum-button';

type Props = SubmitOptions & Pick<SumButtonProps, 'isSecure'>;

/** Places the order, or tells what stands in its way. */
export function PlaceOrderButton({ isSecure, ...options }: Props) {
  const { setCheckoutState } = useCheckoutContext();
  const { submitOrder } = useCheckoutSubmit(options);
  const errors = useCheckoutValidation().validate();
  const press = () => {
    if (errors.length === 0) submitOrder();
    else if (errors.some(({ placement }) => placement === 'errorDialog')) {
      setCheckoutState((state) => ({ ...state, errorModalOpen: true }));
    }
  };
  return <SumButton isSecure={isSecure} onPress={press} />;
}
