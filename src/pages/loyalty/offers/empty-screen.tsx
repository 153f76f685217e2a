import { FriesSvg } from '@/components/drawings';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

/** There is no offer for this guest at this restaurant. */
export function OffersEmptyScreen() {
  const formatMessage = useFormatMessage();
  return (
    <VStack alignItems="center" gap="$3" px="$6" py="$12">
      <FriesSvg />
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
        {formatMessage({ id: 'offersNoOffersAvailable' })}
      </Header>
      <Text textAlign="center">{formatMessage({ id: 'offersYouCanStillEnjoyYourFavorites' })}</Text>
      <ActionButton to={routes.menu}>{formatMessage({ id: 'orderNow' })}</ActionButton>
    </VStack>
  );
}
