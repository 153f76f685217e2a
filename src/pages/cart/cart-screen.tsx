import { useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { behindFlag } from '@/components/debug-tools/behind-flag';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { CartHeader } from './header/cart-header';
import { HeaderPoints } from './header/header-points';

const { ENABLE_INTERNAL_DIAGNOSTIC_TOOLS } = LaunchDarklyFlag;
const DebugToggleButton = behindFlag(
  ENABLE_INTERNAL_DIAGNOSTIC_TOOLS,
  (tools) => tools.DebugToggleButton,
);
const CartContentDebug = behindFlag(
  ENABLE_INTERNAL_DIAGNOSTIC_TOOLS,
  (tools) => tools.CartContentDebug,
);
const CartDebugFooter = behindFlag(
  ENABLE_INTERNAL_DIAGNOSTIC_TOOLS,
  (tools) => tools.CartDebugFooter,
);

const CartContent = () => (
  <Text bold size="xl" textAlign="center" mt="10px">
    Work in progress
  </Text>
);

/**
 * The cart of waiting lines alone. It can be switched on for testers only: nothing is sold here yet,
 * and they look into the lines in its debug mode.
 */
export function CartScreen() {
  const isInternal = useFlag(ENABLE_INTERNAL_DIAGNOSTIC_TOOLS);
  const [isDebugOn, setIsDebugOn] = useState(false);
  const isDebug = isInternal && isDebugOn;
  const right = (
    <HStack alignItems="center">
      <HeaderPoints />
      <DebugToggleButton isOn={isDebug} onChange={setIsDebugOn} />
    </HStack>
  );
  return (
    <CardModal
      isFullScreen
      invertHeaderColor
      scrollView
      standardPadding
      _headerOverride={<CartHeader right={right} />}
      footer={isDebug ? <CartDebugFooter /> : undefined}
    >
      {isDebug ? <CartContentDebug /> : <CartContent />}
    </CardModal>
  );
}
