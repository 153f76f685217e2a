import type { LoyaltyMarquellEligibilityQuery } from '@/generated/graphql-gateway';
import type { MarquellContent } from '@/state/loyalty/marquell/partner-offers';
import { getConfigValue } from '@/utils/environment/get-config-value';

export type Eligibility = NonNullable<
  LoyaltyMarquellEligibilityQuery['loyaltyGetMarquellEligibility']
>;

/** Why accounts can't be linked. The gateway may name other reasons too. */
export enum MarquellEligibilityErrors {
  LOYALTY_ID_ALREADY_LINKED = 'LOYALTY_ID_ALREADY_LINKED',
  PARTNER_USER_ALREADY_LINKED = 'PARTNER_USER_ALREADY_LINKED',
  WRONG_TIER = 'WRONG_TIER',
  DEFAULT = 'DEFAULT',
}

type Parameter = string | string[] | undefined;

/** The code with which the partner sends the guest back; several at once are none that counts. */
export function readAuthorizationCode(params: Record<string, Parameter>) {
  const given = params.authz || params.code || params.AuthZCode;
  return { hasCode: Boolean(given), code: typeof given === 'string' ? given : undefined };
}

/** Where the membership is bought, with the guest's own promotion code if there is one. */
export function getPartnerAddress(
  content: Pick<MarquellContent, 'marquellPlusUrl' | 'marquellPromotionUrl'> | undefined,
  promotionCode?: string | null,
): string {
  if (promotionCode && content?.marquellPromotionUrl) {
    return content.marquellPromotionUrl + promotionCode;
  }
  return content?.marquellPlusUrl || getConfigValue({ key: 'marquellPlusUrl', defaultValue: '' });
}

/** Undefined for accounts that can be linked. */
export function findObstacle(eligibility: Eligibility | undefined): string | undefined {
  if (eligibility?.eligible) return undefined;
  return eligibility?.notEligibleReason || MarquellEligibilityErrors.DEFAULT;
}
