import type { ReactNode } from 'react';

import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { useProductTakeover } from './use-product-takeover';

/** The end of the product's page: what goes with it, and what there is to know. */
export function ProductInformationSection({ children }: { children: ReactNode }) {
  const { backgroundColor } = useProductTakeover();
  return (
    <VStack
      width="full"
      flexGrow={1}
      px="$4"
      py="$6"
      gap="$6"
      style={{ backgroundColor: backgroundColor ?? primitive.zu.$mayoEggWhite }}
    >
      {children}
    </VStack>
  );
}

/** What the product is, in the words of the menu. */
export function ProductDescription({ children }: { children: ReactNode }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack accessible>
      <Header variant="headerThree" accessibilityLevel={3}>
        {formatMessage({ id: 'productInformation' })}
      </Header>
      {children}
    </VStack>
  );
}
