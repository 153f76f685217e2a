import type { ReactElement } from 'react';

import {
  AccountIcon,
  CommunicationPreferencesIcon,
  PartnershipsIcon,
  PaymentMethodsIcon,
  RecentOrdersIcon,
  SubmitFeedbackIcon,
} from '@/components/account-icons';
import { AccountLink } from '@/components/account-link';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

interface LinkRow {
  link: string;
  label: MessageId;
  icon: ReactElement;
  testID?: string;
}

const PARTNERSHIPS: LinkRow = {
  link: routes.partnerships,
  label: 'partnerships',
  icon: <PartnershipsIcon />,
  testID: 'partnerships',
};
const LINKS: readonly LinkRow[] = [
  { link: routes.accountInfo, label: 'accountInfo', icon: <AccountIcon />, testID: 'account-info' },
  {
    link: routes.payment,
    label: 'paymentMethods',
    icon: <PaymentMethodsIcon />,
    testID: 'payment-methods',
  },
  {
    link: routes.orders,
    label: 'recentOrders',
    icon: <RecentOrdersIcon />,
    testID: 'recent-orders',
  },
  {
    link: routes.communication,
    label: 'communicationPreferences',
    icon: <CommunicationPreferencesIcon />,
    testID: 'communicationPreferences',
  },
  PARTNERSHIPS,
  { link: routes.support, label: 'submitFeedback', icon: <SubmitFeedbackIcon /> },
];

const Card = VStack.withConfig({ bg: 'white', borderRadius: 'xl', px: '$4', mb: '$6' });
const LAST_ROW = { borderBottomWidth: 0 } as const;

/** The pages that a signed-in guest has. */
export function AccountLinks() {
  const formatMessage = useFormatMessage();
  const hasPartnerships = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_INTEGRATION);
  const newPaths = String(useFlag(LaunchDarklyFlag.ENABLE_ACCOUNT_NEW_BADGE) ?? '').split(',');
  const links = LINKS.filter((row) => hasPartnerships || row !== PARTNERSHIPS);
  return (
    <Card>
      {links.map((row) => (
        <AccountLink
          key={row.link}
          link={row.link}
          label={formatMessage({ id: row.label })}
          leftIcon={row.icon}
          testID={row.testID}
          showNewBadge={newPaths.includes(row.link)}
          linkProps={row === links.at(-1) ? LAST_ROW : undefined}
        />
      ))}
    </Card>
  );
}
