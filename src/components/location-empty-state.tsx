import { router } from 'expo-router';
import { useEffect, useState } from 'react';

import { ActionButton } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { getStaticPathAndSearch } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

import { LayoutContainer } from './layout-container';
import { LoyaltyLoader } from './loaders/loading-animation';
import { StoreLocatorLoader } from './store/locator-loader';

/** A restaurant that is being chosen right now needs no question. */
const SHOW_AFTER_MS = 250;

interface Props {
  title: string;
  message: string;
  /** In place of opening the restaurant finder. */
  onPress?: () => void;
}

/** Stands in for a page that makes no sense without a restaurant. */
export function LocationEmptyState({ title, message, onPress }: Props) {
  const formatMessage = useFormatMessage();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  if (isLoading) return <LoyaltyLoader />;

  const openLocator = () =>
    router.navigate({
      pathname: routes.storeLocator,
      params: { redirectUrl: getStaticPathAndSearch() },
    });
  return (
    <LayoutContainer alignItems="center" justifyContent="center">
      <StoreLocatorLoader />
      <Header variant="headerTwo" textAlign="center" my="$2">
        {title}
      </Header>
      <Text fontSize="md" textAlign="center" mb="$4">
        {message}
      </Text>
      <Box width="full" maxWidth="$96">
        <ActionButton fullWidth onPress={() => (onPress ?? openLocator)()}>
          {formatMessage({ id: 'selectLocation' })}
        </ActionButton>
      </Box>
    </LayoutContainer>
  );
}
