import { ScrollView, TouchableOpacity } from 'react-native';

import { Helmet } from '@/platform/document-head';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthContext } from '@/state/auth';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import { AccountLinks } from './account-links';
import { Disclaimer } from './disclaimer';
import { LanguageSection } from './language-section';
import { ListOfLinks } from './list-of-links';
import { AccountLoyaltyHeader } from './loyalty-header';
import { useFeatureNavigation } from './use-feature-navigation';

const HIT_SLOP = { top: 15, right: 15, bottom: 15, left: 15 };
const { $fieryRed } = primitive.zu;

function FindRestaurantLink() {
  const formatMessage = useFormatMessage();
  return (
    <LinkBase to={routes.storeLocator} replace alignSelf="center" py="$3" mb="$4">
      <HStack alignItems="center" gap="$2">
        <Icon variant="location" color={$fieryRed} {...hiddenAccessibilityPlatformProps} />
        <Text bold color={$fieryRed}>
          {formatMessage({ id: 'findARestaurant' })}
        </Text>
      </HStack>
    </LinkBase>
  );
}

/** The account menu. */
export function AccountDrawerPage({ handleClose }: { handleClose: () => void }) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useAuthContext();
  const hasRestaurantLink = useFlag(LaunchDarklyFlag.ENABLE_FIND_RESTAURANT_LINK);
  const { aboutMenuEntries, featureNavigationLoading } = useFeatureNavigation();
  const { featureDisclaimerLoading } = useFeatureDisclaimers();
  useLoyaltyUserState();
  useRumPageView('account', 'Account');

  return (
    <>
      <Helmet title={formatMessage({ id: 'myAccount' })} />
      <HStack pb="$4">
        <TouchableOpacity
          hitSlop={HIT_SLOP}
          testID="modal-close-button"
          role="button"
          accessibilityLabel={formatMessage({ id: 'close' })}
          onPress={handleClose}
        >
          <Icon variant="cancel" {...hiddenAccessibilityPlatformProps} />
        </TouchableOpacity>
      </HStack>
      <ScrollView showsVerticalScrollIndicator={false}>
        <LanguageSection />
        <AccountLoyaltyHeader />
        {isAuthenticated ? <AccountLinks /> : null}
        {hasRestaurantLink ? <FindRestaurantLink /> : null}
        {/* All at once, or one would push the other away from under a thumb. */}
        {featureNavigationLoading || featureDisclaimerLoading ? null : (
          <>
            <ListOfLinks entries={aboutMenuEntries?.pages ?? []} sectionHeadings />
            <Disclaimer />
            <LinkBase to={routes.diagnostics} py="$2">
              {formatMessage({ id: 'diagnostics' })}
            </LinkBase>
          </>
        )}
      </ScrollView>
    </>
  );
}
