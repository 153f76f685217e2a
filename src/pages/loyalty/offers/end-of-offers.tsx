import { Picture } from '@/components/picture';
import {
  useLoyaltyOffersUiLoggedInQuery,
  useLoyaltyOffersUiLoggedOutQuery,
} from '@/generated/sanity-graphql';
import { ActionButton } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { RunningExperiments, useExperiments } from '@/state/experiments';

/** The editors try two versions of the texts. To read them isn't to take part. */
function useContentId() {
  const { variant } = useExperiments();
  const isTreatment = variant(RunningExperiments.OfferGroups, 'treatment', {
    skipExposureLogging: true,
  });
  return `feature-loyalty-offers-ui-singleton${isTreatment ? '-experiment' : ''}`;
}

function LoyaltyEndOfOffersLoggedIn() {
  const { data } = useLoyaltyOffersUiLoggedInQuery({ variables: { id: useContentId() } });
  const { endOfOffersMessage, endOfOffersImage } = data?.LoyaltyOffersUI?.endOfOffersLoggedIn ?? {};
  const message = endOfOffersMessage?.locale;
  const image = endOfOffersImage?.locale;
  if (!message || !image) return null;
  return (
    <HStack alignItems="center" justifyContent="center" gap="$2" py="$4">
      <Picture image={image} alt={message} width="32px" height="32px" objectFitContain />
      <Text variant="copyTwo" flexShrink={1}>
        {message}
      </Text>
    </HStack>
  );
}

function LoyaltyEndOfOffersLoggedOut() {
  const { data } = useLoyaltyOffersUiLoggedOutQuery({ variables: { id: useContentId() } });
  const { title, body, ctaButtonText, link } = data?.LoyaltyOffersUI?.endOfOffersLoggedOut ?? {};
  if (!title?.locale) return null;
  return (
    <VStack alignItems="center" gap="$2" py="$4">
      <Header variant="headerThree" textAlign="center" mb="$0">
        {title.locale}
      </Header>
      {body?.locale ? <Text textAlign="center">{body.locale}</Text> : null}
      {ctaButtonText?.locale && link?.locale ? (
        <ActionButton fullWidth mt="$2" to={link.locale}>
          {ctaButtonText.locale}
        </ActionButton>
      ) : null}
    </VStack>
  );
}

/** Below the last offer. */
export function LoyaltyEndOfOffers() {
  const { isAuthenticated } = useAuthContext();
  return isAuthenticated ? <LoyaltyEndOfOffersLoggedIn /> : <LoyaltyEndOfOffersLoggedOut />;
}
