import { useState } from 'react';

import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import { Picture } from '@/components/picture';
import { Box, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { ProductCard } from './product-card';
import type { Category } from './products';

interface Props extends Category {
  startsOpen: boolean;
  hasBorderTop?: boolean;
}

/** A category of the menu that opens to its products. One that the filters emptied stays shut. */
export function Accordion({ parentMenuObject, products, startsOpen, hasBorderTop = true }: Props) {
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(startsOpen);
  const isDisabled = products.length === 0;
  if (isDisabled && isOpen) setIsOpen(false);

  const { name, carouselImage, image } = parentMenuObject;
  const color = isDisabled ? 'token.text-disabled' : 'token.text-default';
  return (
    <Box borderTopWidth={hasBorderTop ? 1 : 0} borderColor="token.border-color-default">
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="$3"
        py="$3"
        minHeight="64px"
        aria-expanded={isOpen}
        isDisabled={isDisabled}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Picture
          image={carouselImage ?? image}
          alt=""
          objectFitContain
          width="56px"
          height="48px"
          opacity={isDisabled ? 0.7 : 1}
        />
        <VStack flex={1}>
          <Header variant="headerThree" accessibilityLevel={2} color={color} mb="$0">
            {`${name?.locale ?? ''} (${products.length})`}
          </Header>
          {isDisabled ? (
            <Text variant="copyTwo">{formatMessage({ id: 'noItemsFitCriteria' })}</Text>
          ) : null}
        </VStack>
        <RotateAnimatedView isRotated={isOpen} toDeg={90}>
          <Icon variant="next" color={color} aria-hidden />
        </RotateAnimatedView>
      </Pressable>
      {isOpen ? (
        <VStack gap="$4" pb="$6">
          {products.map((product) => (
            <ProductCard key={product._id} product={product} />
          ))}
        </VStack>
      ) : null}
    </Box>
  );
}
