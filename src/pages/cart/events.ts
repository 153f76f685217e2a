import { logButtonClick } from '@/state/amplitude/clicks';

/** The steps from the cart to the order, beside what each button reports by itself. */
const logStep = (name: string) => (): void =>
  logButtonClick({ attributes: { component: 'button', name } }, { logDuplicateClickEvent: true });

export const logCartContinue = logStep('Continue in Cart');
export const logCartContinueOrder = logStep('Continue');
export const logCartPlaceOrder = logStep('Place Secure Order');
