import type { ReactNode } from 'react';

import { Icon } from '@/ruv/components/icon';
import type { PressableProps } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';

import { Row } from './arrow-link';
import { UnstyledButton } from './common/unstyled-button';

/** The same row as an `ArrowLink`, for what does not lead to a page by itself. */
export function ArrowButton({
  children,
  numberOfLines = 1,
  ...button
}: Omit<PressableProps, 'children'> & { children: ReactNode; numberOfLines?: number }) {
  return (
    <UnstyledButton
      width="full"
      borderBottomWidth={1}
      borderColor="token.border-color-default"
      {...button}
    >
      <Row>
        <Text variant="bodyOne" maxWidth="90%" numberOfLines={numberOfLines}>
          {children}
        </Text>
        <Icon variant="next" color="token.icon-default" {...hiddenAccessibilityPlatformProps} />
      </Row>
    </UnstyledButton>
  );
}
