import { EnvItem } from '@/components/diagnostics/env-item';
import { Box, HStack } from '@/ruv/components/box';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';

import { CartDebugItem } from './cart-debug-item';
import { useDonations } from './use-donations';
import { useUtensils } from './use-utensils';

const yesOrNo = (value: boolean) => (value ? 'YES' : 'NO');

/** The cart of waiting lines, as testers see it. */
export function CartContentDebug() {
  const { cartEntries } = useMinimalCart();
  const { isUtensilsSectionEnabled } = useUtensils();
  const { isDonationsEnabled } = useDonations();
  return (
    <>
      <HStack gap="$2">
        <Box flex={1}>
          <EnvItem envKey="Utensils Enabled" value={yesOrNo(isUtensilsSectionEnabled)} />
        </Box>
        <Box flex={1}>
          <EnvItem envKey="Donations Enabled" value={yesOrNo(isDonationsEnabled)} />
        </Box>
      </HStack>
      {cartEntries.map((entry) => (
        <CartDebugItem key={entry.cartId} cartEntry={entry} />
      ))}
    </>
  );
}
