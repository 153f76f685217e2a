import type { ReactNode } from 'react';

import { useScrollResetOnMount } from '@/components/common/scroll-hooks';
import { Box, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

import { useProductTakeover } from './use-product-takeover';

const ProductInformationContainer = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  px: '$4',
  pb: '$4',
  gap: '$2',
});

interface Props {
  /** Stands in place of the picture, where the guest has seen that already. */
  productTitle?: string;
  picture: ReactNode;
  /** Below: what it costs, and more of that kind. */
  children: ReactNode;
}

/** The product's picture or its name, and what it costs. */
export function ProductOverviewFrame({ productTitle, picture, children }: Props) {
  useScrollResetOnMount();
  const { fontFamily } = useProductTakeover();
  return (
    <Box width="full">
      {productTitle ? (
        <Header
          variant="headerTwo"
          textAlign="center"
          mb="$0"
          py="$3"
          style={fontFamily ? { fontFamily } : undefined}
        >
          {productTitle}
        </Header>
      ) : (
        picture
      )}
      <ProductInformationContainer>{children}</ProductInformationContainer>
    </Box>
  );
}
