import type { CartEntryFragment } from '@/generated/graphql-gateway';
import { isValidOfferIncentive, type OfferDocument } from '@/state/loyalty/offers/types';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import type { CartEntry } from '../cart-entry';
import { generateCartEntryUrl, isOfferCombo, withoutParent } from './sanitize';

/** A line as the gateway sends it back. */
export type GatewayLine = CartEntryFragment & { children?: readonly GatewayLine[] | null };

const findOffer = (offers: readonly OfferDocument[], id: string | null | undefined) =>
  offers.find(({ _id }) => _id === id);

/** The product that a guest gets with the offer. */
function getBenefitId(offer: OfferDocument | undefined): string | undefined {
  const incentive = offer && 'incentives' in offer ? offer.incentives?.[0] : undefined;
  return isValidOfferIncentive(incentive) ? incentive._id : undefined;
}

/** A line that only the gateway knows, in the app's form. */
function toCartEntry(line: GatewayLine): CartEntry {
  const { __typename: _typename, redeemable: _redeemable, image, pickerSelections, ...rest } = line;
  const id = withoutParent(line.sanityId ?? '');
  return {
    ...(rest as Partial<CartEntry>),
    _id: id,
    sanityId: id,
    cartId: line.lineId,
    lineId: line.lineId,
    name: line.name ?? '',
    type: line.type as CartEntry['type'],
    quantity: line.quantity ?? 1,
    price: line.price ?? undefined,
    image: parseStringifiedJSON<CartEntry['image']>({ value: image }),
    pickerSelections: parseStringifiedJSON({ value: pickerSelections, defaultValue: {} }),
    children: [],
  };
}

/**
 * Lays the lines that the app had over those that the gateway has built for another restaurant: the
 * restaurant decides which there are and by what codes, all else stays. A line that the restaurant
 * doesn't make isn't among them.
 */
export function mergeCartEntries(
  built: readonly GatewayLine[],
  prior: readonly CartEntry[],
  offers: readonly OfferDocument[],
): CartEntry[] {
  const pool = [...prior];
  return built.map((line) => {
    const id = withoutParent(line.sanityId ?? '');
    const at = pool.findIndex((entry) => withoutParent(entry._id) === id);
    const known = at < 0 ? undefined : pool.splice(at, 1)[0];
    const entry = toCartEntry(line);
    const merged: CartEntry = {
      ...entry,
      ...known,
      type: entry.type,
      vendorConfigs: entry.vendorConfigs,
      children: mergeCartEntries(line.children ?? [], known?.children ?? [], offers),
    };
    merged.sanityId = merged._id;
    merged.lineId = merged.cartId;

    const offer = isOfferCombo(entry) ? findOffer(offers, line.sanityId) : undefined;
    const benefitId = getBenefitId(offer);
    if (benefitId) {
      merged._id = benefitId;
      merged.sanityId = benefitId;
    }
    if (known) merged.url = generateCartEntryUrl(known, benefitId);
    if (isOfferCombo(entry)) {
      merged.offerVendorConfigs =
        offer && 'vendorConfigs' in offer && offer.vendorConfigs ? offer.vendorConfigs : {};
    }
    return merged;
  });
}

/** The older menu has no page for an offer: its line goes by what the offer brings. */
export const updateHydratedCartEntries = (
  entries: readonly CartEntry[],
  offers: readonly OfferDocument[],
): CartEntry[] =>
  entries.map((entry) => {
    if (!isOfferCombo(entry)) return { ...entry, url: generateCartEntryUrl(entry) };
    const benefitId = getBenefitId(findOffer(offers, entry.sanityId));
    const id = benefitId || entry._id;
    return { ...entry, _id: id, sanityId: id, url: generateCartEntryUrl(entry, benefitId) };
  });
