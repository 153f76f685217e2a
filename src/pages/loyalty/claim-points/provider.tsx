import { Stack, router } from 'expo-router';
import { useEffect, type ReactNode } from 'react';

import { CardModal } from '@/components/card-modal';
import { useErrorModal } from '@/components/error-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useLoyaltyContext } from '@/state/loyalty';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { getFirstStringInLocaleBlockContent } from '@/utils/intl/content-locale';
import { routes } from '@/utils/routing/routes';

import { mapStatusCodeToSanityContent } from './claim-rules';
import { useLoyaltyClaimPoints, type ClaimPointsContent } from './use-claim-points-content';

interface ClaimPointsContextValue {
  data: ClaimPointsContent;
  /** Says why a code brought nothing, over whatever page follows. */
  openModalWithStatus: (status: string | undefined) => void;
}

export const [LoyaltyClaimPointsContext, useLoyaltyClaimPointsContext] =
  createStrictContext<ClaimPointsContextValue>('LoyaltyClaimPointsContext');

function Pages({ data, children }: { data: ClaimPointsContent; children: ReactNode }) {
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Unable to Claim Points',
  });
  const openModalWithStatus = useStableCallback((status: string | undefined) => {
    const content = mapStatusCodeToSanityContent(status, data);
    openErrorDialog({
      title: content?.screenTitle?.locale ?? '',
      message: getFirstStringInLocaleBlockContent(content?.failureTextBlock),
      dismissText: content?.buttonTitle?.locale ?? '',
    });
  });
  return (
    <LoyaltyClaimPointsContext.Provider value={useMemoAll({ data, openModalWithStatus })}>
      {children}
      <ErrorDialog />
    </LoyaltyClaimPointsContext.Provider>
  );
}

function LoyaltyClaimPointsProvider({ children }: { children: ReactNode }) {
  const { data, loading, refetch } = useLoyaltyClaimPoints();
  if (data) return <Pages data={data}>{children}</Pages>;
  return (
    <CardModal alwaysShowHeader>
      {loading ? (
        <LoadingIndicator />
      ) : (
        <BlankScreen
          context={{ reason: 'ClaimPoints no data after loading' }}
          onReload={() => refetch()}
        />
      )}
    </CardModal>
  );
}

/** Around the pages on which a receipt's code brings points. */
export function ClaimPointsLayout() {
  const { claimPointsEnabled } = useLoyaltyContext();
  useEffect(() => {
    if (!claimPointsEnabled) router.dismissTo(routes.base);
  }, [claimPointsEnabled]);
  if (!claimPointsEnabled) return null;
  return (
    <LoyaltyClaimPointsProvider>
      <Stack
        screenOptions={{
          headerShown: false,
          contentStyle: { backgroundColor: primitive.zu.$mayoEggWhite },
        }}
      />
    </LoyaltyClaimPointsProvider>
  );
}
