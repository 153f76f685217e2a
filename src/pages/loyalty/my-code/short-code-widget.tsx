import { Spinner } from '@/ruv/components/spinner';
import { SanityBlockRenderer } from '@/components/rich-text';
import {
  ActionButton,
  ActionButtonVariants,
  type ActionButtonProps,
} from '@/ruv/components/action-button';
import { Center, VStack, type BoxProps } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { useLoyaltyMyCode } from './use-loyalty-my-code';

const Card = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$2',
  px: '$4',
  py: '$6',
  bg: 'white',
});
/** As tall as a code, whatever stands in its place: what is below mustn't move. */
const CodeBox = Center.withConfig({ minHeight: '72px', width: 'full' });
const Code = Text.withConfig({
  fontFamily: 'heading',
  fontSize: '6xl',
  lineHeight: 72,
  textAlign: 'center',
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
});

/** "123456" as "12  34  56", which is easier to say and to type. */
const addStringInBetween = (text: string, every: number, separator: string): string =>
  text.match(new RegExp(`.{1,${every}}`, 'g'))?.join(separator) ?? '';

function RefreshButton(props: ActionButtonProps) {
  const formatMessage = useFormatMessage();
  const { shortCodeLoading, generateShortCode } = useInRestaurantRedemptionContext();
  return (
    <ActionButton
      startIcon={<Icon variant="refresh" aria-hidden />}
      isLoading={shortCodeLoading}
      onPress={() => generateShortCode()}
      {...props}
    >
      {formatMessage({ id: 'refresh' })}
    </ActionButton>
  );
}

function RunOut() {
  const formatMessage = useFormatMessage();
  const { shortCodeLoading } = useInRestaurantRedemptionContext();
  useLogUserErrorMessage({
    message: formatMessage({ id: 'refresh' }),
    severity: LogUserErrorSeverity.Recoverable,
    context: { moreInfo: 'short-code' },
  });
  return (
    <CodeBox>
      <RefreshButton
        variant={shortCodeLoading ? ActionButtonVariants.PRIMARY : ActionButtonVariants.OUTLINE}
      />
    </CodeBox>
  );
}

function Failure() {
  const formatMessage = useFormatMessage();
  const message = formatMessage({ id: 'codeErrorMessage' });
  const advice = formatMessage({ id: 'pleaseTryToRefresh' });
  useLogUserErrorMessage({ message, severity: LogUserErrorSeverity.Recoverable });
  return (
    <VStack testID="short-code-error-box" alignItems="center" gap="$2">
      <Text role="alert" aria-label={message} bold textAlign="center">
        {message}
      </Text>
      <Text role="alert" aria-label={advice} textAlign="center">
        {advice}
      </Text>
      <RefreshButton />
    </VStack>
  );
}

function CodeOrAdvice() {
  const { shortCode, shortCodeLoading, shortCodeState } = useInRestaurantRedemptionContext();
  const { None, Pending, Claimed, Expired, RequestError } = ShortCodeState;
  if (shortCodeState === Expired) return <RunOut />;
  if (shortCodeState === RequestError) return <Failure />;
  const isCodeShown = shortCodeState === Pending || shortCodeState === Claimed;
  if (!isCodeShown && !(shortCodeState === None && shortCodeLoading)) return <CodeBox />;
  const text = addStringInBetween(shortCode ?? '', 2, '  ');
  return (
    <CodeBox testID="short-code">
      {shortCodeLoading ? (
        <Spinner />
      ) : (
        <Code role="alert" aria-label={text}>
          {text}
        </Code>
      )}
    </CodeBox>
  );
}

/** The code that the guest tells at the counter, and a way to a new one. */
export function LoyaltyShortCodeWidget({
  areWordsLate = false,
  ...frame
}: BoxProps & {
  /** They come while the code is shown already, and mustn't move it. */
  areWordsLate?: boolean;
}) {
  const isQrEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_QR_CODE_LOYALTY_ID);
  const { data } = useLoyaltyMyCode();
  const heading = isQrEnabled ? data?.myCodeOtpHeading : data?.myCodeOtpHeadingQrDisabled;
  const subheading = isQrEnabled ? data?.myCodeOtpSubheading : data?.myCodeOtpSubheadingQrDisabled;
  const words = (
    <>
      <SanityBlockRenderer
        content={heading?.locale}
        textProps={{ bold: true, fontSize: 'lg', textAlign: 'center' }}
      />
      <SanityBlockRenderer content={subheading?.locale} textProps={{ textAlign: 'center' }} />
    </>
  );
  return (
    <Card borderTopRadius="xl" borderBottomRadius="xl" {...frame}>
      {areWordsLate ? null : words}
      <CodeOrAdvice />
      {/* A QR code follows, which would move in turn. */}
      {areWordsLate && !isQrEnabled ? words : null}
    </Card>
  );
}
