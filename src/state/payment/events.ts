import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logEvent, logTOVAREvent } from '@/state/amplitude/log-event';

const { SAVE_NEW_PAYMENT_METHOD, NEW_PAYMENT_METHOD_SAVED, DELETE_PAYMENT_METHOD } =
  CustomEventNames;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const logOutcome = (name: string, failure?: { error: unknown }) =>
  logEvent(name, EventTypes.Other, {
    Response: failure ? 'Failure' : 'Successful',
    'Response Description': failure ? messageOf(failure.error) : 'Successful',
  });

export function logCardSaved(cardBrand: string | null | undefined): void {
  logOutcome(SAVE_NEW_PAYMENT_METHOD);
  logTOVAREvent(
    {
      name: NEW_PAYMENT_METHOD_SAVED,
      type: EventTypes.Other,
      attributes: { paymentMethod: 'CreditCard', cardBrand },
    },
    { skipLoggingToBraze: true },
  );
}

export const logCardNotSaved = (error: unknown): void =>
  logOutcome(SAVE_NEW_PAYMENT_METHOD, { error });

/** Takes the processor's own name for a stored card, which tells nothing of its number. */
export const tellChosenCard = (ccToken: string): void => updateAmplitudeUserAttributes({ ccToken });

export const logMethodDeleted = (): void => logOutcome(DELETE_PAYMENT_METHOD);

export const logMethodNotDeleted = (error: unknown): void =>
  logOutcome(DELETE_PAYMENT_METHOD, { error });

export const logGiftCardReload = (reload: {
  currencyCode?: string;
  cardType?: string;
  /** In cents. */
  fundValue: number;
}): void =>
  logEvent(CustomEventNames.BUTTON_CLICK_FENNIC_CARD_RELOAD, EventTypes.Transaction, {
    Currency: reload.currencyCode,
    'Card Type': reload.cardType,
    'Reload Amount': reload.fundValue / 100,
  });
