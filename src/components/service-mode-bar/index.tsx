import { CenteredRowContainer } from '@/components/centered-row-container';
import { Box, Divider } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useSmartAlertsContext } from '@/state/smart-alerts';
import { useStoreContext } from '@/state/store';

import { TopOrderStatusBar } from './top-order-status-bar';
import { TopServiceMode } from './top-service-mode';
import { useTopOrderStatusBar } from './use-top-order-status-bar';

const { $crunchyGreen, $errorLight, $mayoEggWhite } = primitive.zu;

export interface ServiceModeBarProps {
  hideTsm?: boolean;
  hideTopOrderStatusBar?: boolean;
  isInCart?: boolean;
}

/** The strip under a header: the order that was just placed, or how and where the next one is had. */
export function ServiceModeBar({
  hideTsm = false,
  hideTopOrderStatusBar = false,
  isInCart = false,
}: ServiceModeBarProps) {
  const { noStoreSelected } = useStoreContext();
  const { tsmSmartAlert } = useSmartAlertsContext();
  const orderStatus = useTopOrderStatusBar();
  const hasOrderStatus = Boolean(orderStatus) && !hideTopOrderStatusBar;
  const hasServiceMode = !hasOrderStatus && !noStoreSelected && !hideTsm;
  const calm = tsmSmartAlert ? $errorLight : $mayoEggWhite;
  return (
    <Box bg={hasOrderStatus ? $crunchyGreen : calm}>
      {hasServiceMode ? <Divider /> : null}
      <CenteredRowContainer standardPadding>
        {hasOrderStatus ? <TopOrderStatusBar data={orderStatus} /> : null}
        {hasServiceMode ? <TopServiceMode isInCart={isInCart} /> : null}
      </CenteredRowContainer>
      <Divider />
    </Box>
  );
}
