import { router, useNavigation } from 'expo-router';

import { toaster } from '@/components/toaster';
import { EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { getDeviceId } from '@/utils/device-id';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isRecord, StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { isExternalLink } from '@/utils/routing/is-external-link';
import { routes } from '@/utils/routing/routes';

import { FlipMode, normalizeCameraOptions, type CameraOptions } from './camera/options';
import { downloadFileFromUrl, handleShare } from './files';
import {
  appMessages,
  CampaignMessage,
  readCampaignMessage,
  ScreenOrientation,
  type CampaignMessageName,
} from './messages';
import { openOutside } from './open-outside';
import { useScreenOrientation } from './use-screen-orientation';
import { useSensors, type SensorSwitches } from './use-sensors';
import { useVendorLogin } from './use-vendor-login';

const FAILURES: Partial<Record<CampaignMessageName, string>> = {
  initiateLogin: 'Failed to process campaign login',
  loginComplete: 'Failed to process campaign login drawer close',
  requestDevice: 'Failed to process campaign request for device id',
  requestUser: 'Failed to process campaign user request',
  requestPlatform: 'Failed to process campaign platform request',
  showOneTrustDialog: 'Failed to process OneTrust dialog request',
  share: 'Failed to process campaign share',
  download: 'Failed to process campaign asset download',
  startStopSensors: 'Failed to process campaign sensor config update',
  checkSensorsAvailability: 'Failed to process campaign sensor availability check',
  requestOrientation: 'Failed to process campaign request orientation',
  setOrientation: 'Failed to process campaign orientation update',
  setOrientationUnlocked: 'Failed to process campaign orientation unlock',
  postEvent: 'Failed to process campaign event post',
  getLocalStorage: 'Failed to get campaign local storage',
  setLocalStorage: 'Failed to process campaign set local storage',
  requestCameraAccess: 'Failed to process request Camera',
};

/** What happens before the guest's eyes, and only while the page is there too. */
const SEEN_BY_GUEST: readonly CampaignMessageName[] = [
  'initiateLogin',
  'share',
  'download',
  'requestCameraAccess',
  'navigateTo',
];

const afterLast = (text: string): string => text.slice(text.lastIndexOf('::') + 2);

const readStoredTexts = () =>
  WebLocalStorage.getItem<Record<string, string>>(StorageKeys.CAMPAIGNS_LOCAL_STORAGE) ?? {};

export interface CameraRequest {
  flip: FlipMode;
  options: CameraOptions;
}

interface Options {
  slug: string;
  vendor: string | null | undefined;
  isPageLoaded: boolean;
  post: (message: string) => void;
  onCameraRequest: (request: CameraRequest) => void;
  /** The page has said where its close button leads. */
  onDismissRoute: (route: string) => void;
}

type Handler = (...values: (string | undefined)[]) => unknown;

/** Does what a campaign's page asks for, one message after the other. */
export function useMessageHandlers({
  slug,
  vendor,
  isPageLoaded,
  post,
  onCameraRequest,
  onDismissRoute,
}: Options): (text: string) => void {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { closeModalAuth } = useAuthContext();
  const { getToken, initiateLogin } = useVendorLogin({ vendor, isPageLoaded, post });
  const { startStopSensors, checkSensorsAvailability } = useSensors({
    handlePostMessageToIframe: post,
  });
  const { getOrientation, setOrientation, setOrientationUnlocked } = useScreenOrientation({
    onOrientationChange: (orientation) => post(appMessages.screenOrientation(orientation)),
  });

  /** The guest has asked for a file there, and would wait for it. */
  const tellOutcome = (isDone: boolean) => {
    if (!isDone) toaster.negative(formatMessage({ id: 'somethingWrong' }));
  };

  const handlers: Record<CampaignMessageName, Handler> = {
    initiateLogin,
    loginComplete: closeModalAuth,
    requestDevice: () => post(appMessages.device(getDeviceId())),
    requestUser: () => post(appMessages.user(getToken())),
    requestPlatform: () => post(appMessages.platform),
    showOneTrustDialog: () =>
      logger.info({ message: 'A campaign page asked for the consent dialog, which the app lacks' }),
    share: (data = '', message = '') => handleShare({ data, message }).then(tellOutcome),
    download: (url = '', message) =>
      downloadFileFromUrl({
        url,
        successDownloadMessage: {
          title: formatMessage({ id: 'fileDownloadedTitle' }),
          message: message || formatMessage({ id: 'fileDownloadedMessage' }),
          closeLabel: formatMessage({ id: 'okay' }),
        },
      }).then(tellOutcome),
    startStopSensors: async (json = '') => {
      const switches = JSON.parse(json) as SensorSwitches;
      if (await checkSensorsAvailability()) startStopSensors(switches);
      else post(appMessages.sensorsAvailability(false));
    },
    checkSensorsAvailability: async () =>
      post(appMessages.sensorsAvailability(await checkSensorsAvailability())),
    requestOrientation: async () => post(appMessages.screenOrientation(await getOrientation())),
    setOrientation: (value) => value && setOrientation(value as ScreenOrientation),
    setOrientationUnlocked,
    postEvent: (name = '', json = '') => {
      const attributes: unknown = JSON.parse(json);
      if (!isRecord(attributes)) throw new Error(`No attributes: ${json}`);
      logEvent(name, EventTypes.Other, attributes);
    },
    getLocalStorage: () => post(appMessages.localStorage(readStoredTexts()[slug] ?? '{}')),
    setLocalStorage: (text = '') =>
      WebLocalStorage.setItem(StorageKeys.CAMPAIGNS_LOCAL_STORAGE, {
        ...readStoredTexts(),
        [slug]: text,
      }),
    requestCameraAccess: (side = '', options = '') =>
      onCameraRequest({
        flip: afterLast(`::${side}`) === 'FRONT' ? FlipMode.Front : FlipMode.Back,
        options: normalizeCameraOptions(options && afterLast(options)),
      }),
    navigateTo: (target = '') =>
      isExternalLink(target) ? openOutside(target) : router.replace(target),
    // Whatever the page has named, the guest gets their way out.
    onDismiss: (route = '') => onDismissRoute(isExternalLink(route) ? routes.base : route),
  };

  return useStableCallback(async (text: string) => {
    const received = readCampaignMessage(text);
    if (!received) return;
    const { name, values } = received;
    // A notice may have led the guest to another screen, which isn't the page's to replace.
    if (SEEN_BY_GUEST.includes(name) && !navigation.isFocused()) return;
    try {
      await handlers[name](...values);
    } catch (error) {
      const form = CampaignMessage[name];
      logger.error({
        error,
        message: FAILURES[name],
        campaignMessage: typeof form === 'string' ? form : form.source,
      });
    }
  });
}
