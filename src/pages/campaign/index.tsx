import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useModalAnalyticsAppearanceEvent } from '@/components/card-modal/use-modal-analytics-appearance-event';
import { Loader } from '@/components/loaders/full-screen-loader';
import { ModalAuth } from '@/components/modal-auth';
import { CloseButton } from '@/components/modal/close-button';
import { Helmet } from '@/platform/document-head';
import { dressStatusBarForModal } from '@/platform/system-bars/modal-bars';
import type { HostDocumentHandle } from '@/platform/web-view/types';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, Center } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { ModalAuthTrigger } from '@/state/auth/sheet';
import { useGetExternalCampaignBySlug } from '@/state/content/use-get-external-campaign-by-slug';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLastKnown } from '@/utils/hooks/use-last-known';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';

import { Camera } from './camera';
import { isCampaignActive } from './is-campaign-active';
import { appMessages, CAMERA_ACCESS_DENIED } from './messages';
import { postMessageToIframe } from './shell';
import { useMessageHandlers, type CameraRequest } from './use-message-handlers';
import { usePageLoad } from './use-page-load';
import { WebView } from './web-view';

export const CloseButtonWrapper = Box.withConfig({ position: 'absolute', right: '$1', zIndex: 0 });

/** What the screen was opened with. It stays, or any screen above would restart the page. */
function useOpening() {
  const { campaignSlug, ...query } = useLocalSearchParams<Record<string, string>>();
  const [opening] = useState(() => {
    const text = new URLSearchParams(query).toString();
    return { slug: (campaignSlug ?? '').toLowerCase(), query: text && `?${text}` };
  });
  return opening;
}

/** The campaign, as long as there is one: a guest who comes too late is led home. */
function useCampaign(slug: string) {
  const { isLoading, campaign } = useGetExternalCampaignBySlug({ slug });
  const leaveIfOver = useEffectEvent(() => {
    if (isLoading) return;
    const isActive =
      campaign &&
      isCampaignActive({
        startDateString: campaign.startDate,
        endDateString: campaign.endDate,
        timeZone: campaign.timezone,
      });
    if (!isActive) router.replace(routes.base);
  });
  const id = campaign?._id;
  useEffect(() => leaveIfOver(), [isLoading, id]);
  // Another language asks anew; the page stays meanwhile.
  const known = useLastKnown(campaign ?? undefined, slug);
  return { campaign: known, isLoading: isLoading && !known };
}

function Unreachable({ onRetry }: { onRetry: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <Center flex={1} p="$6" gap="$4" bg="token.background-default">
      <Text role="alert" textAlign="center">
        {formatMessage({ id: 'campaignUnreachable' })}
      </Text>
      <ActionButton onPress={onRetry}>{formatMessage({ id: 'tryAgain' })}</ActionButton>
    </Center>
  );
}

/** A campaign's page from an outside site, full screen. It asks the app for what it needs. */
export function Campaigns() {
  const { top } = useSafeAreaInsets();
  const { slug, query } = useOpening();
  const { campaign, isLoading } = useCampaign(slug);
  const address = campaign?.externalUrl ?? '';
  const pageLoad = usePageLoad(address);
  const isPageLoaded = pageLoad.state === 'loaded';
  const [dismissRoute, setDismissRoute] = useState('');
  const [cameraRequest, setCameraRequest] = useState<CameraRequest | null>(null);

  const webView = useRef<HostDocumentHandle>(null);
  const handlePostMessageToIframe = useStableCallback((message: string) =>
    postMessageToIframe(webView, message),
  );
  const listenForMessage = useMessageHandlers({
    slug,
    vendor: campaign?.vendor,
    isPageLoaded,
    post: handlePostMessageToIframe,
    onCameraRequest: setCameraRequest,
    onDismissRoute: setDismissRoute,
  });

  useModalAnalyticsAppearanceEvent(address ? 'Show External Campaign Modal' : undefined);
  useEffect(() => dressStatusBarForModal('transparent', true), []);

  const close = () => (dismissRoute ? router.replace(dismissRoute) : goBackOrHome());
  // The loader has a close button of its own.
  const isCovered = isLoading || (Boolean(address) && pageLoad.state === 'loading');
  const hasCloseButton = isPageLoaded
    ? Boolean(campaign?.displayInitialDismissButton || dismissRoute)
    : !isCovered;

  return (
    <Box flex={1} testID="campaign-page">
      <Helmet
        title={campaign?.title ?? undefined}
        description={campaign?.description ?? ''}
        noScript={campaign?.seoHtml?.code ?? undefined}
      />
      {/* The space keeps the room of the campaign's own words, which follow. */}
      {isLoading ? <Loader loading copy=" " /> : null}
      {address && pageLoad.state !== 'unreachable' ? (
        <WebView
          title={campaign?.title ?? ''}
          externalUrl={address}
          queryParam={query}
          backgroundColor={campaign?.backgroundColor?.hex ?? ''}
          loadingMessage={campaign?.loadingMessage?.locale ?? ''}
          iframeLoaded={isPageLoaded}
          webViewRef={webView}
          listenForMessage={listenForMessage}
          onLoadEnd={pageLoad.onLoadEnd}
        />
      ) : null}
      {pageLoad.state === 'unreachable' ? <Unreachable onRetry={pageLoad.retry} /> : null}
      {hasCloseButton ? (
        <CloseButtonWrapper style={{ top }}>
          <CloseButton onClick={close} noBackground={false} hitSlop={12} />
        </CloseButtonWrapper>
      ) : null}
      <CampaignSignIn />
      {cameraRequest ? (
        <Camera
          {...cameraRequest}
          callback={(image) => {
            handlePostMessageToIframe(appMessages.sendCameraResult(image));
            setCameraRequest(null);
          }}
          onClose={() => setCameraRequest(null)}
          onCameraAccessDenied={() =>
            handlePostMessageToIframe(appMessages.sendCameraResult(CAMERA_ACCESS_DENIED))
          }
        />
      ) : null}
    </Box>
  );
}

/** The sign-in sheet that the page has opened; it goes with the page. */
function CampaignSignIn() {
  const { modalAuthIsOpen, modalAuthState, closeModalAuth } = useAuthContext();
  const isOurs = modalAuthIsOpen && modalAuthState.trigger === ModalAuthTrigger.Campaign;
  const closeOurs = useStableCallback(() => {
    if (isOurs) closeModalAuth();
  });
  useEffect(() => closeOurs, [closeOurs]);
  return isOurs ? <ModalAuth /> : null;
}

export const CampaignsPage = () => <Campaigns />;
