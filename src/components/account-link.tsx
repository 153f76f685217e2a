import type { ReactElement } from 'react';

import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { LinkBase, type LinkBaseProps } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { primitive } from '@/ruv/themes/zu/primitives';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useFormatMessage } from '@/state/intl/format-message';

import { NewBadgeIcon } from './account-icons';

const Row = LinkBase.withConfig({
  width: 'full',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  py: '5',
  px: '0',
  borderBottomWidth: 1,
  borderBottomColor: Styles.color.grey.four,
});
const Badge = HStack.withConfig({
  minWidth: '$14',
  p: '$1',
  pr: '$2',
  ml: '$2',
  bg: '#D1FAE5',
  borderRadius: 5,
  alignItems: 'center',
  justifyContent: 'space-between',
});

interface AccountLinkProps {
  /** A path of the app, or an address outside of it. */
  link: string;
  label: string;
  leftIcon: ReactElement;
  /** Changes the row's looks. */
  linkProps?: Partial<LinkBaseProps>;
  testID?: string;
  showNewBadge?: boolean;
}

/** A row that leads to one of the guest's own pages. */
export function AccountLink({
  link,
  label,
  leftIcon,
  linkProps,
  testID,
  showNewBadge = false,
}: AccountLinkProps) {
  const formatMessage = useFormatMessage();
  return (
    <Row
      to={link}
      eventName={CustomEventNames.BUTTON_CLICK_ACCOUNT_INFO}
      testID={testID}
      {...linkProps}
    >
      <HStack alignItems="center" flexShrink={1}>
        {leftIcon}
        <Text ml="$3" flexShrink={1} color={primitive.zu.$dodBrown}>
          {label}
        </Text>
        {showNewBadge ? (
          <Badge>
            <NewBadgeIcon />
            <Text size="2xs">{formatMessage({ id: 'new' })}</Text>
          </Badge>
        ) : null}
      </HStack>
      <Icon variant="next" {...hiddenAccessibilityPlatformProps} />
    </Row>
  );
}
