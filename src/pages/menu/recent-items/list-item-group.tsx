import type { ReactNode } from 'react';

import { HStack, VStack } from '@/ruv/components/box';

const Card = VStack.withConfig({
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const HeaderRow = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$3',
  px: '$4',
  pt: '$3',
});

interface Props {
  header: ReactNode;
  headerAction: ReactNode;
  /** The products, each with a line below it. */
  children: ReactNode;
  footer?: ReactNode;
  testID?: string;
}

/** What was ordered or saved together, on one card. */
export const ListItemGroup = ({ header, headerAction, children, footer, testID }: Props) => (
  <Card testID={testID}>
    <HeaderRow>
      {header}
      {headerAction}
    </HeaderRow>
    {children}
    {footer}
  </Card>
);
