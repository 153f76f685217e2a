import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { CenteredRowContainer } from '@/components/centered-row-container';
import { Badge } from '@/ruv/components/badge';
import { Box } from '@/ruv/components/box';
import { LinkBase, type LinkBaseProps } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isFirstLevelPath } from '@/utils/routing/route-predicates';
import { routes } from '@/utils/routing/routes';
import { parseBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

import { PromoMessageRibbon } from './promo-message-ribbon';

interface TabItem {
  tabItemId: string;
  label: string;
  to: string;
  isNew?: boolean;
}

function useTabItems(): TabItem[] {
  const formatMessage = useFormatMessage();
  const hasProfile = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROFILE);
  return [
    { tabItemId: 'redeemTab', label: formatMessage({ id: 'redeemTab' }), to: routes.rewardsList },
    hasProfile
      ? {
          tabItemId: 'profileTab',
          label: formatMessage({ id: 'profile' }),
          to: routes.rewardsProfile,
          isNew: true,
        }
      : {
          tabItemId: 'historyTab',
          label: formatMessage({ id: 'historyTab' }),
          to: routes.rewardsHistory,
        },
  ];
}

const SETTLED_AFTER_MS = 300;

/** Asks whoever isn't signed in, with each visit, unless the address says that they were asked. */
function useOfferSignIn(): void {
  const { params } = useRoute<{ showSignUp: string }>();
  const { isAuthenticated, isSessionLoading, modalAuthIsOpen, openSignInModal, closeModalAuth } =
    useAuthContext();
  const shouldAsk =
    !isAuthenticated &&
    !isSessionLoading &&
    (params.showSignUp === undefined || parseBool(params.showSignUp));

  // Signing in needs to lead nowhere: this page stays beneath the sheet.
  const ask = useStableCallback(() => {
    if (!modalAuthIsOpen) openSignInModal();
  });
  useFocusEffect(
    useCallback(() => {
      if (!shouldAsk) return undefined;
      // A link may lead on at once: then it isn't this page that the guest has come for.
      const timer = setTimeout(ask, SETTLED_AFTER_MS);
      return () => clearTimeout(timer);
    }, [shouldAsk, ask]),
  );
  useEffect(() => closeModalAuth, [closeModalAuth]);
}

interface ActiveProps {
  isActive: boolean;
}

const RewardsTabLink = LinkBase.withConfig({
  replace: true,
  role: 'tab',
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '48px',
  borderBottomWidth: 3,
}).withConfig<LinkBaseProps & ActiveProps>(({ isActive }) => ({
  borderColor: isActive ? 'token.text-default' : 'transparent',
  'aria-selected': isActive,
}));

const RewardsTabLinkText = Text.withConfig({
  fontSize: 16,
  lineHeight: 20,
}).withConfig<ActiveProps>(({ isActive }) => ({ fontFamily: isActive ? 'heading' : 'body' }));

function Tab({ label, to, isNew, isActive }: TabItem & ActiveProps) {
  const formatMessage = useFormatMessage();
  const { loyaltyUser } = useLoyaltyUser();
  return (
    <RewardsTabLink
      testID={`tabbed-reward-${label}`}
      isActive={isActive}
      to={loyaltyUser ? to : `${to}?showSignUp=false`}
    >
      <RewardsTabLinkText isActive={isActive}>{label}</RewardsTabLinkText>
      {isNew ? (
        <Badge
          variant="default-subtle"
          ml="$2"
          py="$0"
          height="$5"
          bg={primitive.zu.$crunchyGreen}
          _text={{ color: 'white' }}
        >
          {formatMessage({ id: 'new' })}
        </Badge>
      ) : null}
    </RewardsTabLink>
  );
}

/** Leads between the pages of the rewards tab. */
export function LoyaltyRewardsTabs() {
  const { pathname } = useRoute();
  const items = useTabItems();
  const { loyaltyUser } = useLoyaltyUser();
  useOfferSignIn();
  if (!isFirstLevelPath(pathname)) return null;
  return (
    <>
      {/* Its text comes later than the account, and must not push the bar down. */}
      <Box minHeight={loyaltyUser?.bestPromotion?.sanityId ? '$8' : '$0'}>
        <PromoMessageRibbon />
      </Box>
      <Box borderBottomWidth={1} borderColor="token.border-color-default">
        <CenteredRowContainer testID="rewards-tabs" role="tablist" contentFlexDirection="row">
          {items.map((item) => (
            <Tab key={item.tabItemId} {...item} isActive={pathname === item.to} />
          ))}
        </CenteredRowContainer>
      </Box>
    </>
  );
}
