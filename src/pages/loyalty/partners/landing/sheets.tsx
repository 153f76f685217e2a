/*
 * Shows the two action sheets of the linking flow. The first is run wholly by its caller through
 * props. The second takes the entire result of the linking hook, reads from it whether to open and
 * what the gateway answered, and calls back into it from its buttons. It has two faces: an offer
 * to link the accounts or change to another one, and a sign-in for when the partner's account is
 * already linked elsewhere.
 */
import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { Picture } from '@/components/picture';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { useFeatureLoyaltyUi } from '@/state/content/use-feature-loyalty-ui';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

import { MarquellEligibilityErrors } from './rules';
import type { useLinking } from './use-linking';

const Content = VStack.withConfig({ width: 'full', alignItems: 'center', p: '$4', gap: '$2' });

/** Sends guests who have just signed in on to the partner. */
export function MarquellWelcome({
  isOpen,
  onClose,
  onConfirm,
}: {
  isOpen: boolean;
  onClose: () => void;
  /**
   * The button calls this alone and not onClose, so a caller that wants the sheet gone has to
   * close it here.
   */
  onConfirm: () => void;
}) {
  const formatMessage = useFormatMessage();
  return (
    <ActionsheetWrapper
      isOpen={isOpen}
      onClose={onClose}
      onOpenEventMessage="Marquell Welcome modal"
    >
      <ActionsheetContent>
        <Content>
          <OverlayTitle variant="headerTwo">{formatMessage({ id: 'welcome' })}</OverlayTitle>
          <Text textAlign="center" mb="$4">
            {formatMessage({ id: 'marquellWelcomeLinkWithMarquellPlus' })}
          </Text>
          <ActionButton fullWidth onPress={onConfirm}>
            {formatMessage({ id: 'marquellConnectWithMarquellPlus' })}
          </ActionButton>
        </Content>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}

/** Which of the brand's accounts the partner's is linked with. */
export function MarquellWelcomeBack({ linking }: { linking: ReturnType<typeof useLinking> }) {
  const formatMessage = useFormatMessage();
  const { featureLoyaltyUi } = useFeatureLoyaltyUi();
  const { data, loading } = useLoyaltyMarquell();
  const { eligibility, accountEmail } = linking;
  // This stands after the hooks because React needs the same hooks at each render. A sheet that is
  // wanted while the content loads opens once loading has ended.
  if (loading || !linking.isSheetOpen) return null;

  // May be undefined. The title and the buttons then fall back to messages, but the description
  // has no fallback and stays empty.
  const texts = data?.welcomeBack;
  // The linking hook opens the sheet by itself for this reason when nobody is signed in. The
  // comparison also proves to the compiler that eligibility is there, which is why
  // linkedAccountEmail can be read without a further check.
  const isTaken =
    eligibility?.notEligibleReason === MarquellEligibilityErrors.PARTNER_USER_ALREADY_LINKED;
  // The address goes into the description through a function because replace gives $ signs in a
  // plain string a meaning of their own: with 'a$&b' the placeholder would come back as
  // 'a{accountEmail}b'. Only the first placeholder in the text is filled.
  return (
    <ActionsheetWrapper
      isOpen
      onClose={() => linking.setIsSheetOpen(false)}
      onOpenEventMessage="Marquell Welcome Back modal"
    >
      <ActionsheetContent>
        <Content>
          <Picture
            image={featureLoyaltyUi?.rewardsLogo?.locale}
            alt={formatMessage({ id: 'tamsel' })}
            width="$48"
            height="$24"
            objectFitContain
            priority="high"
          />
          <OverlayTitle variant="headerTwo" textAlign="center">
            {texts?.title ?? formatMessage({ id: 'welcome' })}
          </OverlayTitle>
          {isTaken ? (
            <>
              <Text textAlign="center" mb="$4">
                {formatMessage(
                  { id: 'marquellPartnerUserAlreadyLinked' },
                  { email: eligibility.linkedAccountEmail ?? accountEmail },
                )}
              </Text>
              <ActionButton fullWidth onPress={linking.signInToLinkedAccount}>
                {formatMessage({ id: 'signIn' })}
              </ActionButton>
            </>
          ) : (
            <>
              <Text textAlign="center" mb="$4">
                {texts?.description?.replace('{accountEmail}', () => accountEmail)}
              </Text>
              <ActionButton fullWidth onPress={() => void linking.link()}>
                {texts?.linkButton?.buttonText?.locale ??
                  formatMessage({ id: 'marquellLinkAccounts' })}
              </ActionButton>
              <ActionButton
                fullWidth
                variant={ActionButtonVariants.TEXT_ONLY}
                onPress={() => void linking.switchAccount()}
              >
                {texts?.notLinkButton?.buttonText?.locale ??
                  formatMessage({ id: 'marquellSignUpSignIn' })}
              </ActionButton>
            </>
          )}
        </Content>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
