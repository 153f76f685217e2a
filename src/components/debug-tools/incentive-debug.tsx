/*
 * Shows testers the till codes and the engine id of an offer or reward, behind a button laid over
 * its page. The codes are looked up for the current restaurant's till, once for the incentive
 * itself and once for the benefit it grants.
 */
import { parseIncentiveData } from '@/components/loyalty/incentive-data';
import { Header } from '@/ruv/components/text';
import type { WithVendorConfigs } from '@/state/menu/pos-vendors';
import type { IncentiveContent } from '@/state/loyalty/offers/types';

import { CopyButton, DebugToolButton, PluInfo, StoreInfo, useDebugToolPosVendor } from './index';
import { getConfigFor } from './selected-item-debug';

interface Props {
  incentive: IncentiveContent;
}

function IncentiveDebug({ incentive }: Props) {
  const { storePosVendor } = useDebugToolPosVendor();
  // `||` and not `??`, so that an empty engine id also reads 'Not Available'. That text is then
  // what the button copies, too.
  const { isOffer, name, loyaltyEngineId } = parseIncentiveData(incentive);
  const kind = isOffer ? 'Offer' : 'Reward';
  const engineId = loyaltyEngineId || 'Not Available';
  // Only the first benefit is looked at. With a missing or empty list `benefit` is undefined,
  // `benefitConfig` follows it, and the benefit section is left out.
  const [benefit] = incentive.incentives ?? [];
  const ownConfig = getConfigFor(incentive as WithVendorConfigs, storePosVendor);
  const benefitConfig = benefit && getConfigFor(benefit as WithVendorConfigs, storePosVendor);
  return (
    <>
      <Header variant="headerOne">{`${kind}: ${name}`}</Header>
      <StoreInfo />
      <Header>{`${kind} Plu:`}</Header>
      {ownConfig ? <PluInfo vendorConfig={ownConfig} /> : null}
      {benefitConfig ? (
        <>
          <Header>Benefit Plu:</Header>
          <PluInfo vendorConfig={benefitConfig} />
        </>
      ) : null}
      <CopyButton label={`Engine ID: ${engineId}`} textToCopy={engineId} />
    </>
  );
}

/** Lies over the corner of an offer's or a reward's page. */
export const IncentiveDebugTool = ({ incentive }: Props) => (
  <DebugToolButton
    text={'View Incentive\n info'}
    onOpenEventMessage="Loyalty Debug Tool: Incentive detail"
    position="absolute"
    top="$0"
    left="$0"
    zIndex={1}
  >
    <IncentiveDebug incentive={incentive} />
  </DebugToolButton>
);
