import { CardModal } from '@/components/card-modal';
import { VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Span, Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { isCA } from '@/utils/environment';
import { routes } from '@/utils/routing/routes';

const Heading = Header.withConfig({ variant: 'headerThree', mb: '$0' });
const Lines = VStack.withConfig({ gap: '$1', pl: '$4' });

const Bullet = ({ label, value }: { label: string; value: string }) => (
  <Text bold>
    {`• ${label} `}
    <Span fontWeight="normal">{value}</Span>
  </Text>
);

type Fee = Extract<MessageId, `deliveryTerms.${string}Label` | `deliveryTerms.${string}.label`>;
type FeeText = Extract<MessageId, `deliveryTerms.${string}Value` | `deliveryTerms.${string}.value`>;

function Fees({ fees }: { fees: readonly (readonly [label: Fee, value: FeeText])[] }) {
  const formatMessage = useFormatMessage();
  return (
    <Lines>
      {fees.map(([label, value]) => (
        <Bullet
          key={label}
          label={formatMessage({ id: label })}
          value={formatMessage({ id: value })}
        />
      ))}
    </Lines>
  );
}

const DELIVERY = ['deliveryTerms.feeLabel', 'deliveryTerms.feeValue'] as const;
const SERVICE = ['deliveryTerms.serviceFeeLabel', 'deliveryTerms.serviceFeeValue'] as const;
const SMALL_CART = ['deliveryTerms.smallCartLabel', 'deliveryTerms.smallCartValue'] as const;
const RETAIL = ['deliveryTerms.retailFeeLabel', 'deliveryTerms.retailFeeValue'] as const;
const CALIFORNIA = ['deliveryTerms.feeLabel', 'deliveryTerms.caFeeValue'] as const;
const CANADA = [
  ['deliveryTerms.fee.ca.lt12.label', 'deliveryTerms.fee.ca.lt12.value'],
  ['deliveryTerms.fee.ca.gte12.label', 'deliveryTerms.fee.ca.gte12.value'],
] as const;

function DeliveryTermsUS() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Heading>{formatMessage({ id: 'deliveryTerms.title' })}</Heading>
      <Text>{formatMessage({ id: 'deliveryTerms.intro' })}</Text>
      <Heading>{formatMessage({ id: 'deliveryTerms.statesHeading' })}</Heading>
      <Fees fees={[DELIVERY, SERVICE, SMALL_CART]} />
      <Heading mt="$2">{formatMessage({ id: 'deliveryTerms.coloradoHeading' })}</Heading>
      <Fees fees={[DELIVERY, SERVICE, SMALL_CART, RETAIL]} />
      <Heading mt="$2">{formatMessage({ id: 'deliveryTerms.californiaHeading' })}</Heading>
      <Fees fees={[CALIFORNIA, SERVICE, SMALL_CART]} />
    </>
  );
}

function DeliveryTermsCanada() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Heading>{formatMessage({ id: 'deliveryTerms.title.ca' })}</Heading>
      <Text>{formatMessage({ id: 'deliveryTerms.intro.ca.part1' })}</Text>
      <Text>{formatMessage({ id: 'deliveryTerms.intro.ca.part2' })}</Text>
      <Text>{formatMessage({ id: 'deliveryTerms.intro.ca.part3' })}</Text>
      <Heading>{formatMessage({ id: 'deliveryTerms.ca.heading' })}</Heading>
      <Fees fees={CANADA} />
      <LinkBase isUnderlined variant="headerThree" mt="$2" to={routes.mobileOrderTerms}>
        {formatMessage({ id: 'deliveryTerms.ca.mobileTitle' })}
      </LinkBase>
    </>
  );
}

/** On which terms orders are brought to guests, by the region that the app is made for. */
export function DeliveryTermsModalPage() {
  const formatMessage = useFormatMessage();
  return (
    <CardModal
      headerText={formatMessage({ id: 'deliveryTermsHeading' })}
      scrollView
      standardPadding
      noDesktopWebMaxWidth
    >
      <VStack gap="$3" pb="$6">
        {isCA ? <DeliveryTermsCanada /> : <DeliveryTermsUS />}
      </VStack>
    </CardModal>
  );
}
