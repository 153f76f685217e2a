import { logLoyaltyEvent } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';

import type { PromoCodeOutcome } from './outcome';

const type = EventTypes.Other;
const notToMarketing = { skipLoggingToBraze: true };

/** Tells analytics how a code fared. */
export function logPromoCode(promoCode: string, outcome: PromoCodeOutcome): void {
  const failure = 'reason' in outcome ? outcome.reason : undefined;
  const status = failure ? 'Failed' : 'Successful';
  logTOVAREvent({
    name: CustomEventNames.ACTION_SHEET_SUBMISSION,
    type,
    attributes: {
      actionSheetHeader: 'Apply Promo Code',
      response: status,
      submittedData: promoCode,
      ...(failure && { failureReason: failure }),
    },
  });
  const name = CustomEventNames.PROMO_CODE_APPLIED;
  if ('offer' in outcome) {
    const incentives = [outcome.offer.configOffer];
    logLoyaltyEvent({ name, incentives, attributes: { promoCode, status } }, notToMarketing);
    return;
  }
  const attributes = { promoCode, status, ...(failure && { failureDetails: failure }) };
  logTOVAREvent({ name, type, attributes }, notToMarketing);
}
