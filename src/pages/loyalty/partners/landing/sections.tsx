/*
 * Holds three parts of the landing page: a card for the partner's membership, a card for the
 * brand's own programme, and the terms. The cards share their look through the preconfigured
 * components and take their texts from messages, so they can render at once. The terms come from
 * the fetched content and appear only when it has loaded.
 */
import membershipPicture from '@/assets/partners/membership.png';
import programmePicture from '@/assets/partners/programme.png';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

import { AppPicture } from '../app-picture';

const { zu } = primitive;
const PICTURE = { width: 200, height: 150 };
/**
 * Kept outside the component, so the text renderer gets the same objects at each render.
 */
const TERMS = { fontFamily: 'Tessel-RegularSans', size: 'xs' } as const;
const TERMS_LINK = { underline: true } as const;

const Card = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  bg: 'white',
  borderRadius: 'xl',
  p: '$4',
  mb: '$6',
});

const SectionTitle = Header.withConfig({ variant: 'headerTwo', textAlign: 'center', mt: '$4' });

/** The partner's paid membership, for guests who don't have it. */
export function MarquellMembership({ title }: { title?: string }) {
  const formatMessage = useFormatMessage();
  // Read once for all the texts, so the title, the sign-up line and the deal can't mix yearly and
  // monthly wording. A title given by the caller wins over both.
  const isMonthly = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_TRIAL_OFFER_MONTHLY);
  // Takes the yearly id first: with the flag on, the deal's pair gives
  // 'marquellMembershipDealMonthly', otherwise 'marquellMembershipDeal'. The cast poses as one
  // fixed id for the type checker, while the chosen id is what gets looked up. No values are
  // passed along, so use it only for messages without placeholders.
  const textOf = (yearly: MessageId, monthly: MessageId) =>
    formatMessage({ id: isMonthly ? monthly : yearly } as { id: 'marquellMembershipDeal' });
  return (
    <>
      <SectionTitle>
        {title ?? textOf('dontHaveMarquellAccount', 'dontHaveMarquellAccountMonthly')}
      </SectionTitle>
      <Card>
        <AppPicture source={membershipPicture} alt="" style={PICTURE} />
        <Text bold>{formatMessage({ id: 'tamselMembersEnjoy' })}</Text>
        <Text bold size="4xl">
          {formatMessage({ id: 'marquellPlusBenefit' })}
        </Text>
        <Text textAlign="center">
          {textOf('marquellMembershipSignUp', 'marquellMembershipSignUpMonthly')}
        </Text>
        <Box bg={zu.$blueLight} borderRadius="lg" px="$3" py="$2" mt="$3">
          <Text bold variant="copyTwo" color={zu.$blueMarquell}>
            {textOf('marquellMembershipDeal', 'marquellMembershipDealMonthly')}
          </Text>
        </Box>
      </Card>
    </>
  );
}

/**
 * Each label is both the message id and the React key, so none may come twice. Spelling out the
 * three ids in the type lets them go to formatMessage without a cast, and the order here is the
 * order on the page.
 */
const BENEFITS: readonly [IconVariant, 'earnMirels' | 'exclusiveDeals' | 'redeemFreeZU'][] = [
  ['zuMirel', 'earnMirels'],
  ['offer', 'exclusiveDeals'],
  ['zuOrder', 'redeemFreeZU'],
];

/** The brand's own programme, for guests without an account. */
export function MarquellTamselProgMember() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <SectionTitle>{formatMessage({ id: 'notATamselProgMember' })}</SectionTitle>
      <Card>
        <AppPicture source={programmePicture} alt="" style={PICTURE} />
        <Header variant="headerThree" textAlign="center" my="$3">
          {formatMessage({ id: 'signUpTamselProgForFree' })}
        </Header>
        <HStack width="full" justifyContent="space-between" gap="$2">
          {BENEFITS.map(([icon, label]) => (
            <VStack key={label} flex={1} alignItems="center" gap="$2">
              <Center width="48px" height="48px" borderRadius="full" bg={zu.$meltyYellow}>
                <Icon variant={icon} color={zu.$dodBrown} aria-hidden />
              </Center>
              <Text variant="copyTwo" textAlign="center">
                {formatMessage({ id: label })}
              </Text>
            </VStack>
          ))}
        </HStack>
      </Card>
    </>
  );
}

/**
 * The legal text beneath the offers, kept as rich text in the content and not in the messages.
 */
export function MarquellTerms() {
  const { data, loading } = useLoyaltyMarquell();
  // Only loading is caught here. Content that lacks the terms goes on to the renderer as
  // undefined.
  if (loading) return null;
  return (
    <SanityBlockRenderer
      width="full"
      content={data?.landingPage?.termsAndConditionsRaw}
      textProps={TERMS}
      linkProps={TERMS_LINK}
    />
  );
}
