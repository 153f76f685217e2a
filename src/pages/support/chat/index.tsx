import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardModalHeader } from '@/components/card-modal/header';
import { Loader } from '@/components/loaders/full-screen-loader';
import { appVersion } from '@/platform/app-info';
import { androidApiLevel } from '@/platform/device-display';
import { KeyboardAvoider } from '@/platform/keyboard/scroll-view';
import { WebView } from '@/platform/web-view';
import { withForterHeaders } from '@/remote/graphql/links/forter';
import { openExternalLink } from '@/ruv/components/link-base';
import { useAuthContext } from '@/state/auth';
import { ModalAuthScreen, ModalAuthTrigger } from '@/state/auth/sheet';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
import { getDeviceIdAsync } from '@/utils/device-id';
import { env, fullBrandName, getConfigValue } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import {
  bootJS,
  html,
  PYPESTREAM_MOUNTED,
  REDIRECT_TO_LOGIN,
  shutdownJS,
  type BootParameters,
} from './page';

function getSettings() {
  const {
    scriptUrl = '',
    appId = '',
    domain = '',
  } = getConfigValue({ key: 'pypestream', defaultValue: undefined }) ?? {};
  const standIn = getServiceAddress('supportChat');
  if (!standIn) return { scriptUrl, appId, domain };
  return { scriptUrl: `${standIn}/launcher.js`, appId, domain: new URL(standIn).hostname };
}

/** From this version on, a web view makes room for the keyboard by itself. */
const ANDROID_10 = 29;

/** An account that can't be had keeps nobody from the chat for longer. */
const LONGEST_WAIT_FOR_GUEST_MS = 8000;

/** What the chat is told about the guest, once it is known who that is and the device's id is read. */
function useBootParameters(): BootParameters | undefined {
  const formatMessage = useFormatMessage();
  const { language, feCountryCode } = useLocale();
  const { user, loading } = useAuthContext();
  const [hasWaited, setHasWaited] = useState(false);
  const isComingBack = useCognitoId() !== null && !user && loading && !hasWaited;
  const { orderId = '', topic = '' } = useRoute().params;
  const [deviceId, setDeviceId] = useState<string>();
  useEffect(() => {
    getDeviceIdAsync().then(setDeviceId, () => setDeviceId(''));
    const wait = setTimeout(() => setHasWaited(true), LONGEST_WAIT_FOR_GUEST_MS);
    return () => clearTimeout(wait);
  }, []);
  if (deviceId === undefined || isComingBack) return undefined;
  const name = user?.details?.name ?? '';
  const brand = fullBrandName() ?? '';
  return {
    appId: getSettings().appId,
    cognitoId: user?.cognitoId ?? '',
    forterDeviceId: deviceId,
    forterToken: withForterHeaders.getToken(),
    language,
    stage: env(),
    welcomeMessage: name
      ? formatMessage({ id: 'pypestreamWelcomeUser' }, { brand, name })
      : formatMessage({ id: 'pypestreamWelcomeAnon' }, { brand }),
    isoCountryCode: feCountryCode,
    tovarOrderId: orderId,
    topic,
    platform: 'android',
    appVersion,
  };
}

/** The document stays the same while the chat is open, or it would start again. */
const useFirst = <T,>(value: T | undefined): T | undefined => {
  const [first, setFirst] = useState(value);
  if (first === undefined && value !== undefined) setFirst(value);
  return first;
};

/** The chat with the people of our support. */
export function Pypestream() {
  const formatMessage = useFormatMessage();
  const { top, bottom } = useSafeAreaInsets();
  const { user, setOriginLocation, setModalAuthState } = useAuthContext();
  const userId = user?.cognitoId ?? '';
  const parameters = useBootParameters();
  const booted = useFirst(parameters);
  const [loading, setLoading] = useState(true);
  const [restart, setRestart] = useState<{ userId: string; script: string }>();

  // After signing in or out the guest gets a chat of their own.
  const lastUserId = restart?.userId ?? booted?.cognitoId;
  if (parameters && lastUserId !== undefined && lastUserId !== userId) {
    setLoading(true);
    setRestart({ userId, script: `${shutdownJS()}; ${bootJS(parameters)}` });
  }

  const rememberPlace = useStableCallback(() => setOriginLocation(userId ? null : routes.support));
  useEffect(() => rememberPlace(), [userId, rememberPlace]);

  const receive = (message: string) => {
    if (message === REDIRECT_TO_LOGIN && !userId) {
      setLoading(true);
      setModalAuthState({
        screen: ModalAuthScreen.SIGN_IN,
        trigger: ModalAuthTrigger.Global,
        shouldDisplaySignInSuccessMessage: true,
        // A page that an earlier sign-in was meant for is not this one's.
        navigateOnSuccessRoute: undefined,
        onClose: () => setLoading(false),
      });
    }
    // While nobody knows who has signed in, the chat is about to start again.
    if (message === PYPESTREAM_MOUNTED && parameters) setLoading(false);
  };

  return (
    <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <CardModalHeader
        headerText="  "
        helmetTitle={formatMessage({ id: 'customerSupport' })}
        invertHeaderColor
        isFullScreen
      />
      <KeyboardAvoider
        behavior="padding"
        enabled={androidApiLevel() < ANDROID_10}
        style={{ flex: 1 }}
      >
        {booted ? (
          <WebView
            title={formatMessage({ id: 'customerSupport' })}
            style={{ flex: 1, backgroundColor: 'transparent' }}
            html={html(getSettings())}
            baseUrl="about:blank"
            isPrivate
            script={bootJS(booted)}
            laterScript={restart?.script}
            onMessage={receive}
            // Other pages open outside: they must not get what the chat is told.
            onFollow={(address) => {
              openExternalLink(address);
              return false;
            }}
          />
        ) : null}
      </KeyboardAvoider>
      {loading ? (
        <Loader loading copy={formatMessage({ id: 'zu.pypestreamLoadingMessage' })} />
      ) : null}
    </View>
  );
}
