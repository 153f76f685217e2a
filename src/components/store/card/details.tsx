import { StoreSanityOrderEta } from '@/components/store/sanity-order-eta';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { Store } from '@/state/store/record';
import type { OpenClosedText } from '@/state/store/store-texts';

const { $crunchyGreen, $dasquinOrange, $fieryRed } = primitive.zu;

/** What a card says of its restaurant. */
export interface StoreCardDetailsRecord {
  serviceModesText: string | undefined;
  distanceText: string;
  restaurantStatus: OpenClosedText & { canBeSelected: boolean };
  address: string;
  city: string;
  isHalal: boolean;
  restaurant: Store;
  isNonTraditionalStore: boolean | undefined;
  accessInstructions: string | undefined;
}

const statusColor = ({ isOpen, isWithinOneHourOfClose }: OpenClosedText): string => {
  if (isWithinOneHourOfClose) return $dasquinOrange;
  return isOpen ? $crunchyGreen : $fieryRed;
};

function StoreCardMessages({
  errorMessage,
  accessInstructions,
}: {
  errorMessage: string | undefined;
  accessInstructions: string | undefined;
}) {
  if (!errorMessage && !accessInstructions) return null;
  return (
    <VStack mt="$2" space="$2">
      {accessInstructions ? <Text color="blackOpacity.70">{accessInstructions}</Text> : null}
      {errorMessage ? (
        <HStack bg="#FFCFAD" borderRadius={8} p="$2" alignItems="center" space="$2">
          <Icon variant="info" size="$5" color="token.text-default" aria-hidden />
          <Text flex={1}>{errorMessage}</Text>
        </HStack>
      ) : null}
    </VStack>
  );
}

export function StoreCardDetails({
  errorMessage,
  storeDetails,
}: {
  errorMessage: string | undefined;
  storeDetails: StoreCardDetailsRecord;
}) {
  const formatMessage = useFormatMessage();
  const { restaurantStatus, address, city, isHalal, restaurant } = storeDetails;
  return (
    <VStack>
      {address ? (
        <>
          <HStack justifyContent="space-between" alignItems="center" space="$2">
            <Header variant="headerThree" accessibilityLevel={2} mb={0} flex={1}>
              {address}
            </Header>
            <StoreSanityOrderEta store={restaurant} />
          </HStack>
          <Text mt="$1">
            {`${city} • `}
            <Text color={statusColor(restaurantStatus) as 'white'} fontWeight="bold">
              {restaurantStatus.text}
            </Text>
          </Text>
        </>
      ) : null}
      {isHalal ? (
        <Badge variant="default-outline" mt="$2" alignSelf="flex-start">
          {formatMessage({ id: 'isHalalTitle' })}
        </Badge>
      ) : null}
      {storeDetails.serviceModesText ? (
        <HStack mt="$1" justifyContent="space-between" space="$2">
          <Text flex={1} color="blackOpacity.70">
            {storeDetails.serviceModesText}
          </Text>
          <Text color="blackOpacity.70">{storeDetails.distanceText}</Text>
        </HStack>
      ) : null}
      <StoreCardMessages
        errorMessage={errorMessage}
        accessInstructions={
          storeDetails.isNonTraditionalStore ? storeDetails.accessInstructions : undefined
        }
      />
    </VStack>
  );
}
