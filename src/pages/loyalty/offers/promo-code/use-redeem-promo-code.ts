import {
  useGetLoyaltyOffersLazyQuery,
  useLoyaltyValidatePromotionCodeMutation,
} from '@/generated/graphql-gateway';
import { useLoyaltyOfferConfigsLazyQuery } from '@/generated/sanity-graphql';
import { selectors, store } from '@/state/global-state';
import { useOffersList } from '@/state/order/offers-list';
import { settledWithin } from '@/utils/network/settled-within';

import { getPromoCodeErrorReason, PromoCodeErrorReason, type PromoCodeOutcome } from './outcome';

/** On a lost network the offers come only once it is back: the guest reads of it sooner. */
const LOOK_WAIT_MS = 5000;

const readOwnOfferIds = (): string[] =>
  selectors.loyalty
    .selectAppPersonalizedOffers(store.getState())
    .map(({ loyaltyEngineId }) => loyaltyEngineId);

/**
 * Has the gateway redeem a code, which gives the guest an offer of their own. A code works once, so
 * when an answer is lost, the guest's offers tell how it ended.
 */
export function useRedeemPromoCode() {
  const [validate] = useLoyaltyValidatePromotionCodeMutation();
  const [askEngine] = useGetLoyaltyOffersLazyQuery({ fetchPolicy: 'network-only' });
  const [askContent] = useLoyaltyOfferConfigsLazyQuery();
  const { refreshOffers } = useOffersList();

  const findOffer = async (
    loyaltyId: string,
    personalizedOfferId: string,
    configId: string,
  ): Promise<PromoCodeOutcome | undefined> => {
    const [engine, content] = await Promise.all([
      askEngine({ variables: { loyaltyId, where: { ids: [personalizedOfferId] } } }),
      askContent({ variables: { ids: [configId] } }),
    ]);
    const engineOffer = engine.data?.loyaltyOffersV2?.[0];
    const configOffer = content.data?.allConfigOffers[0];
    return engineOffer && configOffer ? { offer: { engineOffer, configOffer } } : undefined;
  };

  const send = async (loyaltyId: string, code: string): Promise<PromoCodeOutcome | undefined> => {
    const input = { loyaltyId, code, shouldRedeem: true };
    const { data } = await validate({ variables: { input } });
    const answer = data?.loyaltyValidatePromotionCode;
    if (!answer) return undefined;
    const { personalizedOfferId, configId, reason } = answer;
    return personalizedOfferId && configId
      ? findOffer(loyaltyId, personalizedOfferId, configId)
      : { reason: getPromoCodeErrorReason(reason) };
  };

  return async (loyaltyId: string, code: string): Promise<PromoCodeOutcome> => {
    const before = new Set(readOwnOfferIds());
    const outcome = await send(loyaltyId, code).catch(() => undefined);
    const isAnswered = outcome && !('reason' in outcome);
    if (isAnswered || (outcome && outcome.reason !== PromoCodeErrorReason.redeemedCode)) {
      return outcome;
    }
    await settledWithin(LOOK_WAIT_MS, refreshOffers());
    if (outcome) return outcome;
    const hasNewOffer = readOwnOfferIds().some((id) => !before.has(id));
    return hasNewOffer ? { isListed: true } : { reason: PromoCodeErrorReason.invalidCode };
  };
}
