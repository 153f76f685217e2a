import { LayoutContainer } from '@/components/layout-container';
import { Icon } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

import { BackArrowContainer, SignUpHeader, SignUpHeaderContainer } from './styles';

export const iconVariant = 'back';

/** While signing in there is only one way: back. */
export function SignupMobileHeader() {
  const formatMessage = useFormatMessage();
  const label = formatMessage({ id: 'back' });
  return (
    <SignUpHeaderContainer testID="signup-mobile-header">
      <LayoutContainer>
        <SignUpHeader>
          <BackArrowContainer
            testID="mobile-nav-go-back"
            role="button"
            aria-label={label}
            onPress={goBackOrHome}
          >
            <Icon variant={iconVariant} color="token.icon-default" size="24px" title={label} />
          </BackArrowContainer>
        </SignUpHeader>
      </LayoutContainer>
    </SignUpHeaderContainer>
  );
}
