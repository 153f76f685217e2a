import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { Box, VStack } from '@/ruv/components/box';
import { Button } from '@/ruv/components/button';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import type { ColorValue } from '@/ruv/kit/types';

type PressHandler = (
  event: GestureResponderEvent | undefined,
  card: { marketingId?: string },
) => void;

export interface CardProps {
  image?: ReactNode;
  header?: string;
  description?: string;
  /** The button's label. */
  callToAction?: string;
  termsLinkText?: string;
  termsAccessibilityLabel?: string;
  marketingId?: string;
  variant?: 'default' | 'campaign' | (string & {});
  bgColor?: ColorValue;
  textColor?: ColorValue;
  buttonBgColor?: ColorValue;
  buttonTextColor?: ColorValue;
  /** Opens what the card is about: its picture and its button both call it. */
  onPress?: PressHandler;
  onPressTermsLink?: PressHandler;
}

/** A marketing card; a campaign brings its own colours. It follows no links by itself. */
export function Card({
  image,
  header,
  description,
  callToAction,
  termsLinkText,
  termsAccessibilityLabel,
  marketingId,
  variant = 'default',
  bgColor,
  textColor,
  buttonBgColor,
  buttonTextColor,
  onPress,
  onPressTermsLink,
}: CardProps) {
  const isMobile = useIsMobileBreakpoint();
  const isCampaign = variant === 'campaign';
  const color = isCampaign ? textColor : 'token.text-default';
  const press = (event?: GestureResponderEvent) => onPress?.(event, { marketingId });
  return (
    <VStack
      borderRadius={16}
      overflow="hidden"
      shadow={2}
      my={2}
      mx={1}
      flexGrow={isMobile ? 1 : 0}
      flexBasis={isMobile ? 'auto' : '49%'}
      bg={isCampaign ? bgColor : 'token.background-pattern'}
    >
      {image ? (
        <LinkBase onPress={press} width="full" aria-label={header}>
          {image}
        </LinkBase>
      ) : null}
      <Box justifyContent="space-between" flexGrow={1} width="full" p={{ base: 4, sm: 5 }}>
        <Box>
          {header ? (
            <Header variant="headerTwo" mb={2} color={color} accessible aria-label={header}>
              {header}
            </Header>
          ) : null}
          {description ? (
            <Text variant="copyTwo" color={color} accessible aria-label={description}>
              {description}
            </Text>
          ) : null}
          {termsLinkText ? (
            <LinkBase
              isUnderlined
              isInline
              variant="copyTwo"
              my={2}
              color={color}
              aria-label={termsAccessibilityLabel}
              onPress={(event) => onPressTermsLink?.(event, { marketingId })}
            >
              {termsLinkText}
            </LinkBase>
          ) : null}
        </Box>
        {callToAction ? (
          <Box mt={4} alignItems={{ base: 'flex-start', sm: 'flex-end' }}>
            <Button
              size="md"
              variant={variant === 'default' ? 'outline' : 'solid'}
              onPress={press}
              {...(isCampaign
                ? { bg: buttonBgColor, _text: { color: buttonTextColor } }
                : undefined)}
            >
              {callToAction}
            </Button>
          </Box>
        ) : null}
      </Box>
    </VStack>
  );
}
