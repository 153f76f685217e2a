import type { ReactNode } from 'react';

import { LayoutContainer } from '@/components/layout-container';
import { Box } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

interface Props {
  picture: ReactNode;
  heading: string;
  text?: string;
  /** What the guest can do about it. */
  action?: ReactNode;
}

/** In place of a list that has nothing to show. */
export const EmptyState = ({ picture, heading, text, action }: Props) => (
  <LayoutContainer alignItems="center" justifyContent="center" p="$6" testID="list-empty">
    {picture}
    <Header variant="headerTwo" accessibilityLevel={1} textAlign="center" mt="$4" mb="$2">
      {heading}
    </Header>
    {text ? <Text textAlign="center">{text}</Text> : null}
    {action ? (
      <Box width="full" maxWidth="$96" mt="$6">
        {action}
      </Box>
    ) : null}
  </LayoutContainer>
);
