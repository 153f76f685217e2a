import type { ReactNode } from 'react';

import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { LinkBase, type LinkBaseProps } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';

export const StyledLink = LinkBase.withConfig({
  width: 'full',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});
export const Row = HStack.withConfig({
  width: 'full',
  minHeight: '$14',
  py: '$3',
  gap: '$2',
  alignItems: 'center',
  justifyContent: 'space-between',
});

interface ArrowLinkProps extends LinkBaseProps {
  /** Beside the arrow. */
  labelEnd?: ReactNode;
}

/** A row that leads to another page. */
export function ArrowLink({ children, labelEnd, ...link }: ArrowLinkProps) {
  return (
    <StyledLink {...link}>
      <Row>
        <Text variant="bodyOne" flex={1}>
          {children}
        </Text>
        {labelEnd}
        <Icon variant="next" {...hiddenAccessibilityPlatformProps} />
      </Row>
    </StyledLink>
  );
}
