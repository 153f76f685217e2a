import type { OffersFragment } from '@/generated/graphql-gateway';
import type { ConfigOfferFragment } from '@/generated/sanity-graphql';
import type { MessageId } from '@/state/intl/format-message';

/** Why a code brings nothing. */
export const PromoCodeErrorReason = {
  redeemedCode: 'REDEEMED_CODE',
  expiredCode: 'EXPIRED_CODE',
  invalidCode: 'INVALID_CODE',
} as const;
export type PromoCodeErrorReason = (typeof PromoCodeErrorReason)[keyof typeof PromoCodeErrorReason];

export type PromoCodeOutcome =
  | { offer: { engineOffer: OffersFragment; configOffer: ConfigOfferFragment } }
  /** An answer was lost on the way, but the offer is among the guest's. */
  | { isListed: true }
  | { reason: PromoCodeErrorReason };

/** The gateway names its reasons either way. */
export function getPromoCodeErrorReason(reason: string | null | undefined): PromoCodeErrorReason {
  const known = Object.entries(PromoCodeErrorReason).find((names) => names.includes(reason ?? ''));
  return known?.[1] ?? PromoCodeErrorReason.invalidCode;
}

export const PROMO_CODE_ERRORS: Record<PromoCodeErrorReason, MessageId> = {
  REDEEMED_CODE: 'promoCodeOfferRedeemedCode',
  EXPIRED_CODE: 'promoCodeOfferExpiredCode',
  INVALID_CODE: 'promoCodeOfferInvalidCode',
};
