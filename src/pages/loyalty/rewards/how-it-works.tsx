import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { Picture } from '@/components/picture';
import {
  useFeatureLoyaltyHowItWorksQuery,
  type FeatureLoyaltyHowItWorksQuery,
} from '@/generated/sanity-graphql';
import { ActionButton } from '@/ruv/components/action-button';
import { Center, HStack, VStack } from '@/ruv/components/box';
import { Spinner } from '@/ruv/components/spinner';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { blockContentToPlainText } from '@/utils/intl/content-locale';

const { $dodBrown } = primitive.zu;
const variables = { featureLoyaltyHowItWorksId: 'feature-loyalty-how-it-works-ui-singleton' };

type Content = NonNullable<FeatureLoyaltyHowItWorksQuery['FeatureLoyaltyHowItWorks']>;
type StepContent = NonNullable<NonNullable<Content['howItWorksSteps']>[number]>;

function Step({ step, number, count }: { step: StepContent; number: number; count: number }) {
  const formatMessage = useFormatMessage();
  const image = step.stepImage?.locale;
  const title = step.stepTitle?.locale ?? '';
  const description = blockContentToPlainText(step.stepDescription?.localeRaw);
  const alt =
    image?.asset?.altText || formatMessage({ id: 'howItWorksStepIllustration' }, { number });
  return (
    <VStack>
      <Center bg={$dodBrown} minHeight="160px" role="img" aria-label={alt}>
        {image ? (
          <Picture image={image} alt="" width="270px" height="160px" objectFitContain />
        ) : null}
      </Center>
      <HStack bg="white" p="$6" gap="$3">
        <Center
          width="25px"
          height="25px"
          borderRadius="full"
          borderWidth={1}
          borderColor={$dodBrown}
          accessible
          aria-label={formatMessage({ id: 'howItWorksStep' }, { number, count })}
        >
          <Text size="xs" color={$dodBrown}>
            {String(number)}
          </Text>
        </Center>
        <VStack flex={1} gap="$1">
          <Header variant="headerThree" accessibilityLevel={2} mb="$0" color={$dodBrown}>
            {title}
          </Header>
          <Text variant="bodyOne" lineHeight={20} color={$dodBrown}>
            {description}
          </Text>
        </VStack>
      </HStack>
    </VStack>
  );
}

/** Explains the loyalty programme step by step. */
export function HowItWorks() {
  const formatMessage = useFormatMessage();
  const dismiss = useGetModalDismiss();
  const { data, loading } = useFeatureLoyaltyHowItWorksQuery({ variables });
  const { pageTitle, callToAction, howItWorksSteps } = data?.FeatureLoyaltyHowItWorks ?? {};
  const steps = (howItWorksSteps ?? []).filter((step) => step !== null);
  if (loading) {
    return (
      <Center flex={1} bg="white" role="progressbar">
        <Spinner />
      </Center>
    );
  }
  return (
    <CardModal
      alwaysShowHeader
      scrollView
      headerText={pageTitle?.locale ?? ''}
      customHeaderBackgroundColor="white"
      footer={
        <ActionButton fullWidth onPress={() => dismiss()}>
          {callToAction?.locale ?? formatMessage({ id: 'close' })}
        </ActionButton>
      }
    >
      {steps.map((step, at) => (
        <Step key={step._key ?? at} step={step} number={at + 1} count={steps.length} />
      ))}
    </CardModal>
  );
}
